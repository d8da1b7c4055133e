/*
 * Draws a row of buttons for the card of the chosen tab and reports which errand was tapped. It
 * does nothing with the errand itself: the parent gets it through the output and decides what
 * follows.
 */
import { Component, computed, input, output } from '@angular/core';
import type { CardTab } from '@core/navigation/pages/card';
import type { CardErrand } from './card-errands';

interface CardButton {
  id: string;
  label: string;
  icon: string;
  errand: CardErrand;
}

/**
 * Adds the shared parts of id and path: 'BlockDigitalCard' with 'bloquear' becomes
 * VisaDivBlockDigitalCard and assets/images/visa/bloquear.png.
 */
const button = (errand: CardErrand, id: string, label: string, icon: string): CardButton => ({
  errand,
  id: `VisaDiv${id}`,
  label,
  icon: `assets/images/visa/${icon}.png`,
});

/**
 * The template tracks the buttons by id, so ids must differ within a tab. Only the physical card
 * offers 'pin', and 'activate' has no button here, though CardErrand allows it.
 */
const BUTTONS: Record<CardTab, CardButton[]> = {
  digital: [
    button('cancel', 'CancelDigitalCard', 'Cancelar', 'cancelar'),
    button('lock', 'BlockDigitalCard', 'Bloquear', 'bloquear'),
    button('limits', 'ConfigureTop', 'Configurar topes', 'topes'),
  ],
  physical: [
    button('cancel', 'CancelPhysicalCard', 'Cancelar', 'cancelar'),
    button('lock', 'BlockPhysicalCard', 'Bloquear', 'bloquear'),
    button('limits', 'ConfigureTopPhysical', 'Configurar topes', 'topes'),
    button('pin', 'ChangePinPhysical', 'Cambiar pin', 'Cambiar Pin'),
  ],
};

/** What can be done with an active card. */
@Component({
  selector: 'app-card-buttons',
  template: `
    @for (button of buttons(); track button.id) {
      <button
        type="button"
        class="flex min-w-0 flex-1 flex-col items-center gap-2"
        [id]="button.id"
        (click)="chosen.emit(button.errand)"
      >
        <span class="plate"><img alt="" class="size-6" [src]="button.icon" /></span>
        {{ button.label }}
      </button>
    }
  `,
  host: { class: 'flex justify-center gap-1 text-center text-caption font-semibold wrap-normal' },
})
export class CardButtonsComponent {
  readonly tab = input.required<CardTab>();
  readonly chosen = output<CardErrand>();

  protected readonly buttons = computed(() => BUTTONS[this.tab()]);
}
