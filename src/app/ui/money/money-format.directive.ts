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

  constructor() {
    const amount = this.appMoneyFormatOf;
    inject(ViewContainerRef).createEmbeddedView(inject<TemplateRef<MoneyContext>>(TemplateRef), {
      get $implicit() {
        return moneyParts(amount());
      },
    });
  }

  static ngTemplateContextGuard = (_: MoneyFormatDirective, context: unknown): context is MoneyContext =>
    !!context;
}
