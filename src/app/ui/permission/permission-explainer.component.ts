import { Component, input, output } from '@angular/core';
import type { PermissionState } from '@capacitor/core';
import { openSettingsPage } from '@core/native/settings-page';
import { TavloButtonComponent } from '../button/button.component';
import type { Explainer } from './explainers';

/** Fills the screen: on dark ground, or on light ground where the explainer has a title. */
@Component({
  selector: 'app-permission-explainer',
  imports: [TavloButtonComponent],
  host: { class: 'block h-full' },
  templateUrl: './permission-explainer.component.html',
})
export class PermissionExplainerComponent {
  readonly explainer = input.required<Explainer>();
  /** What the customer answered to the system. */
  readonly answered = output<PermissionState | 'limited'>();

  private asking = false;

  /** A question that fails leaves the explainer open: its button can be tapped again. */
  async ask(): Promise<void> {
    if (this.asking) return;
    this.asking = true;
    const { request, leadsToSettings } = this.explainer();
    try {
      let answer = await request();
      if (answer === 'denied' && leadsToSettings) {
        await openSettingsPage();
        // On Android the customer is back from there, and may have allowed it.
        answer = await request();
      }
      this.answered.emit(answer);
    } catch (failure) {
      console.warn('[Permission]', failure);
    } finally {
      this.asking = false;
    }
  }
}
