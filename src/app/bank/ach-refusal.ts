import { inject, Injectable } from '@angular/core';
import { backendError, failureText } from '@core/backend/client/failure';
import { escapeMarkup } from '@core/format/markup';
import { PopProvider } from '@core/messages/pop.provider';

/** Tells why something about an account at another bank was refused. */
@Injectable({ providedIn: 'root' })
export class AchRefusal {
  private readonly pop = inject(PopProvider);

  /** In the backend's words as they stand: bars in them are no titles. */
  tell = (failure: unknown): Promise<void> =>
    this.say(backendError(failure).message ?? failureText(failure).message);

  say = (message: string, header?: string): Promise<void> =>
    this.pop.show('error:ach', { header, message: escapeMarkup(message), backdropDismiss: false });
}
