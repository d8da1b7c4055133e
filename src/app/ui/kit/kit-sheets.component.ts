import { Component, inject } from '@angular/core';
import { ModalProvider } from '@core/overlays/modal.provider';
import { PopoverProvider } from '@core/overlays/popover.provider';
import { SHEET } from '@core/overlays/sheet';
import type { ModalOptions } from '@ionic/angular';
import { AddressConfirmModalComponent } from '../address-confirm/address-confirm.modal';
import { TavloHeaderV2Component } from '../header/header-v2.component';
import { MoneyComponent } from '../money/money.component';
import { ContentComponent } from '../page/content.component';
import { FooterComponent } from '../page/footer.component';
import { PictureCardComponent } from '../page/picture-card.component';
import { SheetComponent } from '../page/sheet.component';
import { StatusPageComponent } from '../page/status-page.component';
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

@Component({
  selector: 'app-kit-money-step',
  imports: [ContentComponent, FooterComponent, MoneyComponent, TavloHeaderV2Component],
  template: `
    <tavlo-header-v2 title="ENVIAR" headerType="enviar" />
    <app-content>
      <h2 class="text-center caps text-ink-soft">RESUMEN DE COSTOS DE LA TRANSACCIÓN</h2>
      <div class="mt-5 text-center">
        <p class="text-ink-soft">Monto a enviar</p>
        <p class="mt-1 text-display" [appMoney]="150000"></p>
        <p class="mt-1 text-label">a Laura Gómez</p>
      </div>
      <div class="mt-8 card p-5">
        <h3 class="text-title">Costos de transacción</h3>
        <p class="text-note text-ink-soft">Serán descontados de tu saldo disponible</p>
      </div>
    </app-content>
    <app-footer>
      <p class="text-center text-caption text-balance text-ink-faint">
        Al continuar se entiende que aceptas estos costos de transacción.
      </p>
      <button class="btn btn-main">CONTINUAR</button>
    </app-footer>
  `,
})
class KitMoneyStepComponent {}

const MODALS: Record<string, ModalOptions> = {
  Hoja: { component: KitExampleComponent, ...SHEET },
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
  'Unas palabras con su dibujo': {
    component: PictureCardComponent,
    cssClass: 'tavlo-aler-modal',
    componentProps: { picture: 'assets/images/credit/send-report.svg', heading: 'Reporte enviado' },
  },
  'Paso de dinero': { component: KitMoneyStepComponent },
  'Estado de una solicitud': {
    component: StatusPageComponent,
    componentProps: {
      title: 'CAMBIO DE CUENTA',
      picture: 'assets/images/quib-process.png',
      heading: '¡Ya falta poco!',
    },
  },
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

  protected open = (name: string) => this.modals.present(MODALS[name]);

  protected async explain(event: Event): Promise<void> {
    const componentProps = {
      text: 'El PIN no puede tener tres dígitos consecutivos en orden (ej. 123, 456).',
    };
    await this.popovers.present({ component: TooltipComponent, componentProps, event });
  }
}
