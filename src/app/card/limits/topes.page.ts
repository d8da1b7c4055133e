import { Component, computed, inject, input, type OnInit } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { OperationLimitChange } from '@core/backend/money/money.types';
import { Operation } from '@core/backend/money/operation';
import { AlertService, CLOSE } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { num } from '@core/navigation/page-params';
import type { CARD_LIMITS } from '@core/navigation/pages/card';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Loaded } from '@core/query/loaded';
import info from '@phosphor-icons/core/regular/info.svg' with { loader: 'text' };
import pencil from '@phosphor-icons/core/regular/pencil-simple.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { LimitEditModal } from './limit-edit.modal';
import { LIMIT_ROWS, type LimitKind, limitProblem } from './limit-rows';

/** How much the customer allows a card to spend. */
@Component({
  selector: 'app-topes',
  imports: [ContentComponent, IconComponent, MoneyComponent, TavloHeaderComponent, WaitingComponent],
  templateUrl: './topes.page.html',
})
export class TopesPage implements Takes<typeof CARD_LIMITS>, OnInit {
  private readonly money = inject(FacadeApi).moneyProvider;
  private readonly modals = inject(ModalProvider);
  private readonly loading = inject(LoadingProvider);
  private readonly changes = inject(Changes);
  private readonly texts = inject(AlertService);
  protected readonly moves = inject(Moves);

  readonly operationId = input(0, { transform: (text?: string) => num(text) ?? 0 });

  protected readonly icons = { info, pencil };
  protected readonly isDigital = computed(() => this.operationId() === Operation.POS_VIRTUAL_VISA);
  protected readonly word = computed(() => (this.isDigital() ? 'digital' : 'física'));

  protected readonly limits = new Loaded('TopesPage.getLimitsByOp', async () => {
    const operation = this.operationId();
    const purchases = await this.read(operation);
    const withdrawals =
      operation === Operation.POS_PHYSICAL_VISA ? await this.read(Operation.ATM_PHYSICAL_VISA) : undefined;
    return { purchases, withdrawals };
  });
  protected readonly rows = computed(() => {
    const limits = this.limits.value();
    if (!limits) return undefined;
    const { purchases, withdrawals } = limits;
    const row = (kind: LimitKind, amount = 0) => ({ kind, amount, ...LIMIT_ROWS[kind] });
    return [
      row('purchase', purchases.max_amount_per_op),
      row('day', purchases.max_amount_in_interval),
      ...(withdrawals ? [row('withdrawal', withdrawals.max_amount_per_op)] : []),
    ];
  });

  ngOnInit(): void {
    void this.limits.load();
  }

  protected readonly editLimitsBy = oneAtATime(async (kind: LimitKind) => {
    const { purchases } = this.limits.value()!;
    const modal = await this.modals.present({
      component: LimitEditModal,
      componentProps: { kind, check: (typed: string) => limitProblem(kind, typed, purchases) },
      cssClass: 'tavlo-aler-modal',
    });
    const { data: amount } = await modal.onWillDismiss<number | undefined>();
    if (typeof amount === 'number') await this.save(kind, amount, purchases);
  });

  protected showAlertInfo(): void {
    void this.texts.present({
      cssClass: 'alert-topes--info',
      header: `Topes tarjeta VISA ${this.word()}`,
      message: `Con los topes de tu tarjeta ${this.word()} puedes definir que tanto quieres gastar en tus compras individuales, monto máximo a gastar por día y el monto máximo a retirar en cajeros.`,
      buttons: [{ ...CLOSE, role: 'cancel' }],
    });
  }

  private async save(kind: LimitKind, amount: number, purchases: OperationLimitChange): Promise<void> {
    const limit: OperationLimitChange = {
      purchase: { ...purchases, max_amount_per_op: amount },
      day: { ...purchases, max_amount_in_interval: amount },
      withdrawal: { operation_id: Operation.ATM_PHYSICAL_VISA, max_amount_per_op: amount },
    }[kind];
    await this.changes.make(() => this.money.setLimitsByOp({ operations_limits: [limit] }), {
      where: 'TopesPage.save',
      advice: 'Mira aquí qué tope quedó.',
    });
    // The next one is judged by what holds now.
    await this.loading.during(this.limits.load);
  }

  /** Who has set none yet has 0, which bounds nothing; an answer that says nothing is a failure already. */
  private async read(operation: number): Promise<OperationLimitChange> {
    const limit = await this.money.getLimitsByOperation({ operation_id: operation });
    return {
      max_amount_per_op: limit?.max_amount_per_op ?? 0,
      max_amount_in_interval: limit?.max_amount_in_interval ?? 0,
      operation_id: limit?.operation_id ?? operation,
    };
  }
}
