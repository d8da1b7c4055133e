import { afterNextRender, Component, type ElementRef, output, signal, viewChild } from '@angular/core';
import { captureException } from '@core/native/error-tracking';
import { environment } from '@environment';
import { FailureStateComponent } from '@ui/page/failure-state.component';

interface BotCheck {
  ready(then: () => void): void;
  render(
    place: HTMLElement,
    options: Record<'callback' | 'expired-callback', (token?: string) => void> & {
      sitekey: string;
      theme: 'light';
      'error-callback': (details?: unknown) => void;
    },
  ): void;
}

/** Milliseconds after which a check that is not ready counts as missing. */
const PATIENCE = 10_000;

const report = (details: unknown): void =>
  captureException('SubjectPsePage.onError', `reCAPTCHA error encountered; details: ${String(details)}`);

/** The check that a person is here; it tells whether it is passed, also when a passed one expires. */
@Component({
  selector: 'app-bot-check',
  imports: [FailureStateComponent],
  template: `
    <div #place class="min-h-20" [hidden]="isMissing()"></div>
    @if (isMissing()) {
      <app-failure-state text="No pudimos cargar la verificación." (retry)="load()" />
    }
  `,
})
export class BotCheckComponent {
  readonly passed = output<boolean>();
  private readonly place = viewChild.required<ElementRef<HTMLElement>>('place');

  protected readonly isMissing = signal(false);

  constructor() {
    afterNextRender(() => this.load());
  }

  protected load(): void {
    this.isMissing.set(false);
    const script = document.createElement('script');
    script.src = environment.recaptcha.scripts[0]!;
    const ready = new Promise<BotCheck>((resolve, reject) => {
      script.onload = () => {
        const { grecaptcha } = window as unknown as { grecaptcha: BotCheck };
        grecaptcha.ready(() => resolve(grecaptcha));
      };
      script.onerror = reject;
      // What it loads itself can fail without a word.
      setTimeout(reject, PATIENCE, 'not ready');
    });
    this.place().nativeElement.append(script);
    ready.then(
      (check) => this.begin(check),
      (details) => {
        this.isMissing.set(true);
        report(details);
      },
    );
  }

  private begin(check: BotCheck): void {
    const answer = (token?: string) => this.passed.emit(!!token);
    check.render(this.place().nativeElement.appendChild(document.createElement('div')), {
      sitekey: environment.recaptcha.siteKey,
      theme: 'light',
      callback: answer,
      'expired-callback': answer,
      'error-callback': (details) => {
        this.passed.emit(false);
        report(details);
      },
    });
  }
}
