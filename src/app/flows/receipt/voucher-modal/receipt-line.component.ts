import { Component, input } from '@angular/core';
import type { ReceiptLine } from './receipt-lines';

/** `<dl><div [line]="{ label: 'Asunto', text: 'Almuerzo' }"></div></dl>` */
@Component({
  selector: 'div[line]',
  template: `
    <dt class="text-ink-soft">{{ line().label }}</dt>
    <dd class="text-end font-semibold" [class]="line().look">
      {{ line().text }}<span class="money">{{ line().figures }}</span>
    </dd>
  `,
  host: {
    class: 'grid grid-cols-[minmax(min-content,1fr)_auto] items-baseline gap-6 py-1.5 text-note',
    '[attr.data-on-screen-only]': "line().isOnScreenOnly ? '' : null",
  },
})
export class ReceiptLineComponent {
  readonly line = input.required<ReceiptLine>();
}
