import { booleanAttribute, Directive, effect, ElementRef, inject, input } from '@angular/core';
import { MessageLinks } from '@core/messages/message-links';
import { sanitize, sanitizeLinkless } from './sanitize';
import { showTyped } from './typed-text';

/**
 * Shows markup of the backend or of other customers: `<div [safeHtml]="question()"></div>`.
 * Classes, inline styles, pictures and links stay; links open outside the application.
 */
@Directive({
  selector: '[safeHtml]',
  // Whatever its styles say, the text stays in its place.
  host: { class: 'rich-text contain-content', '(click)': 'links.follow($event)' },
})
export class SafeHtmlDirective {
  protected readonly links = inject(MessageLinks);
  readonly safeHtml = input.required<string | null | undefined>();
  /** For terms and the like, typed in lines and with bare web addresses: `<div [safeHtml]="terms()" typed></div>` */
  readonly typed = input(false, { transform: booleanAttribute });
  /** For texts into which other customers write: neither links nor pictures. */
  readonly linkless = input(false, { transform: booleanAttribute });

  constructor() {
    const { nativeElement } = inject<ElementRef<HTMLElement>>(ElementRef);
    effect(() => {
      const text = (this.linkless() ? sanitizeLinkless : sanitize)(this.safeHtml() ?? '');
      nativeElement.replaceChildren(this.typed() ? showTyped(text) : text);
    });
  }
}
