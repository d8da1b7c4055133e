import { Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { sum } from '@core/format/money';
import { AlertService } from '@core/messages/alert.service';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import minus from '@phosphor-icons/core/bold/minus-bold.svg' with { loader: 'text' };
import plus from '@phosphor-icons/core/bold/plus-bold.svg' with { loader: 'text' };
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { CommunityPutTakeMoneyPage, type MoneyWay, type MovedMoney } from './put-take-money.page';
import { kindOf } from './vault-kind';

/** How much lies in a pocket or community, and the ways in and out. */
@Component({
  selector: 'app-vault-balance',
  imports: [IconComponent, MoneyComponent],
  template: `
    <h2 class="text-title">{{ vault().name_vault }}</h2>
    @if (isUnknown()) {
      <div class="mt-2 pb-3" role="alert">
        <p class="text-note text-ink-soft">No pudimos cargar cuánto dinero hay aquí.</p>
        <button class="mt-3 btn w-auto btn-soft" (click)="retry.emit()">Volver a intentar</button>
      </div>
    } @else {
      <div class="mt-2 flex flex-wrap items-center justify-between gap-3">
        <div>
          <button class="hit flex items-center gap-1 text-note text-ink-soft" (click)="explain(1)">
            Tu dinero disponible <app-icon class="size-4 text-ink-faint" [svg]="icons.question" />
          </button>
          <p class="text-figure" [appMoney]="balance()" [brief]="true"></p>
        </div>
        <div class="ml-auto flex gap-2">
          <button
            aria-label="Sacar dinero"
            class="grid size-12 place-items-center rounded-full bg-brand-soft text-brand disabled:bg-sunken disabled:text-ink-off"
            [disabled]="!kind().canWithdraw"
            (click)="move('SACAR_PLATA')"
          >
            <app-icon [svg]="icons.minus" />
          </button>
          <button
            aria-label="Meter dinero"
            class="grid size-12 place-items-center rounded-full bg-brand text-spark"
            (click)="move('METER_PLATA')"
          >
            <app-icon [svg]="icons.plus" />
          </button>
        </div>
      </div>
      <div class="mt-3 flex min-h-12 flex-wrap items-center gap-x-4 border-t border-line py-2">
        <button class="hit flex items-center gap-1 text-note text-ink-soft" (click)="explain(2)">
          Tu dinero total <app-icon class="size-4 text-ink-faint" [svg]="icons.question" />
        </button>
        <b class="ml-auto text-label" [appMoney]="total()" [brief]="true"></b>
      </div>
    }
  `,
  host: { class: 'card block px-5 pt-4 pb-1 shadow-raised' },
})
export class VaultBalanceComponent {
  private readonly modals = inject(ModalProvider);
  private readonly texts = inject(AlertService);

  readonly vault = input.required<VaultRecord>();
  /** What the record says no longer counts. */
  readonly isUnknown = input(false);
  /** Money has gone in or out. */
  readonly moved = output();
  readonly retry = output();

  protected readonly icons = { minus, plus, question };
  protected readonly kind = computed(() => kindOf(this.vault()));
  /** Ahead of the record, until that has come again. */
  protected readonly balance = linkedSignal(() => this.vault().balance ?? 0);
  protected readonly total = computed(() => {
    const { balance, balance_total } = this.vault();
    return sum(balance_total ?? balance, -(balance ?? 0), this.balance());
  });

  protected readonly move = oneAtATime(async (action: MoneyWay) => {
    const vault = this.vault();
    const community = { ...vault, balance: this.balance() };
    const modal = await this.modals.present({
      component: CommunityPutTakeMoneyPage,
      componentProps: { action, community },
    });
    const { data } = await modal.onWillDismiss<MovedMoney | undefined>();
    if (!data?.value) return;
    // The record may have come again already, and knows better.
    if (this.vault() === vault) this.balance.set(data.newTotal);
    // What follows opens only where no modal is left.
    await modal.onDidDismiss();
    this.moved.emit();
  });

  protected explain = (which: 1 | 2) =>
    this.texts.show(`informacion-${this.kind().isPocket ? 'cofre' : 'comunidad'}-detalle:${which}`);
}
