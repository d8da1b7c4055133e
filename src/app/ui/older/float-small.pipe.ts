import { Pipe, type PipeTransform } from '@angular/core';
import { type Amount, numberFormat, toNumber } from '@core/format/money';

/**
 * An amount as markup, pesos and cents in their own sizes (px), or as plain text without "$".
 * Cents are shown only when there are any: `<p class="money" [innerHTML]="amount | floatsmall: 32 : 22"></p>`
 */
@Pipe({ name: 'floatsmall' })
export class FloatSmallPipe implements PipeTransform {
  transform(value: Amount, intClass = 0, floatClass = 0, small = true, extra = ''): string {
    const amount = toNumber(value);
    if (Number.isNaN(amount)) return '';
    const [whole, decimals = ''] = (amount > 0 ? String(numberFormat(value)) : String(amount)).split(',');
    const cents = decimals.padEnd(2, '0');
    const hasCents = cents !== '00';

    if (!small) return amount > 0 ? whole + (hasCents ? `,${cents}` : '') : '0';
    const part = (kind: string, size: number, text: string) =>
      `<b class="pipe__${kind} pipe__${kind}--${size} ${extra}">${text}</b>`;
    return part('int', intClass, `$${whole}`) + (hasCents ? part('float', floatClass, `,${cents}`) : '');
  }
}
