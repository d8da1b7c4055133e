import { Component, inject, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { BanexcoinStatus, type CriptoPrecondition } from '@core/backend/partners/cripto-banexcoin.service';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { CRYPTO_REJECTED, CRYPTO_WAITING } from '@core/navigation/pages/communities';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { CriptoOnboardingComponent } from './onboarding.modal';
import { PartnerRegistration } from './partner-registration';

const OPEN: readonly number[] = [
  BanexcoinStatus.NO_STATUS,
  BanexcoinStatus.APPROVED,
  BanexcoinStatus.UNKNOWN,
];

/** What the crypto partner offers; how far the customer is there decides where "Ir a Banexcoin" leads. */
@Component({
  selector: 'app-mundo-cripto',
  imports: [ContentComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="MUNDO CRIPTO" (back)="onBack()" />
    <app-content>
      <h2 class="text-h1 text-balance">Descubre el mundo Cripto y aumenta tus ahorros</h2>
      <section class="mt-6 flex items-center gap-4 card p-5">
        <img src="assets/icon/crypto/AprendeCripto.svg" alt="" class="w-24 max-w-1/3 flex-none" />
        <div class="min-w-0">
          <h3 class="text-title">Aprende Cripto</h3>
          <p class="mt-1 text-note text-ink-soft">
            Ahora podrás aprender y ser un experto del mundo cripto y no morir en el intento.
          </p>
          <p class="mt-2 text-label text-success">Aprende gratis</p>
        </div>
      </section>
      <section class="mt-3 flex items-center gap-4 card p-5">
        <img src="assets/icon/crypto/Operaconcripto.svg" alt="" class="w-24 max-w-1/3 flex-none" />
        <div class="min-w-0">
          <h3 class="text-title">Opera con Cripto</h3>
          <p class="mt-1 text-note text-ink-soft">
            Compra y vende criptos de forma fácil y seguro a través de nuestro aliado Banexcoin.
          </p>
          <button class="mt-3 btn min-h-11 w-auto px-5 py-2 btn-soft" (click)="manageOnboarding()">
            Ir a Banexcoin
          </button>
        </div>
      </section>
    </app-content>
  `,
})
export class MundoCriptoPage implements ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly registration = inject(PartnerRegistration);
  private readonly alerts = inject(AlertModalController);
  private readonly modals = inject(ModalProvider);
  private readonly loading = inject(LoadingProvider);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  private readonly preconditions = signal<CriptoPrecondition | undefined>(undefined);

  constructor() {
    onPageBack(() => this.onBack());
  }

  ionViewWillEnter(): void {
    this.preconditions.set(undefined);
    // Asked again when the customer wants to go there.
    this.loading.during(this.getPreconditions).catch(() => undefined);
  }

  private getPreconditions = async (): Promise<CriptoPrecondition> => {
    const known = await this.api.CriptoBanexcoinService.getPreconditions({
      clientIp: await this.api.publicIp.getIpAddress(),
    });
    this.preconditions.set(known);
    return known;
  };

  protected readonly manageOnboarding = oneAtATime(async () => {
    try {
      const known = this.preconditions() ?? (await this.busy.run(this.getPreconditions));
      if (known) await this.goOn(known);
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  });

  private async goOn(preconditions: CriptoPrecondition): Promise<void> {
    const { url, banexcoin_status_id: status } = preconditions;
    if (!url)
      await this.modals.present({ component: CriptoOnboardingComponent, componentProps: { preconditions } });
    else if (OPEN.includes(status)) await this.registration.open(url, status);
    else if (status === BanexcoinStatus.PENDING) await this.moves.open(CRYPTO_WAITING);
    else if (status === BanexcoinStatus.REJECTED) await this.moves.open(CRYPTO_REJECTED);
  }

  protected onBack = () => this.moves.goHome('back');
}
