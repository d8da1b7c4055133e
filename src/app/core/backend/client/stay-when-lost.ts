let staying = false;

/**
 * A read without an answer ends the session, but none that `read` sends before it waits for anything. For what the
 * application reads again by itself, and for what a filled-in form needs and the customer can ask for again.
 */
export function stayWhenLost<Answer>(read: () => Answer): Answer {
  const before = staying;
  staying = true;
  try {
    return read();
  } finally {
    staying = before;
  }
}

export const isStaying = (): boolean => staying;
