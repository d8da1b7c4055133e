import { Component, computed, inject, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { OperationLimit, OperationLimitChange } from '@core/backend/money/money.types';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { pesos } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { injectAccountUpgrade } from '@core/query/account-upgrade';
import { AccountQueries } from '@core/query/account.queries';
import { Loaded } from '@core/query/loaded';
import { QUERY_CLIENT } from '@core/query/query';
import { OrdinaryAccount } from '@flows/ordinary-account';
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { NoteComponent } from '@ui/page/note.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { EXPLANATIONS, LimitChangeEvents } from './limit-texts';
import { OperationLimitComponent } from './operation-limit.component';

/** What the law and the customer allow the account. */
@Component({
  selector: 'app-limits',
  imports: [
    ContentComponent,
    IconComponent,
    MoneyComponent,
    NoteComponent,
    OperationLimitComponent,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  templateUrl: './limits.page.html',
})
export class LimitsPage implements OnInit {
  private readonly api = inject(FacadeApi);
  private readonly ordinary = inject(OrdinaryAccount);
  private readonly analytics = inject(AnalyticsProvider);
  private readonly texts = inject(AlertService);
  private readonly alerts = inject(AlertModalController);
  private readonly changes = inject(Changes);
  private readonly busy = inject(Busy);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  protected readonly moves = inject(Moves);
  protected readonly upgrade = injectAccountUpgrade();

  protected readonly question = question;
  protected readonly pesos = pesos;
  protected readonly loaded = new Loaded('LimitsPage.getLimitsAndTops', async () => {
    const { moneyProvider } = this.api;
    const type = await this.queries.ensureQueryData(this.account.userTypeAccount());
    const [limits, caps, balance] = await Promise.all([
      moneyProvider.getLimitsByOp(),
      ...(type === 'simplified' ? ([moneyProvider.getCaps(), moneyProvider.getBalance()] as const) : []),
    ]);
    return { limits, caps, balance: balance?.available_balance };
  });
  /** Of a simplified account; an ordinary one has none. */
  protected readonly caps = computed(() => this.loaded.value()?.caps);
  private readonly balance = computed(() => this.loaded.value()?.balance);
  /** The operation whose limits were saved last. */
  protected readonly saved = signal(0);
  /** One change after the other: what is typed meanwhile is saved too. */
  private saving: Promise<unknown> = Promise.resolve();

  protected readonly boxes = computed(() => {
    const [caps, balance] = [this.caps(), this.balance()];
    if (!caps) return [];
    const own = balance === undefined ? [] : [{ label: 'Tu saldo actual', amount: balance }];
    return [
      {
        title: '¿Hasta cuánto puedes ahorrar?',
        help: 2,
        rows: [{ label: 'Tu ahorro máximo', amount: caps.cashin_top }, ...own],
      },
      {
        title: '¿Hasta cuánto puedes gastar?',
        help: 3,
        rows: [
          { label: 'Puedes usar al mes', amount: caps.cashout_top },
          { label: 'Puedes usar este mes', amount: caps.transaction_top },
        ],
      },
    ] as const;
  });

  ngOnInit(): void {
    void this.analytics.trackScreen('LimitesTopes');
    void this.loaded.load();
  }

  protected updateValue(change: Partial<OperationLimitChange>, { operation_id }: OperationLimit): void {
    const kind = change.max_amount_per_op === undefined ? 'day' : 'op';
    const event = LimitChangeEvents[operation_id]?.[kind];
    if (event) void this.analytics.logEvent(event);
    this.saving = this.saving.then(() => this.save(operation_id, change));
  }

  /** Sends the other limit of the operation as it is now known; what could not be read again is not sent. */
  private async save(operation_id: number, change: Partial<OperationLimitChange>): Promise<void> {
    const limit = this.loaded.value()?.limits.find((one) => one.operation_id === operation_id);
    if (!limit) return;
    const { max_amount_per_op, max_times_in_interval } = limit;
    const entry = { max_amount_per_op, max_times_in_interval, operation_id, ...change };
    this.saved.set(operation_id);
    // The field shows what was typed, until what counts takes its place.
    this.loaded.value.update((known) => ({
      ...known!,
      limits: known!.limits.map((one) => (one === limit ? { ...one, ...change } : one)),
    }));
    await this.changes.make(() => this.api.moneyProvider.setLimitsByOp({ operations_limits: [entry] }), {
      where: 'LimitsPage.save',
      advice: 'Mira aquí qué límite quedó.',
      refused: this.texts.tellAndReport,
    });
    await this.busy.run(this.loaded.load);
  }

  protected openInfoAlert = (kind: keyof typeof EXPLANATIONS) =>
    this.alerts.openHtml({ ...EXPLANATIONS[kind](this.caps() ?? {}, this.balance()) });

  protected explain = ({ operation_description: title, hint: message }: OperationLimit) =>
    this.alerts.openHtml({ title, message });

  protected handleChangeAccountButton = () => this.ordinary.userPendingOrdinaryVertification();
}
