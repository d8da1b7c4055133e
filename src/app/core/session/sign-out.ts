import { inject, Injectable } from '@angular/core';
import { LoginProvider } from '../backend/sign-up/login.provider';
import { ToastProvider } from '../messages/toast.provider';
import { captureException } from '../native/error-tracking';
import { Moves } from '../navigation/moves';
import { Busy } from '../overlays/busy';
import { within } from '../time/within';
import { IdleProvider } from './idle.provider';
import { infoFlags } from './info-flags';
import { StorageKeys, StorageProvider } from './storage.provider';

/** How long a customer who leaves waits for the backend to hear of it. */
const PATIENCE = 3000;

/** The customer ends the session, and can sign in again with the PIN. */
@Injectable({ providedIn: 'root' })
export class SignOut {
  private readonly login = inject(LoginProvider);
  private readonly idle = inject(IdleProvider);
  private readonly storage = inject(StorageProvider);
  private readonly toasts = inject(ToastProvider);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  /** The session ends here whatever the backend says, or does not say. */
  leave = (where: string) =>
    this.busy.run(async () => {
      this.idle.stop();
      let query = {};
      try {
        const told = this.login.doLogout();
        // A call that is refused meanwhile must not lead to the page of an expired session.
        await this.storage.removeToken();
        await within(PATIENCE, told, undefined);
        query = { phone: await this.storage.get(StorageKeys.Phone), ...(await infoFlags(this.storage)) };
      } catch (failure) {
        captureException(where, failure);
      }
      await this.idle.endSession(() => this.moves.toPinEntry({ ...query, noBack: true }));
      await this.toasts.dismiss();
    });
}
