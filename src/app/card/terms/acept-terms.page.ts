import { Component, inject, input, signal } from '@angular/core';
import type { UserAddress } from '@core/backend/account/users.provider';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json, num } from '@core/navigation/page-params';
import type { CARD_TERMS } from '@core/navigation/pages/card';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import type { ViewDidLeave } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { FooterComponent } from '@ui/page/footer.component';
import { CardOrder } from './card-order';
import { CardTermsComponent } from './card-terms.component';

/** The last step to a new card: who accepts its terms pays for it. */
@Component({
  selector: 'app-acept-terms',
  imports: [CardTermsComponent, FooterComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="TARJETA VISA" (back)="moves.back()" />
    <app-card-terms [(isAccepted)]="isAccepted" />
    <app-footer>
      <button
        type="button"
        id="AccepttermsBtnAccept"
        class="btn btn-main"
        [disabled]="!isAccepted()"
        (click)="accept()"
      >
        ACEPTO
      </button>
    </app-footer>
  `,
})
export class AcceptTermsPage
  implements Pick<Takes<typeof CARD_TERMS>, 'addressDelivery' | 'amountCard'>, ViewDidLeave
{
  private readonly order = inject(CardOrder);
  protected readonly moves = inject(Moves);

  /** Where a physical card goes; without one the card is digital. */
  readonly addressDelivery = input(undefined, { transform: json<UserAddress> });
  readonly amountCard = input(undefined, { transform: num });

  protected readonly isAccepted = signal(false);

  protected readonly accept = oneAtATime(() => this.order.place(this.addressDelivery(), this.amountCard()));

  ionViewDidLeave(): void {
    this.isAccepted.set(false);
  }
}
