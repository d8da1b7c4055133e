import { Component, computed, type ElementRef, inject, input, signal, viewChild } from '@angular/core';
import { costTotal } from '@core/backend/money/cost-quote';
import { type TransactionRecord, TransactionStatusId } from '@core/backend/money/transaction.types';
import { Sharing } from '@core/device/sharing';
import { formatDate } from '@core/format/dates';
import { wholePesos } from '@core/format/money';
import { AccountQueries } from '@core/query/account.queries';
import { injectQuery } from '@core/query/query';
import { IonContent } from '@ionic/angular/ion-content';
import spinner from '@phosphor-icons/core/bold/circle-notch-bold.svg' with { loader: 'text' };
import shareBold from '@phosphor-icons/core/bold/share-network-bold.svg' with { loader: 'text' };
import back from '@phosphor-icons/core/regular/arrow-left.svg' with { loader: 'text' };
import share from '@phosphor-icons/core/regular/share-network.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NoteComponent } from '@ui/page/note.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { amountClass, directionOf, ReceiptStatusStyles, statusIcon } from '../transaction-status';
import { pictureOf } from './picture-of';
import { ReceiptLineComponent } from './receipt-line.component';
import { receiptNumber, receiptSections } from './receipt-lines';

const written = (date?: string | null) => formatDate(date, 'D MMM YYYY · h:mm a');

/** One movement of the account as a receipt, which can be shared as a picture. */
@Component({
  selector: 'app-voucher-modal',
  hostDirectives: [OwnModalDirective],
  imports: [FooterComponent, IconComponent, IonContent, NoteComponent, ReceiptLineComponent],
  templateUrl: './voucher-modal.component.html',
})
export class VoucherModalComponent {
  private readonly overlay = inject(OwnModalDirective);
  private readonly sheet = inject(Sharing);

  readonly data = input.required<TransactionRecord>();

  protected readonly voucherCard = viewChild.required<ElementRef<HTMLElement>>('voucherCard');
  protected readonly sharing = signal(false);
  private readonly user = injectQuery(inject(AccountQueries).userInfo);

  protected readonly icons = { back, share, shareBold, spinner };
  protected readonly clx = computed(() =>
    ReceiptStatusStyles(this.data().status?.statusId, directionOf(this.data())),
  );
  protected readonly statusIcon = computed(() => statusIcon(this.data()));
  protected readonly amountClass = computed(() => amountClass(this.data()));
  protected readonly amount = computed(
    () => (this.data().sign === '+' ? '+' : '') + wholePesos(this.data().amount),
  );
  protected readonly voucherDate = computed(() => written(this.data().date));
  protected readonly shortTransferId = computed(() => receiptNumber(this.data()));
  protected readonly sections = computed(() => receiptSections(this.data(), this.user().data));
  protected readonly hasCosts = computed(() => costTotal(this.data()) > 0);
  protected readonly reversal = computed(() => {
    const { status } = this.data();
    if (status?.statusId !== TransactionStatusId.REVERSED) return undefined;
    return { reason: status.rejectReason, date: written(status.reversedDate || status.rejectedDate) };
  });

  protected close = () => this.overlay.dismiss();

  protected async share(): Promise<void> {
    if (this.sharing()) return;
    this.sharing.set(true);
    try {
      const picture = await pictureOf(this.voucherCard().nativeElement);
      const number = String(this.data().numberOperation || Date.now()).replace(/[^\p{L}\d-]/gu, '');
      await this.sheet.sharePng(picture, `comprobante-${number}`, {
        title: 'Comprobante',
        dialogTitle: 'Compartir comprobante',
      });
    } catch {
      // The receipt stays, ready to be shared again.
    } finally {
      this.sharing.set(false);
    }
  }
}
