import { Directive, inject, input, TemplateRef, ViewContainerRef } from '@angular/core';
import { type Amount, moneyParts } from '@core/format/money';

interface MoneyContext {
  $implicit: ReturnType<typeof moneyParts>;
}

/**
 * Pesos and cents apart, so that a page can draw the cents smaller:
 * `<b *appMoneyFormat="let money of balance()" class="money">{{ money.integer }}<small>,{{ money.float }}</small></b>`
 */
@Directive({ selector: '[appMoneyFormat]' })
export class MoneyFormatDirective {
  readonly appMoneyFormatOf = input.required<Amount>();
  /** What becomes of less than a cent. */
  readonly appMoneyFormatCents = input<'cut' | 'rounded'>('cut');

  constructor() {
    const [amount, cents] = [this.appMoneyFormatOf, this.appMoneyFormatCents];
    inject(ViewContainerRef).createEmbeddedView(inject<TemplateRef<MoneyContext>>(TemplateRef), {
      get $implicit() {
        return moneyParts(amount(), cents());
      },
    });
  }

  static ngTemplateContextGuard = (_: MoneyFormatDirective, context: unknown): context is MoneyContext =>
    !!context;
}
