import { Component, inject, Injectable } from '@angular/core';
import { PIN_RULES } from '@core/forms/pin-rules';
import { PopoverProvider } from '@core/overlays/popover.provider';

/** Explains what a PIN may not look like, at a place of the screen. */
@Injectable({ providedIn: 'root' })
export class PinPopoverService {
  private readonly popovers = inject(PopoverProvider);
  private isShown = false;

  /** "right", "center", or what else the style class says after "popover-pin". */
  async presentPopoverPin(position = ''): Promise<void> {
    if (this.isShown) return;
    this.isShown = true;
    const place = ['right', 'center'].includes(position) ? `-${position}` : position;
    const popover = await this.popovers.present({
      component: PinRulesPopoverComponent,
      cssClass: `popover-pin${place}`,
      translucent: true,
    });
    void popover.onWillDismiss().then(() => (this.isShown = false));
  }

  dismissPopover = (): Promise<void> => this.popovers.dismiss();
}

@Component({
  selector: 'app-popover',
  template: `
    {{ text }}
    <button type="button" class="ms-auto -mr-3 btn btn-quiet" (click)="rules.dismissPopover()">OK</button>
  `,
  host: { class: 'block px-5 pt-4 pb-2 text-note text-ink-soft' },
})
export class PinRulesPopoverComponent {
  protected readonly rules = inject(PinPopoverService);
  protected readonly text = PIN_RULES;
}
