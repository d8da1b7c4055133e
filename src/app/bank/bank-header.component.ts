import { Component, input, output } from '@angular/core';
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';

/** Above each step of what goes to another bank, or comes from one. */
@Component({
  selector: 'app-bank-header',
  imports: [TavloHeaderV2Component],
  template: `
    <tavlo-header-v2
      [title]="title()"
      [headerImage]="image()"
      (back)="back.emit()"
      (secondAction)="leave.emit()"
    />
  `,
  host: {
    class:
      'relative z-10 block w-full flex-none [&~*]:[--content-top:3.5rem] short:[&~*]:[--content-top:2.75rem]',
    '[attr.title]': 'null',
  },
})
export class BankHeaderComponent {
  readonly title = input('TRANSFERENCIA');
  readonly image = input('assets/icon/bot-pago.svg');

  readonly back = output();
  readonly leave = output();
}
