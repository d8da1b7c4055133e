/*
 * Draws an older kind of receipt as a full-screen dialog and turns its data into labelled lines.
 * The page sets `data`, `showModal`, `action` and `isRequest`; `linesOf` derives the lines from
 * them again whenever one it reads changes. Opening is steered from outside, while closing happens
 * inside first and is then reported through `openModalEvnet`.
 */
import { Component, computed, input, linkedSignal, output } from '@angular/core';
import { formatDate } from '@core/format/dates';
import { type Amount, pesos } from '@core/format/money';
import { phoneText } from '@core/format/phone';
import { environment } from '@environment';
import cross from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { ReceiptLineComponent } from '../voucher-modal/receipt-line.component';
import type { ReceiptLine } from '../voucher-modal/receipt-lines';

interface OlderReceipt {
  title: string;
  info?: string;
  /** A name, or a number with the calling code. */
  destination?: string;
  status?: string;
  date?: string;
  subject?: string;
  amount?: Amount;
}

/** A receipt that its page places and opens itself: `<app-vaucher-v2 [data]="…" [showModal]="isOpen()" … />` */
@Component({
  selector: 'app-vaucher-v2',
  imports: [IconComponent, ReceiptLineComponent],
  template: `
    @if (isOpen()) {
      <div class="fixed inset-0 z-50 grid place-items-center bg-ink/50 p-5" role="dialog" aria-modal="true">
        @if (data(); as data) {
          <article class="relative w-full max-w-88">
            <div class="rounded-t-card bg-surface px-5 pt-6 pb-3">
              <button
                type="button"
                aria-label="Cerrar"
                class="absolute top-2 right-2 grid size-11 place-items-center text-success"
                (click)="close()"
              >
                <app-icon [svg]="cross" />
              </button>
              <h2 class="px-8 text-center text-title uppercase">{{ data.title }}</h2>
              <hr class="mx-auto my-3 w-16 border-t-2 border-line" />
              <dl>
                @for (line of lines(); track line.label) {
                  <div [line]="line"></div>
                }
              </dl>
            </div>
            <img src="assets/images/Artboard-vaucher-2.svg" alt="" class="block w-full" />
          </article>
        }
      </div>
    }
  `,
})
export class VaucherV2Component {
  /**
   * While this is unset an open dialog shows just its backdrop, and `lines` is empty.
   */
  readonly data = input<OlderReceipt>();
  readonly showModal = input(false);
  readonly isRequest = input(false);
  /**
   * Only 'recharge' changes anything here: other labels, a green amount, and neither notice nor
   * subject.
   */
  readonly action = input<string>();
  readonly openModalEvnet = output<'close'>();

  protected readonly cross = cross;
  /**
   * A writable copy that follows `showModal`. `close` can hide the dialog at once, but the input
   * keeps its value, so the page has to set it to false before a new true opens the dialog again.
   */
  protected readonly isOpen = linkedSignal(this.showModal);
  protected readonly lines = computed(() =>
    linesOf(this.data(), this.action() === 'recharge', this.isRequest()),
  );

  protected close(): void {
    this.isOpen.set(false);
    this.openModalEvnet.emit('close');
  }
}

/**
 * The order of the array is the order on screen. The template tracks lines by label, so two lines
 * of one receipt must not share one.
 */
function linesOf(data: OlderReceipt | undefined, isRecharge: boolean, isRequest: boolean): ReceiptLine[] {
  if (!data) return [];
  const { info, status, subject, title } = data;
  const isWithdrawal = title?.startsWith('R');
  const destination = isRecharge ? 'Recarga con tarjeta de crédito' : 'Destinatario';
  // The colour of an amount that is no recharge: a request is still open and gets the warning
  // colour, anything else the danger colour.
  const paid = isRequest ? 'text-warning' : 'text-danger';
  const lines: (ReceiptLine | false)[] = [
    !!info && !isRecharge && { label: '¡Importante!', text: info },
    { label: isWithdrawal ? 'Corresponsal' : destination, text: phoneText(data.destination ?? '') },
    { label: 'Estado', text: status },
    { label: 'Fecha/hora', text: formatDate(data.date, environment.date.res) },
    !!subject && !isRecharge && { label: 'Asunto', text: subject },
    {
      label: isRecharge ? 'Monto X' : 'Monto',
      figures: pesos(data.amount),
      look: isRecharge ? 'text-success' : paid,
    },
    isWithdrawal && { label: 'Tarifa', figures: '$ 0' },
  ];
  // Optional lines are `false` when their condition fails. Comparing with `false` also narrows the
  // type to `ReceiptLine`, which a plain `Boolean` filter would not do.
  return lines.filter((line) => line !== false);
}
