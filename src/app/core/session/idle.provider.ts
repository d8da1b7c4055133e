import { inject, Injectable } from '@angular/core';
import type { PluginListenerHandle } from '@capacitor/core';
import { environment } from '@environment';
import { ApiProvider } from '../backend/client/api.provider';
import { backendError } from '../backend/client/failure';
import { OutsidePage } from '../browser/outside-page';
import { App } from '../native/app';
import { setErrorUser } from '../native/error-tracking';
import { DeepLinkService } from '../navigation/deep-link.service';
import { Moves } from '../navigation/moves';
import { Overlays } from '../overlays/overlays';
import { QUERY_CLIENT } from '../query/query';
import { forgetSession } from './session-signal';
import { StorageProvider } from './storage.provider';

const LIMIT = environment.timeout * 60_000;
/** When the customer left. It outlives the page, which an iPhone may load again meanwhile, and goes with the token. */
const LEFT_AT = 'leftAt';
const ACTIVITY = ['click', 'mousemove', 'mouseenter', 'keydown', 'scroll', 'touchstart'];

const noteAbsence = () => sessionStorage.setItem(LEFT_AT, String(Date.now()));

/** Asked once, when the customer is back: it forgets when they left. */
function wasAwayTooLong(): boolean {
  const leftAt = sessionStorage.getItem(LEFT_AT);
  sessionStorage.removeItem(LEFT_AT);
  const away = leftAt ? Date.now() - Number(leftAt) : 0;
  // Nobody knows how long it was when the clock was set back meanwhile.
  return away < 0 || away >= LIMIT;
}

/** Watches a signed-in session and ends it: without a touch, after a long absence, or when the backend says so. */
@Injectable({ providedIn: 'root' })
export class IdleProvider {
  private readonly api = inject(ApiProvider);
  private readonly storage = inject(StorageProvider);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly overlays = inject(Overlays);
  private readonly moves = inject(Moves);
  private readonly links = inject(DeepLinkService);

  private started = false;
  private listening?: AbortController;
  private countdown?: ReturnType<typeof setTimeout>;
  private background: Promise<PluginListenerHandle>[] = [];
  private ending?: Promise<boolean>;

  /** Before the home asks for anything: an iPhone may have loaded the page again with a session of hours ago. */
  async endIfLeft(): Promise<void> {
    if (!this.started && !document.hidden && wasAwayTooLong()) await this.endSession(async () => true);
  }

  startTime(): void {
    if (!this.started) {
      this.started = true;
      this.setBackgroundCounter();
      this.api.onExpiration((isExpired) => {
        // A lost read must not take away what became of an order before the customer has read it.
        if (!isExpired && this.links.isHeld()) return false;
        void this.expireSession(isExpired);
        return true;
      });
      // Who left while the PIN was on its way is away from now on, unless it is known since when.
      if (document.hidden && !sessionStorage.getItem(LEFT_AT)) noteAbsence();
      if (!document.hidden && wasAwayTooLong()) return void this.expireSession();
    }
    if (!this.listening) this.restart();
  }

  /** While an outside page is on screen nobody touches this one; a long absence still counts. */
  pause(): void {
    this.listening?.abort();
    this.listening = undefined;
    clearTimeout(this.countdown);
  }

  restart(): void {
    if (!this.started) return;
    if (!this.listening) {
      this.listening = new AbortController();
      const options = { capture: true, passive: true, signal: this.listening.signal };
      for (const event of ACTIVITY) document.addEventListener(event, () => this.arm(), options);
    }
    this.arm();
  }

  stop(): void {
    if (!this.started) return;
    this.started = false;
    this.pause();
    this.removeBackgroundCounter();
    this.api.onExpiration();
  }

  expireSession = (isExpired = true): Promise<boolean> =>
    this.endSession(() => this.moves.toDisconnected(isExpired));

  /**
   * For changes without a PIN on paths whose 401 ends no session by itself: there it can mean nothing else.
   * Nothing when the session goes on.
   */
  expireIfRefused = (failure: unknown): Promise<boolean> | undefined =>
    backendError(failure).code === 'UNAUTHORIZED' ? this.expireSession() : undefined;

  /**
   * Ends the session and leaves for another root; every step runs whatever the others do.
   * Several refused calls end it once.
   */
  endSession(leave: () => Promise<boolean>): Promise<boolean> {
    return (this.ending ??= this.end(leave).finally(() => (this.ending = undefined)));
  }

  closeAllModals = (): Promise<void> => this.overlays.closeAllModals();

  private async end(leave: () => Promise<boolean>): Promise<boolean> {
    const closeAll = () => this.overlays.closeAll().catch(() => undefined);
    this.stop();
    await this.storage.removeToken().catch(() => undefined);
    this.queries.clear();
    setErrorUser(null);
    OutsidePage.forgetOpeners();
    await closeAll();
    forgetSession();
    // A link may have stopped the first try, and the page of before would stay.
    const left = (await leave()) || (await leave());
    // Calls that failed because the session ended may have opened cards of their own meanwhile.
    await closeAll();
    return left;
  }

  private arm(): void {
    clearTimeout(this.countdown);
    this.countdown = setTimeout(() => void this.expireSession(), LIMIT);
  }

  private setBackgroundCounter(): void {
    this.background = [
      App.addListener('pause', noteAbsence),
      App.addListener('resume', () => {
        if (wasAwayTooLong()) setTimeout(() => void this.expireSession(), 100);
      }),
    ];
  }

  private removeBackgroundCounter(): void {
    for (const listener of this.background) void listener.then((handle) => handle.remove());
    this.background = [];
  }
}
