import { Component, inject, input, signal } from '@angular/core';
import type { CardRecord } from '@core/backend/card/card.types';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { ACTIVATE_CARD, type KIOSK_CARD_TERMS } from '@core/navigation/pages/card';
import type { ViewDidLeave } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { FooterComponent } from '@ui/page/footer.component';
import { CardTermsComponent } from './card-terms.component';

/** The terms of a card that was handed out at a kiosk: nothing is paid, its activation comes next. */
@Component({
  selector: 'app-acept-terms-quib',
  imports: [CardTermsComponent, FooterComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="TARJETA VISA" (back)="moves.back()" />
    <app-card-terms [(isAccepted)]="isAccepted" />
    <app-footer>
      <button type="button" class="btn btn-main" [disabled]="!isAccepted()" (click)="accept()">ACEPTO</button>
    </app-footer>
  `,
})
export class AceptTermsQuibPage implements Takes<typeof KIOSK_CARD_TERMS>, ViewDidLeave {
  protected readonly moves = inject(Moves);

  readonly physicCard = input(undefined, { transform: json<CardRecord> });
  readonly digitalCard = input(undefined, { transform: json<CardRecord> });

  protected readonly isAccepted = signal(false);

  protected accept = () =>
    this.moves.open(ACTIVATE_CARD, { physicCard: this.physicCard(), digitalCard: this.digitalCard() ?? '' });

  ionViewDidLeave(): void {
    this.isAccepted.set(false);
  }
}
