/*
 * Sets the PIN of a physical card, either as the last step of its activation or as a later change.
 * Where the customer came from decides where back leads and whether a message about the activation
 * is shown at the end. A submit passes three gates in order: the form must not be invalid, the PIN
 * of the account must be given, and the service must accept the new PIN. After that the card home
 * opens as a new root, with the physical card marked as active.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { form, FormField } from '@angular/forms/signals';
import { type CardRecord, CardStatus } from '@core/backend/card/card.types';
import { FacadeApi } from '@core/backend/facade-api';
import { newPin } from '@core/forms/new-pin';
import { AlertService } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { ACTIVATE_CARD, CARD, type CARD_PIN, cardHome } from '@core/navigation/pages/card';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import hidden from '@phosphor-icons/core/regular/eye-slash.svg' with { loader: 'text' };
import shown from '@phosphor-icons/core/regular/eye.svg' with { loader: 'text' };
import { OnlyNumbersDirective } from '@ui/code-input/only-numbers.directive';
import { FieldFaultComponent } from '@ui/field/field-fault.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { PinKeyboard } from '@ui/pin-keyboard/pin-keyboard';

/** The PIN of a physical card, which is not that of the account. */
@Component({
  selector: 'app-pin-physic',
  imports: [
    ContentComponent,
    FieldFaultComponent,
    FooterComponent,
    FormField,
    IconComponent,
    OnlyNumbersDirective,
    TavloHeaderComponent,
    TavloInputComponent,
  ],
  templateUrl: './pin-physic.page.html',
})
export class PinPhysicPage implements Takes<typeof CARD_PIN> {
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly keyboard = inject(PinKeyboard);
  private readonly changes = inject(Changes);
  private readonly texts = inject(AlertService);
  private readonly moves = inject(Moves);

  readonly physicCard = input(undefined, { transform: json<CardRecord> });
  readonly digitalCard = input(undefined, { transform: json<CardRecord> });
  /**
   * ActivePhysicPage sends 'active-form', CardErrands sends 'visa'.
   */
  readonly from = input<'active-form' | 'visa'>();

  protected readonly icons = { hidden, shown };
  private readonly isFirst = computed(() => this.from() === 'active-form');
  /**
   * True for 'visa' only. Without an origin both this and isFirst are false, so the page does not
   * count as a change, but it still goes back to the card home and skips the activation message.
   */
  protected readonly isChange = computed(() => !!this.from() && !this.isFirst());

  /**
   * Each name is also a key of the form model below, and "as const" keeps the names as literal
   * types, so the two must be renamed together. Every field has its own isHidden signal, so one
   * can be shown while the other stays covered.
   */
  protected readonly fields = [
    {
      name: 'pin',
      id: 'PinPhysicalCardInputPin',
      label: 'PIN de seguridad',
      wrong: 'Evita 3 digitos consecutivos en orden (ej. 123, 234) o repetidos (ej. 111, 222).',
      isHidden: signal(true),
    },
    {
      name: 'pin_sec',
      id: 'PinPhysicalCardInputConfirmPin',
      label: 'Confirma tu PIN de seguridad',
      wrong: 'El PIN de seguridad no coincide.',
      isHidden: signal(true),
    },
  ] as const;
  /**
   * The rules come from newPin, which gets both paths because the second field is judged against
   * the first.
   */
  protected readonly form = form(signal({ pin: '', pin_sec: '' }), (path) => newPin(path.pin, path.pin_sec));
  /**
   * Two empty fields are equal too, hence the check for a filled pin: '' and '' give false, 4826
   * and 4826 give true.
   */
  protected readonly isRepeated = computed(() => {
    const { pin, pin_sec } = this.form().value();
    return !!pin && pin === pin_sec;
  });

  protected back = () => this.moves.back(this.isFirst() ? ACTIVATE_CARD : CARD);

  protected showRules(): void {
    void this.texts.present({
      cssClass: 'alert-visa--success',
      header: 'PIN DE SEGURIDAD',
      message: `<p>Ten presente que tu nuevo PIN no puede tener tres dígitos consecutivos en orden (ej. 123, 678) ni tres consecutivos repetidos (ej: 111, 888)</p>
        <p class="mt-3">También te recomendamos no usar combinaciones que concuerden con tu fecha de nacimiento, cédula o celular</p>`,
      buttons: [{ text: 'CONTINUAR', role: 'ok' }],
    });
  }

  /**
   * The order inside the condition matters: with an invalid form the right side is not evaluated,
   * so the customer is not asked for the account PIN in vain. A refused account PIN ends the
   * submit before anything is sent.
   */
  protected readonly onSubmit = oneAtATime(async () => {
    // What is wrong stands below the fields.
    if (this.form().invalid() || !(await this.keyboard.askAccountPin())) return;
    // The confirming field is the one that is sent, under the name pin.
    const { pin_sec: pin } = this.form().value();
    const made = await this.changes.make(() => this.visa.changeCardPin({ pin }), {
      where: 'PinPhysicPage.onSubmit',
      advice: 'Guarda el PIN de nuevo para estar seguro.',
    });
    // The first PIN ends with a message whose button leads home; a change goes home directly.
    if (made) await (this.isFirst() ? this.showActivation() : this.goVisa());
  });

  /**
   * A tap beside the alert does not close it, and its button starts the move to the card home, so
   * the customer reads that the card is active before leaving.
   */
  private showActivation = (): Promise<void> =>
    this.texts.present({
      cssClass: 'alert-money-visa--success',
      header: 'TARJETA VISA ACTIVADA',
      message:
        '<p>Ya puedes empezar a usar tu tarjeta visa en puntos físicos y ver tus movimientos en el app</p>',
      backdropDismiss: false,
      buttons: [{ text: 'CONTINUAR', cssClass: 'success', role: 'ok', handler: () => void this.goVisa() }],
    });

  private goVisa(): Promise<boolean> {
    // The record was handed over by an earlier page and may still carry the status from before the
    // activation. The copy sets it to ACTIVE without touching the input; without a physical card
    // the value stays undefined.
    const physical = this.physicCard();
    return this.moves.toRoot(
      CARD,
      cardHome(
        {
          digital: this.digitalCard(),
          physical: physical && { ...physical, card_status_id: CardStatus.ACTIVE },
        },
        'physical',
      ),
    );
  }
}
