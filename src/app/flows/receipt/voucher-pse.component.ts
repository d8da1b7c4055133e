import { Component, computed, inject, input } from '@angular/core';
import type { GatewayTransaction, GatewayTransactionStatus } from '@core/backend/bank/paygateway.provider';
import { formatDate } from '@core/format/dates';
import { pesos } from '@core/format/money';
import close from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { ReceiptLineComponent } from './voucher-modal/receipt-line.component';

interface Look {
  title: string;
  state: string;
  colours: string;
}

const STATES: Partial<Record<string, Look>> = {
  OK: { title: 'Recarga aprobada', state: 'APROBADA', colours: 'bg-success-soft text-success' },
  PENDING: { title: 'Recarga pendiente', state: 'PENDIENTE', colours: 'bg-warning-soft text-warning' },
  NOT_AUTHORIZED: { title: 'Recarga rechazada', state: 'RECHAZADA', colours: 'bg-danger-soft text-danger' },
  FAILED: { title: 'Recarga fallida', state: 'FALLIDA', colours: 'bg-danger-soft text-danger' },
};
const UNKNOWN: Look = { title: '', state: '', colours: 'bg-success-soft text-success' };

/** The receipt of a top-up through the older payment gateway, in a modal of the class `voucher-pse`. */
@Component({
  selector: 'app-voucher-pse',
  hostDirectives: [OwnModalDirective],
  imports: [IconComponent, ReceiptLineComponent],
  template: `
    <article class="overflow-hidden rounded-card bg-surface">
      <header
        class="grid min-h-14 grid-cols-[2.75rem_1fr_2.75rem] items-center px-2"
        [class]="look().colours"
      >
        <h2 class="col-start-2 text-center text-title">{{ look().title }}</h2>
        <button
          type="button"
          aria-label="Cerrar"
          class="grid size-11 place-items-center"
          (click)="closeVoucherInformacion()"
        >
          <app-icon [svg]="close" />
        </button>
      </header>
      <dl class="px-5 py-3">
        @for (line of lines(); track line.label) {
          <div [line]="line"></div>
        }
      </dl>
    </article>
  `,
})
export class VoucherPseComponent {
  private readonly overlay = inject(OwnModalDirective);

  readonly dataVoucher = input.required<{
    status: GatewayTransactionStatus;
    transaction?: GatewayTransaction;
  }>();

  protected readonly close = close;
  protected readonly look = computed(() => STATES[this.dataVoucher().status.processorState] ?? UNKNOWN);
  protected readonly lines = computed(() => {
    const { status } = this.dataVoucher();
    return [
      { label: 'Razón social:', text: 'Tavlo S.A' },
      { label: 'Nit:', text: status.entityCode },
      { label: 'Fecha y hora:', text: formatDate(status.created, 'D/MM/YY, h:mm a') },
      { label: 'Referencia de pago:', text: status.ticketNumber },
      { label: 'Moneda:', text: status.currency },
      { label: 'Valor total:', figures: pesos(status.amount?.subtotalIva0) },
      { label: 'IVA:', figures: pesos(status.amount?.iva) },
      { label: 'Descripción:', text: status.paymentDescription },
      { label: 'Estado:', text: this.look().state },
      { label: 'Número de autorización CUS:', text: status.trazabilityCode },
      { label: 'Banco:', text: status.bankName },
    ];
  });

  protected closeVoucherInformacion = () => this.overlay.dismiss();
}
