import { Component, computed, inject, input, viewChild } from '@angular/core';
import { failureText, isFailure } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { TapticEngine } from '@core/device/taptic-engine';
import { fullPhone } from '@core/format/phone';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { type CHANGE_NUMBER, VERIFY_NUMBER } from '@core/navigation/pages/account';
import { Busy } from '@core/overlays/busy';
import { AccountQueries } from '@core/query/account.queries';
import { injectQuery } from '@core/query/query';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NoteComponent } from '@ui/page/note.component';
import { UnderKeyboardDirective } from '@ui/page/under-keyboard.directive';
import { PhoneFieldComponent } from '@ui/phone-field/phone-field.component';

/** Takes the new phone number of the account, and has a code sent to it. */
@Component({
  selector: 'app-account-change-number',
  imports: [ContentComponent, FooterComponent, NoteComponent, PhoneFieldComponent, TavloHeaderComponent],
  hostDirectives: [UnderKeyboardDirective],
  template: `
    <tavlo-header title="NÚMERO DE CELULAR" (back)="moves.back()" />
    <app-content>
      <h2 class="text-h1">Cambio de número</h2>
      @if (current(); as number) {
        <p class="mt-2 text-ink-soft">
          Número actual <b class="money text-ink">{{ number }}</b>
        </p>
      }
      <p class="mt-2 text-ink-soft">
        Enviaremos un código de verificación al nuevo número para enlazar tu cuenta Tavlo.
      </p>
      <app-phone-field
        class="mt-6"
        countryId="ChangeNumberSlctCountry"
        phoneId="ChangeNumberInputPhone"
        [countryCode]="countryCode() ?? '45'"
        (countryCodeChange)="field().phone.set('')"
      />
      <app-note class="mt-6">
        Al cambiar tu número de celular deberás activar nuevamente la huella/faceID desde ajustes, opción
        seguridad.
      </app-note>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="sendVerification()">CONTINUAR</button>
    </app-footer>
  `,
})
export class AccountChangeNumberPage implements Pick<Takes<typeof CHANGE_NUMBER>, 'countryCode'> {
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly taptic = inject(TapticEngine);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  protected readonly moves = inject(Moves);

  readonly countryCode = input<string>();

  protected readonly field = viewChild.required(PhoneFieldComponent);
  private readonly user = injectQuery(inject(AccountQueries).userInfo);
  /** Not as it was handed over: the answer to a change may have been lost. */
  protected readonly current = computed(() => fullPhone(this.user().data?.phone_number ?? ''));

  /** The backend decides about the number. */
  protected sendVerification = () =>
    this.busy.run(async () => {
      const country = this.field().country();
      if (!country) return;
      const typed = this.field().entry()?.phone ?? this.field().phone();
      const phone = { country_code: country.idd_root, phone_number: typed.replace(/\D/g, '') };
      try {
        await this.moves.open(VERIFY_NUMBER, {
          phoneNumber: phone.phone_number,
          countryCode: phone.country_code,
          countryCodeId: country.list_id,
          verificationId: await this.settings.changePhoneNumber(phone),
        });
      } catch (failure) {
        void this.taptic.error();
        const title = 'Se ha presentado un inconveniente';
        const isTaken = isFailure(failure) && failure.status === 400;
        const message = `El número ##+${country.idd_root} ${typed}## ya está asociado a una cuenta Tavlo.`;
        const words = isTaken ? { title, message } : failureText(failure, title);
        await this.alerts.fromError(failure, words);
      }
    });
}
