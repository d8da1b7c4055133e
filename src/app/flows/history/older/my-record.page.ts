/*
 * Shows the account's past transactions as a long list that loads page by page, with a row for
 * each and a month as heading. A row takes its colour and its contact's phone from a table that is
 * looked up by transaction type. Pulling down reloads the list, and a tap opens the voucher of
 * that row. The records live in `items`; the small functions below it derive what a row shows from
 * its record and keep no state.
 */
import { Component, inject } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { MoneyTables } from '@core/backend/money/money-tables';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { formatDate, monthOf } from '@core/format/dates';
import { Busy } from '@core/overlays/busy';
import { PagedList } from '@core/query/paged-list';
import { environment } from '@environment';
import type { RefresherCustomEvent } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import menu from '@phosphor-icons/core/regular/list.svg' with { loader: 'text' };
import { ContactComponent } from '@ui/contact/contact.component';
import { IconComponent } from '@ui/icon/icon.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { MoneyComponent } from '@ui/money/money.component';
import { SideMenu } from '../../menus/side-menu';
import { VoucherProvider } from '../../receipt/voucher.provider';

/**
 * The keys are the colour words that the table of types uses, the values the text classes for
 * them. A further colour in the table needs an entry here, or its amount gets no class.
 */
const COLOURS = { green: 'text-success', red: 'text-danger', orange: 'text-warning' };
/** Takes no fee, and says so. */
const FREE = 9;

/**
 * The `undefined` makes callers deal with a type that the table doesn't know. `name` is not a
 * label but the field of the record in which the phone is found.
 */
type Types = Record<number, { color: keyof typeof COLOURS; name: keyof TransactionRecord } | undefined>;

/** The movements of the account in their older form. */
@Component({
  selector: 'app-my-record',
  imports: [
    ContactComponent,
    IconComponent,
    IonContent,
    IonRefresher,
    IonRefresherContent,
    LongListComponent,
    MoneyComponent,
    RowDirective,
  ],
  template: `
    <header class="flex min-h-14 items-center bg-surface px-2 pt-(--ion-safe-area-top)">
      <button aria-label="Menú lateral" class="grid size-11 place-items-center" (click)="sideMenu.open()">
        <app-icon [svg]="menu" />
      </button>
      <h1 class="flex-1 pe-11 text-center text-title uppercase">Mi historial</h1>
    </header>
    <ion-content>
      <ion-refresher slot="fixed" (ionRefresh)="doRefresh($event)"><ion-refresher-content /></ion-refresher>
      <app-long-list class="gap-3 px-screen pt-5 pb-8">
        <button
          *row="let item of items; heading: month"
          class="row flex-wrap justify-end card px-4"
          (click)="select(item)"
        >
          @let type = typeOf(item);
          <span class="min-w-min flex-1">
            <span class="block text-caption text-ink-soft">{{ item.transaction_type_description }}</span>
            <app-contact
              class="text-label"
              [phone]="phoneOf(item)"
              [forceName]="item.place_name || item.enterprise_name || ''"
            />
          </span>
          <span class="flex-none text-end text-caption text-ink-faint">
            <time>{{ day(item) }}</time>
            <b
              class="block text-label"
              [class]="type && colours[type.color]"
              [appMoney]="item.amount"
              [brief]="true"
              [spaced]="true"
            ></b>
            @if (item.transaction_type_id === free) {
              <span class="text-danger">Tarifa: $ 0</span>
            }
          </span>
        </button>
      </app-long-list>
    </ion-content>
  `,
})
export class MyRecordPage {
  private readonly money = inject(FacadeApi).moneyProvider;
  private readonly vouchers = inject(VoucherProvider);
  private readonly busy = inject(Busy);
  protected readonly sideMenu = inject(SideMenu);

  protected readonly menu = menu;
  protected readonly colours = COLOURS;
  protected readonly free = FREE;
  /**
   * The list hands in the page to load; the answer of the backend is renamed to the `items` and
   * `total` that the list expects. The first argument of `history` stays null, so nothing but the
   * page varies between calls.
   */
  protected readonly items = new PagedList<TransactionRecord>('MyRecordPage.items', async (page) => {
    const { count, historic_items } = await this.money.history(null, page);
    return { items: historic_items, total: count };
  });

  /**
   * Serves as the heading of the rows, so movements of the same month have to yield the same value
   * here.
   */
  protected month = ({ date }: TransactionRecord) => monthOf(date);
  protected day = ({ date }: TransactionRecord) => formatDate(date, environment.date.record);
  /**
   * A record without a type is looked up as 0. When the table has no such row the result is
   * undefined, and the template then sets no colour class on the amount.
   */
  protected typeOf = ({ transaction_type_id: id }: TransactionRecord) =>
    (MoneyTables.RECORD as Types)[id ?? 0];
  /**
   * Goes in two steps: the type names a field, then that field is read from the record. If the
   * type's `name` were `place_name`, the result would be `item.place_name`. An unknown type gives
   * undefined, which leaves the contact without a phone.
   */
  protected phoneOf(item: TransactionRecord): string | undefined {
    const field = this.typeOf(item)?.name;
    return field && (item[field] as string);
  }

  protected async doRefresh({ target }: RefresherCustomEvent): Promise<void> {
    // Waiting for the reload before `complete` keeps the spinner in sight until the new rows have
    // arrived.
    await this.items.reload();
    await target.complete();
  }

  /** Closing the receipt leads home. */
  protected select = (item: TransactionRecord) => this.busy.run(() => this.vouchers.showVoucher(item, true));
}
