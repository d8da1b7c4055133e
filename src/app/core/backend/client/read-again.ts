let isUnderWay = false;

/**
 * For what the application reads again by itself, and for what the customer can ask for again behind a form that is
 * filled in: nobody's session ends when that is lost. Only requests that `read` sends before it waits for anything
 * are meant.
 */
export function readAgain<Answer>(read: () => Answer): Answer {
  const wasUnderWay = isUnderWay;
  isUnderWay = true;
  try {
    return read();
  } finally {
    isUnderWay = wasUnderWay;
  }
}

export const isReadAgain = (): boolean => isUnderWay;
