import { Component, DestroyRef, inject, input, type OnInit, output, signal } from '@angular/core';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import close from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

/** Plays a sound by which a Quib knows the customer; each sound serves for one tap, then a new one is fetched. */
@Component({
  selector: 'app-ultrasound-player',
  imports: [IconComponent],
  templateUrl: './ultrasound-player.component.html',
  host: {
    class:
      'night fixed inset-0 z-50 flex flex-col bg-radial-[at_50%_0%] from-brand-lit to-brand to-60% px-screen text-center',
  },
})
export class UltrasoundPlayerComponent implements OnInit {
  /** Gives the address of a new sound. */
  readonly source = input.required<() => Promise<string>>();
  /** How often the first sound is played again by itself. */
  readonly replays = input(0);
  readonly closed = output();
  /** There is no sound to play. */
  readonly failed = output();

  protected readonly icons = { close };
  protected readonly load = signal(false);
  protected readonly isPlay = signal(false);
  private sound?: HTMLAudioElement;
  private replayed = 0;
  private isClosed = false;

  constructor() {
    inject(DestroyRef).onDestroy(() => {
      this.isClosed = true;
      this.sound?.pause();
    });
  }

  ngOnInit(): void {
    void this.generateUltraSound();
  }

  protected clickUltra(): void {
    const sound = this.sound!;
    sound.currentTime = 0;
    // Closing cuts a sound short: that is no failure.
    void sound.play().catch(() => undefined);
  }

  private async generateUltraSound(): Promise<void> {
    this.load.set(false);
    this.isPlay.set(false);
    try {
      // Only the first one may end the session: the next comes by itself, while the customer stands at the Quib.
      const sound = new Audio(await (this.sound ? stayWhenLost(this.source()) : this.source()()));
      if (this.isClosed) return;
      sound.oncanplaythrough = () => this.load.set(true);
      sound.onplay = () => this.isPlay.set(true);
      sound.onended = () => this.onFinishedSound();
      sound.onerror = () => this.fail();
      this.sound = sound;
      // Some phones load nothing before it is asked for, and never say that they can play.
      sound.load();
    } catch {
      this.fail();
    }
  }

  private onFinishedSound(): void {
    if (this.replayed++ < this.replays()) this.clickUltra();
    else void this.generateUltraSound();
  }

  private fail(): void {
    if (!this.isClosed) this.failed.emit();
  }
}
