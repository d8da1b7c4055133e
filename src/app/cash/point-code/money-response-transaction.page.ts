import { Component, computed, inject, input, signal } from '@angular/core';
import { unlessRefused } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { pesos } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { num } from '@core/navigation/page-params';
import type { POINT_CODE } from '@core/navigation/pages/cash';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { MONEY_PIN } from '@flows/pin/money-pin';
import { OriginSelectController } from '@flows/steps/step.controllers';
import type { ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';
import { CodeBoxesComponent } from '@ui/pad/code-boxes.component';
import { PadComponent } from '@ui/pad/pad.component';
import { afterKey } from '@ui/pad/typed-digits';
import { RetipagoOriginStrategy, WithdrawalCodeOriginStrategy } from './point-origin.strategy';
import { POINT_REQUESTS, type PointReference, type PointRequest } from './point-requests';

/** Finds what a point of sale asks for, by the five digits that it shows. */
@Component({
  selector: 'app-money-response-transaction',
  imports: [CodeBoxesComponent, IonContent, PadComponent, TavloHeaderV2Component],
  templateUrl: './money-response-transaction.page.html',
})
export class MoneyResponseTransactionPage implements Takes<typeof POINT_CODE>, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly alerts = inject(AlertModalController);
  private readonly origins = inject(OriginSelectController);
  private readonly loading = inject(LoadingProvider);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);

  readonly reference = input<PointReference>();
  readonly correspondentId = input(undefined, { transform: num });

  protected readonly kind = computed(() => POINT_REQUESTS[this.reference() ?? 'withdrawals']);
  protected readonly code = signal('');
  protected readonly isComplete = computed(() => this.code().length === 5);
  /** Empty while it is not known. */
  protected readonly withdrawalCost = signal('');

  constructor() {
    onPageBack(() => this.back());
  }

  async ionViewWillEnter(): Promise<void> {
    if (this.reference() !== 'withdrawals') return;
    const quote = await this.loading
      .during(() => this.api.OTPRetiroProvider.getWithdrawalCost())
      .catch(() => undefined);
    this.withdrawalCost.set(pesos(quote?.withdrawalCost));
  }

  protected markX(key: string): void {
    this.code.update((typed) => afterKey(typed, key, 5));
  }

  protected async getInformation(): Promise<void> {
    const request_number = this.code();
    try {
      const found = await this.busy.run(async () => {
        const user = await this.queries.ensureQueryData(this.account.userId()).catch(() => undefined);
        return {
          request: unlessRefused(await this.kind().find(this.api.moneyProvider, request_number, user)),
        };
      });
      if (!found) return;
      if (!found.request) return void (await this.tell('El codigo de pago ingresado es incorrecto'));
      const amount = found.request.amount ?? found.request.ammount;
      // An empty answer reads as a plain yes.
      if (!amount) throw new Error();
      await this.goOn({ ...found.request, request_number, amount, ammount: amount });
    } catch (failure) {
      this.code.set('');
      await this.tell('Error al obtener la informacion de pago', failure);
    }
  }

  private goOn(data: PointRequest): Promise<boolean> {
    const reference = this.reference();
    if (reference === 'pay') return this.moves.open(MONEY_PIN, { reference, data });
    const isPayment = reference === 'retipago';
    return this.origins.openPage({
      pageTitle: this.kind().title,
      description: isPayment ? 'Selecciona el origen para el pago' : 'Selecciona el origen del retiro',
      amount: isPayment ? Number(data.amount) : undefined,
      customProps: { reference, data },
      strategy: isPayment ? RetipagoOriginStrategy : WithdrawalCodeOriginStrategy,
    });
  }

  private tell = (message: string, failure: unknown = new Error()) =>
    this.alerts.fromError(failure, { title: 'Error', message, actions: 'OK' });

  protected back(): void {
    void this.moves.goHome('back');
  }
}
