import { Component, computed, inject, type OnInit, signal } from '@angular/core';
import type { CardCostEntry } from '@core/backend/card/card.types';
import { FacadeApi } from '@core/backend/facade-api';
import { Moves } from '@core/navigation/moves';
import { CARD } from '@core/navigation/pages/card';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { CardCosts, withVat } from '../card-costs';
import { type CardFee, CardFeesComponent } from '../card-fees.component';
import { CARD_SLIDES } from './card-slides.component';
import { NeededSavingsComponent } from './needed-savings.component';

const IVA = 'IVA incluido';

/** Presents both cards, with what they cost, to who has none to use; it leads to their home. */
@Component({
  selector: 'app-modal-visa',
  hostDirectives: [OwnModalDirective],
  imports: [CARD_SLIDES, CardFeesComponent, NeededSavingsComponent],
  templateUrl: './modal-visa.component.html',
})
export class ModalVisaComponent implements OnInit {
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly costs = inject(CardCosts);
  private readonly loading = inject(LoadingProvider);
  private readonly moves = inject(Moves);
  private readonly overlay = inject(OwnModalDirective);

  protected readonly slide = signal(0);
  protected readonly known = signal<
    { digital: CardCostEntry; physical: CardCostEntry; kiosk: CardCostEntry; withdrawal: number } | undefined
  >(undefined);

  protected readonly digitalFees = computed((): CardFee[] => {
    const digital = this.known()?.digital;
    return [
      {
        label: 'Activación',
        cost: digital && withVat(digital, digital.activation_fee),
        id: 'ModalVisaSpanActivationCostDigitalCard',
      },
      {
        label: 'Cuota de manejo',
        cost: digital && withVat(digital, digital.handling_fee),
        id: 'ModalVisaSpanHandlingFeeDigitalCard',
      },
      {
        label: digital?.first ? 'Solicitud primera vez' : 'Solicitud',
        cost: digital?.delivery_fee,
        note: IVA,
        id: 'ModalVisaSpanFirstSolitudeCostsDigitalCard',
      },
    ];
  });
  protected readonly physicalFees = computed((): CardFee[] => {
    const { physical, kiosk, withdrawal } = this.known() ?? {};
    return [
      {
        label: 'Activación',
        cost: physical && withVat(physical, physical.activation_fee),
        id: 'ModalVisaSpanActivationCostPhysicalCard',
      },
      {
        label: 'Cuota de manejo',
        cost: physical && withVat(physical, physical.handling_fee),
        id: 'ModalVisaSpanHandlingFeePhysicalCard',
      },
      {
        label: 'Retirar en alcancía',
        cost: kiosk?.delivery_fee,
        note: IVA,
        id: 'ModalVisaSpanWithdrawInPiggyCosts',
      },
      {
        label: physical?.first ? 'Envío primera vez' : 'Envío',
        cost: physical?.delivery_fee,
        note: IVA,
        id: 'ModalVisaSpanFirstTimeShippingCosts',
      },
      {
        label: 'Retiro en cajero ATM',
        cost: withdrawal,
        note: IVA,
        id: 'ModalVisaSpanNewSolitudesCostPhysicalCard',
      },
    ];
  });

  ngOnInit(): void {
    // Without the costs the cards are presented all the same.
    void this.loading.during(() => this.load()).catch(() => undefined);
  }

  private async load(): Promise<void> {
    const [[digital, physical, kiosk], withdrawal] = await Promise.all([
      this.costs.of('VIRTUAL', 'PHYSICAL', 'PHYSICAL_QUIB'),
      this.visa.getWithdrawalCost(),
    ]);
    this.known.set({ digital, physical, kiosk, withdrawal });
  }

  protected async continue(): Promise<void> {
    await Promise.all([this.moves.open(CARD, { tab: 'digital' }), this.overlay.dismiss()]);
  }
}
