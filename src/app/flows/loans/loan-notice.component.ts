/*
 * Fills a screen with a picture, a heading, text and an optional list of points, above a footer
 * with the main button. `title` chooses between two headers: the common one with its arrow, or a
 * decorated one with logo and cross. Both report through `leave`, the main button through `next`,
 * and the parent decides where each leads. Content marked `second` lands in the footer below that
 * button, the rest in the text. The host drops its own `title` attribute, which the browser would
 * otherwise show as a tooltip.
 */
import { Component, input, output } from '@angular/core';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';

/**
 * What the lender tells on a whole screen, as a page or as a modal:
 * `<app-loan-notice picture="assets/…" heading="…" (leave)="…" (next)="…">Sigue ahorrando …</app-loan-notice>`
 */
@Component({
  selector: 'app-loan-notice',
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent],
  template: `
    @if (title()) {
      <tavlo-header [title]="title()" (back)="leave.emit()" />
    } @else {
      <img src="assets/images/credit/blop-2.svg" alt="" class="absolute inset-x-0 top-0 w-full" />
      <header
        class="relative z-10 grid min-h-14 flex-none grid-cols-[2.75rem_1fr_2.75rem] items-center px-2 pt-(--ion-safe-area-top)"
      >
        <img [src]="logo" alt="Zudu" class="col-start-2 h-8 justify-self-center" />
        <button aria-label="Cerrar" class="grid size-11 place-items-center" (click)="leave.emit()">
          <img src="assets/images/credit/close.svg" alt="" />
        </button>
      </header>
    }
    <app-content class="[&>ion-content]:[--background:transparent]">
      @if (title()) {
        <img [src]="logo" alt="Zudu" class="mx-auto h-8" />
      }
      <img
        [src]="picture()"
        alt=""
        class="mx-auto mt-6 h-48 animate-pop object-contain short:mt-0 short:h-32"
      />
      <h2 class="mt-6 text-center text-h1 text-balance empty:hidden">{{ heading() }}</h2>
      <div
        class="mx-auto mt-3 max-w-84 space-y-4 text-ink-soft has-[ul]:text-start [&:not(:has(ul))]:text-center [&:not(:has(ul))]:text-balance"
      >
        <ng-content />
        @if (points().length) {
          <ul class="space-y-4">
            @for (point of points(); track point) {
              <li class="flex gap-3">
                <img src="assets/images/credit/credit-check-tip.svg" alt="" class="size-6 flex-none" />{{
                  point
                }}
              </li>
            }
          </ul>
        }
      </div>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="next.emit()">{{ button() }}</button>
      <ng-content select="[second]" />
    </app-footer>
  `,
  host: { class: 'relative flex min-h-0 flex-1 flex-col bg-canvas', '[attr.title]': 'null' },
})
export class LoanNoticeComponent {
  readonly picture = input.required<string>();
  /**
   * May stay empty: the `h2` then has no content and is hidden by `empty:hidden`, so its margin
   * goes too.
   */
  readonly heading = input('');
  /** Below the text, one by one. */
  readonly points = input<readonly string[]>([]);
  /**
   * The words on the main button; a tap emits `next` whatever they say.
   */
  readonly button = input('ENTENDIDO');
  /** For a page that has the header of all others, with its arrow in place of the cross. */
  readonly title = input('');

  /**
   * Shown once in either layout: inside the header with the cross, or at the top of the content
   * when there is a `title`.
   */
  protected readonly logo = 'assets/images/credit/logo-zudu-hz.svg';

  /** The cross, or the arrow. */
  readonly leave = output();
  /**
   * Carries nothing and closes nothing by itself; a modal stays open until its parent acts.
   */
  readonly next = output();
}
