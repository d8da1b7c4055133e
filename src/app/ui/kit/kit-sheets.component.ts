import { Component, inject } from '@angular/core';
import type { ModalOptions } from '@ionic/angular';
import { arriveFrom } from '@core/device/arrive-from';
import { ModalProvider } from '@core/device/modal.provider';
import { PopoverProvider } from '@core/device/popover.provider';
import { AddressConfirmModalComponent } from '../address-confirm/address-confirm.modal';
import { BiometricModalComponent } from '../biometrics/biometric.modal';
import { SheetComponent } from '../page/sheet.component';
import { TooltipComponent } from '../tooltip/tooltip.component';
import { KitSectionComponent } from './kit-section.component';

@Component({
  selector: 'app-kit-example',
  imports: [SheetComponent],
  template: `
    <app-sheet>
      <h2 class="text-title">¿Qué deseas hacer?</h2>
      <div class="mt-4 space-y-3">
        <button class="btn btn-main">Seguir en el marketplace</button>
        <button class="btn btn-soft">Volver a la comunidad</button>
      </div>
    </app-sheet>
  `,
})
class KitExampleComponent {}

const MODALS: Record<string, ModalOptions> = {
  Hoja: { component: KitExampleComponent, cssClass: 'sheet', ...arriveFrom('bottom') },
  'Confirmar dirección': {
    component: AddressConfirmModalComponent,
    cssClass: 'address-confirm-modal',
    componentProps: {
      address: {
        state_name: 'Cundinamarca',
        city_name: 'Bogotá',
        address: 'Carrera 7 # 45-10',
        user_complement: 'Apto 302',
        address_name: 'Casa',
      },
    },
  },
  'Activar biometría': { component: BiometricModalComponent },
};

@Component({
  selector: 'app-kit-sheets',
  imports: [KitSectionComponent],
  host: { class: 'contents' },
  template: `
    <app-kit-section title="Hojas y ventanas">
      <div class="divide-y divide-line card px-5">
        @for (name of names; track name) {
          <button class="row w-full text-label" (click)="open(name)">{{ name }}</button>
        }
        <button class="row w-full text-label" (click)="explain($event)">Ayuda</button>
      </div>
    </app-kit-section>
  `,
})
export class KitSheetsComponent {
  private readonly modals = inject(ModalProvider);
  private readonly popovers = inject(PopoverProvider);

  protected readonly names = Object.keys(MODALS);

  protected open = async (name: string) => (await this.modals.createModal(MODALS[name])).present();

  protected async explain(event: Event): Promise<void> {
    const componentProps = {
      text: 'El PIN no puede tener tres dígitos consecutivos en orden (ej. 123, 456).',
    };
    await (await this.popovers.create({ component: TooltipComponent, componentProps, event })).present();
  }
}
