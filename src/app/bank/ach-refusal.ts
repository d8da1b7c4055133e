import { inject, Injectable } from '@angular/core';
import { backendError, failureText } from '@core/backend/client/failure';
import { escapeMarkup } from '@core/format/markup';
import { AlertService } from '@core/messages/alert.service';

/** Tells why something about an account at another bank was refused. */
@Injectable({ providedIn: 'root' })
export class AchRefusal {
  private readonly texts = inject(AlertService);

  /** In the backend's words as they stand: bars in them are no titles. */
  tell = (failure: unknown): Promise<void> => {
    const reason = backendError(failure).message;
    if (reason) return this.say(reason);
    const { title, message } = failureText(failure, 'Se ha presentado un inconveniente');
    return this.say(message, title);
  };

  say = (message: string, header?: string): Promise<void> =>
    this.texts.show('error:ach', { header, message: escapeMarkup(message), backdropDismiss: false });
}
