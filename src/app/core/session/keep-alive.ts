import { DestroyRef, inject } from '@angular/core';
import { ApiProvider } from '../backend/client/api.provider';
import { IdleProvider } from './idle.provider';

/**
 * Keeps the session at the backend. On an outside page, whose touches nobody sees here, it also holds back
 * the watch over them.
 */
export class KeepAlive {
  private readonly api = inject(ApiProvider);
  private readonly idle = inject(IdleProvider);
  private timer?: ReturnType<typeof setInterval>;

  constructor(
    private readonly seconds: number,
    private readonly isOutside = true,
  ) {
    inject(DestroyRef).onDestroy(() => this.stop());
  }

  start(): void {
    if (this.isOutside) this.idle.pause();
    this.timer ??= setInterval(() => void this.api.getTime(), this.seconds * 1000);
  }

  stop(): void {
    if (!this.timer) return;
    clearInterval(this.timer);
    this.timer = undefined;
    if (this.isOutside) this.idle.restart();
  }
}
