import { DestroyRef, inject } from '@angular/core';
import { ApiProvider } from '../backend/client/api.provider';
import { IdleProvider } from './idle.provider';

/** Keeps the session while the customer is busy on an outside page, whose touches nobody sees here. */
export class KeepAlive {
  private readonly api = inject(ApiProvider);
  private readonly idle = inject(IdleProvider);
  private timer?: ReturnType<typeof setInterval>;

  constructor(private readonly seconds: number) {
    inject(DestroyRef).onDestroy(() => this.stop());
  }

  start(): void {
    this.idle.pause();
    this.timer ??= setInterval(() => void this.api.getTime().catch(() => undefined), this.seconds * 1000);
  }

  stop(): void {
    if (!this.timer) return;
    clearInterval(this.timer);
    this.timer = undefined;
    this.idle.restart();
  }
}
