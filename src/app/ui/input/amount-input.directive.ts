import { Directive, inject, input, numberAttribute } from '@angular/core';
import { pesoDigits } from '@core/format/digits';
import { thousandsPoints } from '@core/format/money';
import { writeInGroups } from './in-groups';
import { TavloInputComponent } from './input.component';

/** Whole pesos, with the points of thousands while they are typed: `<tavlo-input amountInput="9" prefix="$" />` */
@Directive({ selector: 'tavlo-input[amountInput]' })
export class AmountInputDirective {
  /** The most digits it takes. One more leaves the amount as it was. */
  readonly amountInput = input.required({ transform: numberAttribute });

  constructor() {
    const spell = (typed: string, before: string) => {
      const digits = pesoDigits(typed);
      const isTooLong = digits.length > this.amountInput() && digits.length > pesoDigits(before).length;
      return isTooLong ? before : thousandsPoints(digits);
    };
    writeInGroups(inject(TavloInputComponent), spell, thousandsPoints);
  }
}
