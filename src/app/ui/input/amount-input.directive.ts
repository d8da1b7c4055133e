import { Directive, inject, input, numberAttribute } from '@angular/core';
import { thousandsPoints } from '@core/format/money';
import { writeInGroups } from './in-groups';
import { TavloInputComponent } from './input.component';

/** Whole pesos, with the points of thousands while they are typed: `<tavlo-input amountInput="9" prefix="$" />` */
@Directive({ selector: 'tavlo-input[amountInput]' })
export class AmountInputDirective {
  /** The most digits it takes. */
  readonly amountInput = input.required({ transform: numberAttribute });

  constructor() {
    writeInGroups(inject(TavloInputComponent), (typed) =>
      thousandsPoints(typed.replace(/\D/g, '').slice(0, this.amountInput())),
    );
  }
}
