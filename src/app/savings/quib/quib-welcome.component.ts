/*
 * Covers its host with an introduction to the piggy and stores whether to show it again. The
 * answer lives in localStorage, so isWelcomeWanted can be asked before the component exists. The
 * component does not take itself away: both buttons go through close, which stores the answer and
 * then emits listenClose for the parent to act on.
 */
import { Component, output } from '@angular/core';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';

/** Outlives the session: whoever signs in on this phone has read it. */
const DISABLED = 'disabledQuibWelcome';

/**
 * A missing key reads as null, which is not 'true', so a first visit gets the welcome. A stored
 * 'false' gives the same result.
 */
export const isWelcomeWanted = (): boolean => localStorage.getItem(DISABLED) !== 'true';

/** What the piggy is and how it grows, in front of its page. */
@Component({
  selector: 'app-quib-welcome',
  imports: [ContentComponent, FooterComponent],
  template: `
    <app-content>
      <div class="pt-(--ion-safe-area-top) text-center">
        <h1 class="text-title">TU MARRANO</h1>
        <img
          src="assets/images/quib_welcome/uglyQuibs.svg"
          alt=""
          class="mx-auto mt-4 w-full max-w-88 animate-pop short:max-w-64"
        />
        <p class="mt-4 text-h2 text-balance">Si tus ahorros crecen también lo hará tu marrano.</p>
        <div class="mt-6 flex justify-center gap-4">
          @for (picture of ['xp', 'goal', 'hat']; track picture) {
            <span class="grid size-20 place-items-center rounded-card bg-surface shadow-card short:size-16">
              <img
                [src]="'assets/images/quib_welcome/' + picture + '.svg'"
                alt=""
                class="size-14 short:size-11"
              />
            </span>
          }
        </div>
        <p class="mt-6 text-ink-soft">
          Sube de nivel completando misiones o depositando dinero en tu cuenta. A medida que subas de nivel,
          tu marrano crecerá y podrás personalizarlo con más accesorios.
        </p>
      </div>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="close(false)">CONTINUAR</button>
      <button class="btn btn-quiet underline underline-offset-4" (click)="close(true)">
        No volver a mostrar
      </button>
    </app-footer>
  `,
  host: { class: 'absolute inset-0 z-20 flex animate-rise flex-col bg-canvas' },
})
export class QuibWelcomeComponent {
  readonly listenClose = output();

  protected close(isForGood: boolean): void {
    // Storage holds text, so the flag becomes 'true' or 'false', the form isWelcomeWanted compares
    // with. CONTINUAR stores 'false' and the welcome comes again next time.
    localStorage.setItem(DISABLED, String(isForGood));
    this.listenClose.emit();
  }
}
