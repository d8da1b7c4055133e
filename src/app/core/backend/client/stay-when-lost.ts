let isStaying = false;

/**
 * A read without an answer ends the session, but none that is sent in here: for what the application reads again by
 * itself, and for what a filled-in form needs and the customer can ask for again. What `read` sends after it has
 * waited for something is not meant.
 */
export function stayWhenLost<Answer>(read: () => Answer): Answer {
  const wasStaying = isStaying;
  isStaying = true;
  try {
    return read();
  } finally {
    isStaying = wasStaying;
  }
}

export const staysWhenLost = (): boolean => isStaying;
