let isUnderWay = false;

/**
 * For what the application reads again by itself: nobody's session ends when that is lost. Only requests that
 * `read` sends before it waits for anything are meant.
 */
export function readAgain<Answer>(read: () => Answer): Answer {
  isUnderWay = true;
  try {
    return read();
  } finally {
    isUnderWay = false;
  }
}

export const isReadAgain = (): boolean => isUnderWay;
