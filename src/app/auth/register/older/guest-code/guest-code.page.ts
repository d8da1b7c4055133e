import { Component, inject, signal } from '@angular/core';
import { backendError, SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { IdleProvider } from '@core/session/idle.provider';
import { TavloButtonComponent } from '@ui/button/button.component';
import { OnlyNumbersLettersDirective } from '@ui/code-input/only-numbers-letters.directive';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WELCOME } from '../../pages';
import { SignUpEvents } from '../../sign-up-events';

/** A promotional code for who has just signed up. */
@Component({
  selector: 'app-guest-code',
  imports: [
    ContentComponent,
    FooterComponent,
    OnlyNumbersLettersDirective,
    TavloButtonComponent,
    TavloHeaderComponent,
    TavloInputComponent,
  ],
  template: `
    <tavlo-header title="CÓDIGO PROMOCIONAL" (back)="moves.back()" />
    <app-content>
      <h1 class="text-h1">¿Tienes código de invitado o promocional?</h1>
      <tavlo-input class="mt-4" label="Código" maxlength="30" onlyNumbersLetters [(value)]="code" />
      <p class="mt-3 text-ink-soft">Ingresa el código y recibe beneficios para tu ahorro.</p>
    </app-content>
    <app-footer>
      <tavlo-button id="GuestCodeBtnContinue" class="w-full" [disabled]="code().length < 5" (tap)="claim()">
        CONTINUAR
      </tavlo-button>
      <tavlo-button id="GuestCodeBtnNoCode" clase="tertiary" (tap)="goToWellcomePage()">
        NO TENGO CÓDIGO
      </tavlo-button>
    </app-footer>
  `,
})
export class GuestCodePage {
  private readonly referrals = inject(FacadeApi).referralsServicio;
  private readonly events = inject(SignUpEvents);
  private readonly alerts = inject(AlertModalController);
  protected readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly idle = inject(IdleProvider);

  protected readonly code = signal('');

  protected claim = () =>
    this.busy.run(async () => {
      const code = this.code();
      try {
        const answer = await this.referrals.createReward({ code });
        this.events.log('Insert Promotional Code', { Code: code });
        if (answer) await this.goToWellcomePage();
      } catch (failure) {
        if (failure instanceof SessionEnded || backendError(failure).code === 'UNAUTHORIZED')
          return void (await this.idle.expireSession());
        this.code.set('');
        await this.alerts.fromError(failure);
      }
    });

  protected goToWellcomePage = () => this.moves.toRoot(WELCOME);
}
