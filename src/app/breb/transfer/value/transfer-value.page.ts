/*
 * Lets the customer type an amount on a pad and checks it against the balance of the chosen origin
 * and a fixed limit. The typed digits are the one writable state here: amount, limits and texts
 * are all computed from them and from the origin. Once typing pauses, the costs for the amount are
 * fetched ahead into the query cache. Going on writes the amount to the shared transfer store and
 * opens the next page.
 */
import { Component, computed, debounced, effect, inject, signal } from '@angular/core';
import { TapticEngine } from '@core/device/taptic-engine';
import { wholePesos } from '@core/format/money';
import { Moves } from '@core/navigation/moves';
import { QUERY_CLIENT } from '@core/query/query';
import { IonContent } from '@ionic/angular/ion-content';
import { PadComponent } from '@ui/pad/pad.component';
import { amountAfterKey } from '@ui/pad/typed-digits';
import { BreBQueries, BreBQueryKeys } from '../../backend/bre-b.queries';
import { TRANSFER_RESUME } from '../../pages';
import { BreBTransferStore } from '../bre-b-transfer.store';
import { injectOrigin, OriginComponent } from '../origin.component';
import { RecipientComponent } from '../recipient.component';
import { SafeTransferComponent } from '../safe-transfer.component';
import { TransferHeadComponent } from '../transfer-head.component';

/** Of one transfer, in pesos. */
const MAX_AMOUNT = 5_000_000;
/**
 * One digit more than MAX_AMOUNT has, so typing alone does not enforce the limit; isPossible does
 * that.
 */
const MOST_DIGITS = 8;

/** Milliseconds after the last key until the costs are asked. */
const QUIET = 500;

/** How much the customer pays. */
@Component({
  selector: 'app-transfer-value',
  imports: [
    IonContent,
    OriginComponent,
    PadComponent,
    RecipientComponent,
    SafeTransferComponent,
    TransferHeadComponent,
  ],
  templateUrl: './transfer-value.page.html',
})
export class TransferValueComponent {
  private readonly store = inject(BreBTransferStore);
  private readonly costs = inject(BreBQueries).costs;
  private readonly queries = inject(QUERY_CLIENT);
  private readonly taps = inject(TapticEngine);
  private readonly moves = inject(Moves);

  protected readonly key = this.store.key;
  protected readonly origin = injectOrigin();
  private readonly typed = signal('');
  /**
   * With nothing typed this is 0, because Number('') is 0, and 0 counts as no amount in isPossible
   * and quote.
   */
  protected readonly amount = computed(() => Number(this.typed()));

  /** Whole pesos: what is left of one cannot be sent. */
  private readonly balance = computed(() => Math.floor(this.origin.vault()?.balance ?? 0));
  /**
   * The lower of the two limits: a balance of 1200300.75 gives 1200300, one of 8000000 gives
   * 5000000. Without a vault it is 0, so no amount is possible.
   */
  protected readonly max = computed(() => Math.min(this.balance(), MAX_AMOUNT));
  protected readonly isPossible = computed(() => this.amount() > 0 && this.amount() <= this.max());
  /**
   * Compares with the balance, not with max. Typing 6000000 with a balance of 8000000 is not too
   * much here, yet isPossible is false.
   */
  protected readonly isTooMuch = computed(() => this.amount() > this.balance());

  protected readonly texts = {
    amount: computed(() => wholePesos(this.amount())),
    max: computed(() => wholePesos(this.max())),
    balance: computed(() => wholePesos(this.balance())),
  };

  constructor() {
    // Every change of the amount restarts the wait, so a quickly typed 50000 asks for one cost and
    // not for those of 5, 50, 500 and 5000 too.
    const settled = debounced(this.amount, QUIET);
    effect(() => void this.quote(settled.value()));
  }

  protected type(key: string): void {
    if (key) void this.taps.impact('light');
    this.typed.update((digits) => amountAfterKey(digits, key, MOST_DIGITS));
  }

  protected next(): void {
    void this.taps.impact('medium');
    // Has to come before the move: transferGuard reads the amount from this store and turns back
    // while it is 0.
    this.store.setAmount(this.amount());
    void this.moves.open(TRANSFER_RESUME);
  }

  /** The next page shows the costs. */
  private async quote(amount: number): Promise<void> {
    if (!amount) return;
    // The key without an amount matches the cost queries of every amount. Waiting for it first
    // keeps the cancelling from hitting the query started below.
    await this.queries.cancelQueries({ queryKey: [BreBQueryKeys.transferCost] });
    await this.queries.prefetchQuery(this.costs(amount));
  }
}
