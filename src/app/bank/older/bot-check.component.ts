import { afterNextRender, Component, type ElementRef, output, viewChild } from '@angular/core';
import { captureException } from '@core/native/error-tracking';
import { environment } from '@environment';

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

/** The check that a person is here; it tells whether it is passed, also when a passed one expires. */
@Component({ selector: 'app-bot-check', template: `<div #place class="min-h-20"></div>` })
export class BotCheckComponent {
  readonly passed = output<boolean>();
  private readonly place = viewChild.required<ElementRef<HTMLElement>>('place');

  constructor() {
    afterNextRender(() => {
      const script = document.createElement('script');
      script.src = environment.recaptcha.script;
      script.onload = () => this.begin((window as unknown as { grecaptcha: BotCheck }).grecaptcha);
      script.onerror = (details) => this.fail(details);
      this.place().nativeElement.append(script);
    });
  }

  private begin(check: BotCheck): void {
    const answer = (token?: string) => this.passed.emit(!!token);
    check.ready(() =>
      check.render(this.place().nativeElement.appendChild(document.createElement('div')), {
        sitekey: environment.recaptcha.siteKey,
        theme: 'light',
        callback: answer,
        'expired-callback': answer,
        'error-callback': (details) => this.fail(details),
      }),
    );
  }

  private fail(details: unknown): void {
    this.passed.emit(false);
    captureException(new Error(`reCAPTCHA error encountered; details: ${String(details)}`), {
      where: 'SubjectPsePage.onError',
    });
  }
}
