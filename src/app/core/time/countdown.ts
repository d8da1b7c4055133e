import { computed, DestroyRef, inject, signal } from '@angular/core';

/** Seconds left until a moment; it stays right when the phone sleeps or its clock is set back, and ends with its owner. */
export class Countdown {
  private readonly left = signal(0);
  private timer?: ReturnType<typeof setInterval>;

  readonly seconds = this.left.asReadonly();
  readonly isRunning = computed(() => this.left() > 0);
  /** "en 00:07" */
  readonly text = computed(() => `en 00:${String(this.left()).padStart(2, '0')}`);

  constructor(private readonly whenOver: () => unknown = () => undefined) {
    inject(DestroyRef).onDestroy(() => this.stop());
  }

  start(seconds: number): void {
    this.stop();
    const clocks = [Date, performance].map((clock) => ({ clock, end: clock.now() + seconds * 1000 }));
    this.left.set(seconds);
    this.timer = setInterval(() => {
      // The first can be set back, the second may stand while the phone sleeps.
      const left = Math.min(...clocks.map(({ clock, end }) => end - clock.now()));
      this.left.set(Math.max(0, Math.ceil(left / 1000)));
      if (this.left()) return;
      this.stop();
      this.whenOver();
    }, 250);
  }

  stop(): void {
    clearInterval(this.timer);
    this.left.set(0);
  }
}
