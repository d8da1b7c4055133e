import { inject, Injectable, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { type LockTime, LoginRefusal, LoginResultCode } from '@core/backend/sign-up/login.provider';
import { TapticEngine } from '@core/device/taptic-engine';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { Countdown } from '@core/time/countdown';
import { lockText } from './pin-texts';

/** In the boxes while nothing can be typed there. */
export const MASKED = '****';

/** Whose PIN is typed, how many tries are left for it, and the lock after the last one. */
@Injectable()
export class PinEntry {
  private readonly logins = inject(FacadeApi).loginProvider;
  private readonly storage = inject(StorageProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly taptic = inject(TapticEngine);
  private readonly moves = inject(Moves);

  /** Whether the page is in front: what is answered later is for nobody. */
  isShown = false;
  readonly phone = signal('');
  readonly pin = signal('');
  readonly attempts = signal(3);
  /** How long the account stays locked; empty when it is not. */
  readonly lockedFor = signal('');
  /** While the account is locked, the time left is asked for every minute. */
  private readonly lockCheck = new Countdown(() => void this.checkLock());

  /** With the number that the device keeps, unless the given one is locked. False when nobody is known here. */
  async begin(given?: string, lock?: LockTime): Promise<boolean> {
    this.isShown = true;
    this.pin.set('');
    const stored = await this.storage.get(StorageKeys.Phone).catch(() => undefined);
    const phone = lock ? given : (stored ?? given);
    if (!phone) {
      void this.moves.toCarousel();
      return false;
    }
    this.phone.set(phone);
    this.showLock(lock);
    this.attempts.set(await this.logins.getLoginAttemps(phone));
    await this.check();
    return true;
  }

  end(): void {
    this.isShown = false;
    this.lockCheck.stop();
  }

  /** The number may have been moved to another device, or locked, since the last look. */
  async check(): Promise<void> {
    const check = await this.logins.checkPhone(this.phone());
    // Signed in or gone meanwhile.
    if (!this.isShown) return;
    if (check === 'accepted') await this.checkLock();
    else if (check === 'refused') await this.moves.toCarousel();
    else await this.moves.toDisconnected(false);
  }

  async checkLock(): Promise<void> {
    this.showLock(await this.logins.lockValidate({ phone_number: this.phone() }));
    if (this.lockedFor()) await this.restoreTries();
  }

  /** Counts a wrong PIN. */
  async countRefusal({ message, attempts }: LoginRefusal): Promise<void> {
    this.attempts.update((left) => Math.max(0, attempts === undefined ? left - 1 : 3 - attempts));
    await this.logins.setLoginAttemps(this.phone(), this.attempts());
    await this.checkLock();
    if (message !== LoginResultCode.blocked) return;
    await this.alerts.open({
      title: 'Cuenta bloqueada.',
      message: `Agotaste tus tres intentos para ingresar tu PIN por ahora. Intenta nuevamente en ${this.lockedFor() || '15 minutos'}.`,
      actions: 'ENTENDIDO',
    });
    await this.restoreTries();
  }

  /** All of them are there again when the lock ends. */
  private async restoreTries(): Promise<void> {
    await this.logins.resetAttempsCounter(this.phone());
    this.attempts.set(3);
  }

  private showLock(time?: LockTime): void {
    const wasLocked = !!this.lockedFor();
    this.lockedFor.set(time ? lockText(time) : '');
    if (this.lockedFor()) {
      this.pin.set(MASKED);
      if (!wasLocked) void this.taptic.error();
      if (this.isShown) this.lockCheck.start(60);
    } else if (wasLocked) {
      this.pin.set('');
    }
  }
}
