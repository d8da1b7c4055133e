/*
 * Activates a physical card with a six-character code and then leads on to choosing its PIN. The
 * typed code lives in one signal, whose length enables the button. On submit the code goes to the
 * card service through Changes, and only after a success are the event tracked and the PIN page
 * opened. The two card records that came with the navigation are handed on to that page.
 */
import { Component, inject, input, signal } from '@angular/core';
import type { CardRecord } from '@core/backend/card/card.types';
import { FacadeApi } from '@core/backend/facade-api';
import { Tracker } from '@core/device/tracker';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { type ACTIVATE_CARD, CARD_PIN } from '@core/navigation/pages/card';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { cardEvent } from '../card-event';

/** Takes the code on the back of a physical card; its PIN comes next. */
@Component({
  selector: 'app-active-physic',
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent, TavloInputComponent],
  template: `
    <tavlo-header title="TARJETA VISA" (back)="moves.back()" />
    <app-content>
      <img src="assets/images/visa/digits_active.png" alt="" class="mx-auto w-full max-w-75 short:max-w-48" />
      <p class="mt-6 text-center text-balance short:mt-3">
        Pon el código de 6 dígitos que está en el reverso de tu tarjeta Tavlo Visa física
      </p>
      <tavlo-input
        id="ActivateCardInputcode"
        label="Código de activación"
        maxlength="6"
        autocapitalize="characters"
        class="mt-6 [&_input]:text-center [&_input]:text-h2 [&_input]:tracking-widest [&_input]:uppercase"
        [(value)]="code"
      />
    </app-content>
    <app-footer>
      <button
        type="button"
        id="ActivateCardBtnContinue"
        class="btn btn-main"
        [disabled]="code().length !== 6"
        (click)="onSubmit()"
      >
        CONTINUAR
      </button>
    </app-footer>
  `,
})
export class ActivePhysicPage implements Takes<typeof ACTIVATE_CARD> {
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly changes = inject(Changes);
  private readonly tracker = inject(Tracker);
  protected readonly moves = inject(Moves);

  /**
   * Neither record is read on this page; both are only carried to the PIN page, which builds the
   * home of the card from them.
   */
  readonly physicCard = input(undefined, { transform: json<CardRecord> });
  readonly digitalCard = input(undefined, { transform: json<CardRecord> });

  protected readonly code = signal('');

  protected readonly onSubmit = oneAtATime(async () => {
    // The uppercase class of the field changes only how the letters look, while the signal keeps
    // them as typed. A typed ab12cd is shown as AB12CD and becomes that only here.
    const activation_code = this.code().toUpperCase();
    const made = await this.changes.make(() => this.visa.activePhysicCard({ activation_code }), {
      where: 'ActivePhysicPage.onSubmit',
      advice: 'Escribe el código de nuevo para continuar.',
    });
    // Without a success nothing is tracked and the page stays open, so the customer can enter the
    // code again.
    if (!made) return;
    this.tracker.track(cardEvent('Physical Visa Activated'));
    // The value 'active-form' tells PinPhysicPage that this is the first PIN: its way back then
    // leads here, and it ends with the message that the card is active. A missing digital card is
    // passed as an empty text.
    await this.moves.open(CARD_PIN, {
      physicCard: this.physicCard(),
      digitalCard: this.digitalCard() ?? '',
      from: 'active-form',
    });
  });
}
