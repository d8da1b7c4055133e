import { Component, signal } from '@angular/core';
import { TavloButtonComponent } from '../button/button.component';
import { TavloCodeInputComponent } from '../code-input/code-input.component';
import { ConfirmationPinComponent } from '../pad/confirmation-pin.component';
import { KitSectionComponent } from './kit-section.component';

@Component({
  selector: 'app-kit-controls',
  imports: [ConfirmationPinComponent, KitSectionComponent, TavloButtonComponent, TavloCodeInputComponent],
  host: { class: 'contents' },
  templateUrl: './kit-controls.component.html',
})
export class KitControlsComponent {
  protected readonly pin = signal('');
}
