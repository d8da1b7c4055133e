import { Component, inject, input } from '@angular/core';
import type { CriptoPrecondition } from '@core/backend/partners/cripto-banexcoin.service';
import { Moves } from '@core/navigation/moves';
import { CHANGE_ACCOUNT } from '@core/navigation/pages/account';
import { CRYPTO_TERMS } from '@core/navigation/pages/communities';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { OrdinaryAccount } from '@flows/ordinary-account';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { ModalCriptoComponent } from './crypto-notice.modal';
import { type Obstacle, obstacleOf } from './obstacles';

/** Introduces the crypto partner, and lets those go on who may enrol. */
@Component({
  selector: 'app-onboarding',
  imports: [FooterComponent, IonContent, TavloHeaderComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <tavlo-header [withBackButton]="false" secondButtonType="close" (secondAction)="overlay.dismiss()" />
    <ion-content>
      <div class="px-screen pt-6 pb-8">
        <h1 class="text-center text-h1 text-balance">
          Con nuestro aliado Banexcoin opera fácil, rápido y seguro
        </h1>
        <img
          src="assets/icon/crypto/onboardingCryto.svg"
          alt=""
          class="mx-auto my-6 h-52 object-contain short:h-32"
        />
        <ul class="divide-y divide-line card px-5">
          @for (line of lines; track line.icon) {
            <li class="row">
              <img alt="" class="size-8 flex-none" [src]="line.icon" />
              <span class="text-note text-ink-soft">{{ line.text }}</span>
            </li>
          }
        </ul>
      </div>
    </ion-content>
    <app-footer>
      <button class="btn btn-main" (click)="actionOnBoarding()">COMENZAR</button>
    </app-footer>
  `,
  host: { class: 'ion-page' },
})
export class CriptoOnboardingComponent {
  private readonly ordinary = inject(OrdinaryAccount);
  private readonly modals = inject(ModalProvider);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);
  protected readonly overlay = inject(OwnModalDirective);

  readonly preconditions = input.required<CriptoPrecondition>();

  protected readonly lines = [
    {
      icon: 'assets/icon/crypto/money.svg',
      text: 'Compra y vende criptos y haz crecer tus ingresos.',
    },
    {
      icon: 'assets/icon/crypto/phone.svg',
      text: 'Envía y recibe tus criptos en cualquier momento y lugar.',
    },
  ];

  protected readonly actionOnBoarding = oneAtATime(async () => {
    const { banexcoin_status_id, ordinary_register_status_id } = this.preconditions();
    const obstacle = obstacleOf(this.preconditions());
    if (obstacle) return this.tell(obstacle);
    if (ordinary_register_status_id !== 1) return;
    await this.overlay.dismiss();
    await this.moves.open(CRYPTO_TERMS, { banexcoin_status_id });
  });

  private async tell({ canGrow, ...texts }: Obstacle): Promise<void> {
    const notice = await this.modals.present({
      component: ModalCriptoComponent,
      componentProps: texts,
      cssClass: 'tavlo-aler-modal',
      backdropDismiss: false,
    });
    const { data } = await notice.onWillDismiss<true | 'openChangeAccount' | undefined>();
    if (!data) return;
    await this.overlay.dismiss();
    if (canGrow && data === 'openChangeAccount') await this.goToChangeAccount();
  }

  private async goToChangeAccount(): Promise<void> {
    if (this.preconditions().ordinary_register_status_id === 0) await this.moves.open(CHANGE_ACCOUNT);
    else await this.busy.run(() => this.ordinary.openOrdinaryRegistration());
  }
}
