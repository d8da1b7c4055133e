import { Component, computed, inject, type OnInit, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { Caps, OperationLimit, OperationLimitChange } from '@core/backend/money/money.types';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Changes } from '@core/messages/changes';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { injectAccountUpgrade } from '@core/query/account-upgrade';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { NoteComponent } from '@ui/page/note.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { EXPLANATIONS, LimitChangeEvents, pesos } from './limit-texts';
import { OperationLimitComponent } from './operation-limit.component';

/** What the law and the customer allow the account. */
@Component({
  selector: 'app-limits',
  imports: [
    ContentComponent,
    FailureStateComponent,
    IconComponent,
    MoneyComponent,
    NoteComponent,
    OperationLimitComponent,
    SkeletonComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './limits.page.html',
})
export class LimitsPage implements OnInit {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly changes = inject(Changes);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  protected readonly moves = inject(Moves);
  protected readonly upgrade = injectAccountUpgrade();

  protected readonly question = question;
  protected readonly pesos = pesos;
  protected readonly hasFailed = signal(false);
  /** Of a simplified account; an ordinary one has none. */
  protected readonly caps = signal<Caps | undefined>(undefined);
  private readonly balance = signal<number | undefined>(undefined);
  protected readonly limits = signal<OperationLimit[] | undefined>(undefined);
  /** The operation whose limits were saved last. */
  protected readonly saved = signal(0);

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
    void this.device.analytics.trackScreen('LimitesTopes');
    void this.load();
  }

  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    const { moneyProvider } = this.api;
    try {
      const type = await this.queries.ensureQueryData(this.account.userTypeAccount());
      const [limits, caps, balance] = await Promise.all([
        moneyProvider.getLimitsByOp(),
        ...(type === 'simplified' ? ([moneyProvider.getCaps(), moneyProvider.getBalance()] as const) : []),
      ]);
      this.caps.set(caps);
      this.balance.set(balance?.available_balance);
      this.limits.set(limits);
    } catch (failure) {
      if (failure instanceof SessionEnded) return;
      captureException(failure, { where: 'LimitsPage.getLimitsAndTops' });
      this.hasFailed.set(true);
    }
  }

  protected async updateValue(change: Partial<OperationLimitChange>, limit: OperationLimit): Promise<void> {
    const { operation_id, max_amount_per_op, max_times_in_interval } = limit;
    const kind = change.max_amount_per_op === undefined ? 'day' : 'op';
    const event = LimitChangeEvents[operation_id]?.[kind];
    if (event) void this.device.analytics.logEvent(event);
    const entry = { max_amount_per_op, max_times_in_interval, operation_id, ...change };
    const made = await this.changes.make(
      () => this.api.moneyProvider.setLimitsByOp({ operations_limits: [entry] }),
      {
        advice: 'Mira aquí qué límite quedó.',
        refused: (failure) => this.device.errorProvider.setErrorAlert(failure),
      },
    );
    // Whatever was typed, what counts is shown.
    const stored = await this.api.moneyProvider.getLimitsByOp().catch(() => undefined);
    this.saved.set(operation_id);
    this.limits.update((known) =>
      (stored ?? known!).map((one) => ({ ...one, ...(!stored && made && one === limit && change) })),
    );
  }

  protected openInfoAlert = (kind: keyof typeof EXPLANATIONS) =>
    this.alerts.openHtml({ ...EXPLANATIONS[kind](this.caps() ?? {}, this.balance()) });

  protected explain = ({ operation_description: title, hint: message }: OperationLimit) =>
    this.alerts.openHtml({ title, message });

  protected handleChangeAccountButton = () => this.api.registerProvider.userPendingOrdinaryVertification();
}
