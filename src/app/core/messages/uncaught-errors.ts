import { ErrorHandler } from '@angular/core';
import { SessionEnded } from '../backend/client/failure';
import { captureException } from '../native/error-tracking';

/** Reports what nobody has caught. */
export class UncaughtErrors extends ErrorHandler {
  override handleError(error: unknown): void {
    if (error instanceof SessionEnded) return;
    super.handleError(error);
    captureException('UncaughtErrors', error);
  }
}
