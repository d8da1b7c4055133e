import { Component, inject, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { WithdrawalCode } from '@core/backend/money/otp-retiro.provider';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { captureException } from '@core/native/error-tracking';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { ModalProvider } from '@core/overlays/modal.provider';
import { Overlays } from '@core/overlays/overlays';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { Countdown } from '@core/time/countdown';
import type { ViewWillEnter, ViewWillLeave } from '@ionic/angular';
import refresh from '@phosphor-icons/core/bold/arrow-clockwise-bold.svg' with { loader: 'text' };
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { CodeRingComponent } from './code-ring.component';
import { WithdrawalSteps } from './withdrawal-steps';

const PROBLEMS = {
  none: { heading: 'No tienes un código activo', text: 'Pide uno nuevo desde Retirar.' },
  failed: { heading: '¡Hubo un error!', text: 'No pudimos cargar tu código.' },
};

/** The live code, for the cashier who hands out the cash. */
@Component({
  selector: 'app-codigo-retiro',
  imports: [
    CodeRingComponent,
    ContentComponent,
    FailureStateComponent,
    IconComponent,
    MoneyComponent,
    TavloHeaderV2Component,
  ],
  templateUrl: './codigo-retiro.page.html',
})
export class CodigoRetiroPage implements ViewWillEnter, ViewWillLeave {
  private readonly codes = inject(FacadeApi).OTPRetiroProvider;
  private readonly texts = inject(AlertService);
  private readonly alerts = inject(AlertModalController);
  private readonly loading = inject(LoadingProvider);
  private readonly changes = inject(Changes);
  private readonly modals = inject(ModalProvider);
  private readonly overlays = inject(Overlays);
  private readonly steps = inject(WithdrawalSteps);
  private readonly moves = inject(Moves);
  private readonly queries = inject(QUERY_CLIENT);

  protected readonly codeOtp = signal<WithdrawalCode | undefined>(undefined);
  /** Why there is none. */
  protected readonly problem = signal<keyof typeof PROBLEMS | undefined>(undefined);
  protected readonly time = new Countdown(() => this.expire());
  protected readonly problems = PROBLEMS;
  protected readonly refresh = refresh;

  constructor() {
    onPageBack(() => this.backHome());
  }

  ionViewWillEnter(): void {
    void this.getOTP();
  }

  ionViewWillLeave(): void {
    this.time.stop();
  }

  protected async getOTP(): Promise<void> {
    this.problem.set(undefined);
    const isHere = this.moves.here();
    try {
      const code = await this.loading.during(() => this.codes.getOTP());
      if (!isHere()) return;
      this.codeOtp.set(code);
      if (!code) this.problem.set('none');
      else if (code.seconds != null) this.time.start(code.seconds);
    } catch (failure) {
      captureException('CodigoRetiroPage.getOTP', failure);
      this.problem.set('failed');
    }
  }

  protected async updateCode(): Promise<void> {
    const metadata = this.codeOtp()!.metadata!;
    const made = await this.changes.make(() => this.codes.updateOTP(metadata), {
      where: 'CodigoRetiroPage.updateCode',
      advice: 'Mira aquí cuál es tu código ahora.',
      refused: async (failure) => {
        const card = await this.alerts.fromError(failure);
        await card.onDidClose();
        this.backHome();
      },
      look: () => this.getOTP(),
    });
    if (made) await this.getOTP();
  }

  protected showModal(): void {
    void this.texts.present({
      header: '¿Estás seguro de cancelar el retiro?',
      message: 'Ten en cuenta que el código generado ya no será válido.',
      buttons: [
        // Also what a tap outside and the back button mean.
        { text: 'NO, CONTINUAR', role: 'cancel' },
        { text: 'SÍ, CANCELAR RETIRO', handler: () => void this.cancelRetiro() },
      ],
    });
  }

  private async cancelRetiro(): Promise<void> {
    const cancelled = await this.changes.make(() => this.codes.cancelRetiro(), {
      where: 'CodigoRetiroPage.cancelRetiro',
      advice: 'Mira aquí si tu código sigue activo.',
      look: () => this.getOTP(),
    });
    if (cancelled) this.backHome();
  }

  protected async efecty(): Promise<void> {
    const { EfectyHelpModal: component } = await import('./guide/efecty-help.modal');
    await this.modals.present({ component, componentProps: { codigo: true } });
  }

  /** Whatever stands above the page asks about a code that is no more. */
  private async expire(): Promise<void> {
    await this.overlays.closeAll();
    this.backHome();
  }

  protected backHome(): void {
    this.steps.clear();
    // The cash may have been paid out meanwhile.
    void moneyMoved(this.queries);
    void this.moves.goHome('back');
  }
}
