import { Component, inject, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { SystemBrowser } from '@core/native/in-app-browser';
import { Busy } from '@core/overlays/busy';
import { environment } from '@environment';
import { IonContent } from '@ionic/angular/ion-content';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

export type ConsentResult = { acepted: false } | { acepted: true; url: string };

/** Asks whether the crypto partner may know the customer's data; without that its page does not open. */
@Component({
  selector: 'app-banexcoin-onboarding',
  imports: [CheckboxComponent, FooterComponent, IonContent, TavloHeaderComponent],
  templateUrl: './banexcoin-onboarding.modal.html',
  hostDirectives: [OwnModalDirective],
  host: { class: 'ion-page' },
})
export class BanexcoinOnboardingComponent {
  private readonly overlay = inject(OwnModalDirective);
  private readonly bazar = inject(FacadeApi).bazarProvider;
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertModalController);

  protected readonly isAcept = signal(false);
  protected readonly nit = environment.cryptoPartner.nit;

  protected handleClose = () => this.close({ acepted: false });
  protected openPolitics = () => SystemBrowser.open(environment.cryptoPartner.policy);

  protected async handleContinue(): Promise<void> {
    try {
      const answer = await this.busy.run(() => this.bazar.aceptTerms());
      if (answer) await this.close({ acepted: true, url: answer.url });
    } catch (failure) {
      await this.close({ acepted: false });
      await this.alerts.fromError(failure);
    }
  }

  private close = (result: ConsentResult) => this.overlay.dismiss(result);
}
