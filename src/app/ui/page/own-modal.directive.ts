import { Directive, ElementRef, inject } from '@angular/core';

/**
 * On a component that closes the modal it stands in:
 * `hostDirectives: [OwnModalDirective]` and `inject(OwnModalDirective).dismiss()`.
 */
@Directive()
export class OwnModalDirective {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /** Nothing where the component is a page of its own. */
  dismiss = (data?: unknown): Promise<boolean> | undefined =>
    this.host.closest('ion-modal')?.dismiss(data, 'closed');
}
