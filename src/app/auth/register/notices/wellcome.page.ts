import { TitleCasePipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { FacadeDevice } from '@core/device/facade-device';
import { Moves } from '@core/navigation/moves';
import { HOME } from '@core/navigation/pages/roots';
import type { ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloButtonComponent } from '@ui/button/button.component';
import { FooterComponent } from '@ui/page/footer.component';
import { selectFullName } from '../store/register.selectors';
import { resetUser } from '../store/register.state';
import { RegisterStore } from '../store/register.store';

/** The account stands. */
@Component({
  selector: 'app-wellcome',
  imports: [FooterComponent, IonContent, TavloButtonComponent, TitleCasePipe],
  template: `
    <ion-content>
      <div class="flex min-h-full flex-col items-center justify-center px-screen py-8 text-center">
        <h1 id="WelcomeH1Title" class="text-h1 text-balance">
          Bienvenido,<br /><span class="text-brand">{{ fullName() | titlecase }}</span>
        </h1>
        <p id="WelcomePDescription" class="mt-2 text-balance text-ink-soft">
          ¡Tu marranito ya está listo para que empieces a ahorrar!
        </p>
        <img
          id="WelcomeImgPiggy"
          src="assets/images/register/marrano_regalo.svg"
          alt=""
          class="mt-8 max-h-80 min-h-24 w-full grow basis-0 animate-pop object-contain"
        />
      </div>
    </ion-content>
    <app-footer>
      <tavlo-button id="WelcomeBtnBegin" class="w-full" (tap)="next()">EMPEZAR</tavlo-button>
    </app-footer>
  `,
})
export class WellcomePage implements ViewWillEnter {
  private readonly device = inject(FacadeDevice);
  private readonly register = inject(RegisterStore);
  private readonly moves = inject(Moves);

  protected readonly fullName = this.register.select(selectFullName);

  ionViewWillEnter(): void {
    void this.device.analytics.trackScreen('RegistroExitoso');
  }

  protected async next(): Promise<void> {
    await this.moves.toRoot(HOME, { validateEmail: false }, 'back');
    this.register.dispatch(resetUser());
    void this.device.tapticEngine.success();
  }
}
