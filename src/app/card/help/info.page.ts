/*
 * Explains the cards and lists their fees. The explanations are fixed texts that are there at
 * once, while the fees are fetched when the page opens and are published together in one signal.
 * If fetching fails, that signal stays undefined and the texts remain readable.
 */
import { Component, inject, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { Moves } from '@core/navigation/moves';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { CardCosts } from '@flows/card/card-costs';
import { type CardFee, CardFeesComponent } from '@flows/card/card-fees.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';

/**
 * Each string in texts is a separate piece of its section, so a longer explanation is split here
 * and not with markup.
 */
const SECTIONS = [
  {
    title: 'CANCELAR',
    texts: [
      'Al cancelar una tarjeta, queda desactivada para siempre y no sirve para ninguna operación.',
      'Puedes pedir una nueva cuando quieras: llega con otro número, otra fecha de vencimiento y otro código de seguridad, y tiene los costos de una tarjeta nueva.',
      'Te recomendamos cancelarla si la perdiste o te la robaron.',
    ],
  },
  {
    title: 'BLOQUEAR',
    texts: [
      'Una tarjeta bloqueada no sirve para ninguna operación hasta que la desbloquees. Un bloqueo no es una cancelación: si perdiste o te robaron tu tarjeta, cancélala en lugar de bloquearla.',
    ],
  },
  {
    title: 'CONFIGURAR TOPES',
    texts: [
      'Con los topes de tus dos tarjetas defines lo máximo que quieres gastar en una sola compra y en un día.',
    ],
  },
  {
    title: 'CAMBIAR PIN',
    texts: [
      'Cambia el PIN de tu tarjeta de vez en cuando, y no uses combinaciones que coincidan con tu fecha de nacimiento, tu documento de identidad o tu celular.',
    ],
  },
];

/** What both cards are for, what they cost, and what can be done with them. */
@Component({
  selector: 'app-info',
  imports: [CardFeesComponent, ContentComponent, TavloHeaderComponent],
  templateUrl: './info.page.html',
})
export class InfoPage implements OnInit {
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly costs = inject(CardCosts);
  private readonly loading = inject(LoadingProvider);
  protected readonly moves = inject(Moves);

  protected readonly sections = SECTIONS;
  /** Of each card, once they are known. */
  protected readonly fees = signal<Record<'digital' | 'physical', CardFee[]> | undefined>(undefined);

  /**
   * Starts the loading without waiting for it, as Angular does not wait for this hook either. The
   * catch also keeps a failed request from ending as an unhandled rejection.
   */
  ngOnInit(): void {
    // Without the costs the rest can be read all the same.
    void this.loading.during(() => this.load()).catch(() => undefined);
  }

  /**
   * Writes the signal only after both requests have succeeded, so the fees of the two cards appear
   * together or not at all. If the withdrawal cost fails, the other costs are not even asked for.
   */
  private async load(): Promise<void> {
    const withdrawal = await this.visa.getWithdrawalCost();
    // The results are taken by position, so the names on the left must keep the order of the kinds
    // on the right.
    const [digital, physical, kiosk] = await this.costs.of('VIRTUAL', 'PHYSICAL', 'PHYSICAL_QUIB');
    // A physical card can be collected or sent, so its list has two delivery fees: that of
    // PHYSICAL_QUIB for collecting and that of PHYSICAL for sending. Nothing else is used from the
    // kiosk costs.
    this.fees.set({
      digital: [
        { label: 'Activación (incluye IVA)', cost: digital.delivery_fee },
        { label: 'Cuota de manejo', cost: digital.handling_fee },
      ],
      physical: [
        { label: 'Activación', cost: physical.activation_fee },
        { label: 'Cuota de manejo', cost: physical.handling_fee },
        { label: 'Recogida en Quib (incluye IVA)', cost: kiosk.delivery_fee },
        { label: 'Envío (incluye IVA)', cost: physical.delivery_fee },
        { label: 'Retiros en cajeros ATM\n(incluye IVA)', cost: withdrawal },
      ],
    });
  }
}
