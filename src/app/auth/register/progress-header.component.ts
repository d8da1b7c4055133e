import { Component, input, output } from '@angular/core';
import { TavloHeaderComponent } from '@ui/header/header.component';

/** The header of the registration, with how much of it is done (0 to 1). */
@Component({
  selector: 'tavlo-register-header',
  imports: [TavloHeaderComponent],
  template: `
    <tavlo-header
      [title]="title()"
      [withBackButton]="withBackButton()"
      [secondButtonType]="withCloseButton() ? 'close' : undefined"
      (back)="back.emit()"
      (secondAction)="closed.emit()"
    />
    <div
      role="progressbar"
      aria-label="Avance del registro"
      [attr.aria-valuenow]="progress() * 100"
      class="relative z-10 h-1 bg-sunken"
    >
      <i
        class="block h-full rounded-full bg-brand transition-[width] duration-sheet"
        [style.width.%]="progress() * 100"
      ></i>
    </div>
  `,
  host: { class: 'block w-full', '[attr.title]': 'null' },
})
export class TavloRegisterHeaderComponent {
  readonly title = input('');
  readonly progress = input(0);
  readonly withCloseButton = input(false);
  readonly withBackButton = input(true);

  readonly back = output();
  readonly closed = output();
}
