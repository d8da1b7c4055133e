import { Component, inject, input } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { CAROUSEL } from '@core/navigation/pages/roots';
import { Cancellation } from './cancellation';
import { TavloRegisterHeaderComponent } from './progress-header.component';

/** The header of a registration page; its cross asks before the registration is left. */
@Component({
  selector: 'app-register-header',
  imports: [TavloRegisterHeaderComponent],
  template: `
    <tavlo-register-header
      title="REGISTRO"
      [progress]="progress()"
      [withBackButton]="!!goBack()"
      [withCloseButton]="withCloseButton()"
      (back)="goBack()?.()"
      (closed)="cancellation.cancelRegister()"
    />
  `,
})
export class RegisterHeaderComponent {
  private readonly moves = inject(Moves);
  protected readonly cancellation = inject(Cancellation);

  /** How much of the registration is done, 0 to 1. */
  readonly progress = input.required<number>();
  readonly withCloseButton = input(true);
  /** What the arrow does; null for none. */
  readonly goBack = input<(() => unknown) | null>(() => this.moves.back(CAROUSEL));
}
