/*
 * Stacks up to five optional parts in a fixed order: background, logo, picture, text and bold
 * heading. Each is left out when its input is undefined or empty. The background lies absolutely
 * behind the rest, which is positioned `relative` so that it is painted on top.
 */
import { Component, input } from '@angular/core';

/** The lender at the top of a page, each part where it is given; with a picture behind it more roomy. */
@Component({
  selector: 'app-credit-header-request',
  template: `
    @if (bg(); as bg) {
      <!-- Fades into the colour of the header, which stays when the page scrolls. -->
      <img [src]="bg" alt="" class="absolute inset-0 size-full mask-t-from-50% object-cover object-bottom" />
    }
    @if (logo(); as logo) {
      <img [src]="logo" alt="logo" class="relative h-10" />
    }
    @if (src(); as src) {
      <img [src]="src" alt="img" class="relative h-36 object-contain short:h-24" />
    }
    @if (text(); as text) {
      <p class="relative max-w-80 text-balance">{{ text }}</p>
    }
    @if (textBold(); as textBold) {
      <h2 class="relative text-h2 text-balance text-brand">{{ textBold }}</h2>
    }
  `,
  host: {
    class: 'relative flex flex-col items-center gap-2 text-center',
    '[class]': "bg() ? 'bg-hero px-screen pt-5 pb-32 short:pt-0 short:pb-20' : ''",
  },
})
export class CreditHeaderRequestComponent {
  readonly logo = input<string>();
  readonly src = input<string>();
  readonly text = input<string>();
  readonly textBold = input<string>();
  /**
   * Also decides the host's classes: with it the header gets its own colour and wide padding,
   * without it no padding at all.
   */
  readonly bg = input<string>();
}
