import { Component, inject, signal } from '@angular/core';
import { Contract } from '@core/browser/contract';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloButtonComponent } from '@ui/button/button.component';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { BIOMETRICS, WELCOME } from '../pages';
import { RegisterHeaderComponent } from '../register-header.component';
import { SignUp } from './sign-up';

/** The contract; who accepts it becomes a customer. */
@Component({
  selector: 'app-acept-terms',
  imports: [
    ContentComponent,
    FooterComponent,
    RegisterHeaderComponent,
    TavloButtonComponent,
    CheckboxComponent,
  ],
  templateUrl: './accept-terms.page.html',
})
export class RegisterAcceptTermsPage implements ViewWillEnter {
  private readonly contract = inject(Contract);
  private readonly device = inject(FacadeDevice);
  private readonly signUp = inject(SignUp);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  protected readonly isAcept = signal(false);

  ionViewWillEnter(): void {
    void this.device.analytics.trackScreen('RegistroAutorizacion');
  }

  protected openContract = () => this.contract.open().catch(() => undefined);

  protected finish = () =>
    this.busy.run(async () => {
      try {
        await this.signUp.openAccount();
      } catch (failure) {
        captureException('RegisterAcceptTermsPage.finish', failure);
        this.signUp.report(false);
        return void (await this.alerts.fromError(failure));
      }
      await this.goOn();
    });

  /** The account stands: no way leads back to here. */
  private async goOn(): Promise<void> {
    const type = await this.device.biometricController.isAvailable().catch(() => undefined);
    await (type ? this.moves.toRoot(BIOMETRICS, { type }) : this.moves.toRoot(WELCOME));
  }
}
