import { Pipe, type PipeTransform } from '@angular/core';
import { numero } from '@core/format/money';

/** Points and counts, with at most one decimal. Amounts of money take `[appMoney]`, which keeps their cents. */
@Pipe({ name: 'numero' })
export class NumeroPipe implements PipeTransform {
  transform = numero;
}
