import { Directive, effect, ElementRef, inject, input } from '@angular/core';
import { MessageLinks } from '@core/messages/message-links';
import { sanitize } from './sanitize';

/**
 * Shows markup of the backend or of other customers: `<div [safeHtml]="terms()"></div>`.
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

  constructor() {
    const { nativeElement } = inject<ElementRef<HTMLElement>>(ElementRef);
    effect(() => nativeElement.replaceChildren(sanitize(this.safeHtml() ?? '')));
  }
}
