import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { NEW_BANK_ACCOUNT } from '@core/navigation/pages/bank';
import { IonContent } from '@ionic/angular/ion-content';
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';

/** For who has no account registered yet to which to send money. */
@Component({
  selector: 'app-page-ach-primera-vez',
  imports: [HeaderTransparentComponent, IonContent, TavloHeaderComponent],
  template: `
    <tavlo-header tavlo-header title="TRANSFERENCIAS A OTRAS ENTIDADES" (back)="moves.back()" />
    <ion-content [scrollY]="false">
      <div class="flex h-full flex-col px-screen pt-6">
        <p id="ACHOnboardingPMessage" class="text-h1 text-balance">
          Ahora es más fácil enviarle dinero a tus amigos y familiares.
        </p>
        <img
          src="assets/images/ach/primera-vez.svg"
          alt=""
          class="mx-auto my-auto min-h-0 animate-pop object-contain"
        />
      </div>
    </ion-content>
    <footer class="px-screen pt-3 pb-foot">
      <button id="ACHOnboardingBtnRegisterAccount" class="btn w-full btn-spark" (click)="register()">
        INSCRIBIR CUENTA
      </button>
    </footer>
  `,
  host: { class: 'night bg-brand' },
})
export class AchPrimeraVezPage {
  protected readonly moves = inject(Moves);
  protected register = () => this.moves.open(NEW_BANK_ACCOUNT, { backToList: false });
}
