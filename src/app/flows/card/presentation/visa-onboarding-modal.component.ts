import { Component, computed, inject, type OnInit, signal } from '@angular/core';
import type { CardCostEntry } from '@core/backend/card/card.types';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { CARD_TERMS, REQUEST_CARD } from '@core/navigation/pages/card';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { CardCosts } from '../card-costs';
import { type CardFee, CardFeesComponent } from '../card-fees.component';
import { CARD_SLIDES } from './card-slides.component';

/** Presents both cards to who came by a link and has none; it leads straight to the wanted one. */
@Component({
  selector: 'app-visa-onboarding-modal',
  hostDirectives: [OwnModalDirective],
  imports: [CARD_SLIDES, CardFeesComponent],
  templateUrl: './visa-onboarding-modal.component.html',
})
export class VisaOnboardingModalComponent implements OnInit {
  private readonly costs = inject(CardCosts);
  private readonly loading = inject(LoadingProvider);
  private readonly moves = inject(Moves);
  private readonly overlay = inject(OwnModalDirective);

  private readonly known = signal<{ digital?: CardCostEntry; physical?: CardCostEntry }>({});

  protected readonly digitalFees = computed((): CardFee[] => {
    const { digital } = this.known();
    return [
      { label: 'Activación:', cost: digital?.activation_fee },
      { label: 'Cuota de manejo:', cost: digital?.handling_fee },
      { label: 'Solicitud (incluye IVA):', cost: digital?.delivery_fee },
    ];
  });
  protected readonly physicalFees = computed((): CardFee[] => {
    const { physical } = this.known();
    return [
      { label: 'Activación:', cost: physical?.activation_fee },
      { label: 'Cuota de manejo:', cost: physical?.handling_fee },
      { label: 'Recogida en Quib:', cost: physical?.physical_takeoff_tavlo },
      { label: 'Envío (incluye IVA):', cost: physical?.delivery_fee },
    ];
  });

  ngOnInit(): void {
    // Without the costs the cards are presented all the same.
    void this.loading
      .during(() => this.load())
      .catch((failure) => captureException('VisaOnboardingModalComponent.getTaxCosts', failure));
  }

  private async load(): Promise<void> {
    const [digital, physical] = await this.costs.of('VIRTUAL', 'PHYSICAL');
    this.known.set({ digital, physical });
  }

  protected activateDigital = () =>
    Promise.all([this.moves.open(CARD_TERMS, { fromModal: true }), this.overlay.dismiss()]);
  protected requestPhysical = () => Promise.all([this.moves.open(REQUEST_CARD), this.overlay.dismiss()]);
}
