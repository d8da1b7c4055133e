import { Directive, ElementRef, inject } from '@angular/core';
import { BackPriority, HardwareBack } from '@core/navigation/hardware-back';

/**
 * On a component that closes the modal it stands in, as the back button does then too:
 * `hostDirectives: [OwnModalDirective]` and `inject(OwnModalDirective).dismiss()`.
 */
@Directive({
  host: { '(ionViewDidEnter)': 'holdBack()', '(ionViewWillLeave)': 'release?.()' },
})
export class OwnModalDirective {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly hardwareBack = inject(HardwareBack);
  protected release?: () => void;

  /** Nothing where the component is a page of its own. */
  dismiss = (data?: unknown): Promise<boolean> | undefined => this.host.closest('ion-modal')?.dismiss(data);

  protected holdBack(): void {
    if (this.host.closest('ion-modal')) {
      this.release = this.hardwareBack.hold(BackPriority.modal, () => this.dismiss());
    }
  }
}
