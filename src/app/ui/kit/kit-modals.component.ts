import { Component, inject, signal } from '@angular/core';
import { FacadeDevice } from '@core/device/facade-device';
import { PinKeyboard } from '../pin-keyboard/pin-keyboard';
import { KitSectionComponent } from './kit-section.component';

/** Opens what fills the screen: explainers, the loading overlay. */
@Component({
  selector: 'app-kit-modals',
  imports: [KitSectionComponent],
  host: { class: 'contents' },
  template: `
    <app-kit-section title="Permisos, avisos y espera">
      <div class="flex flex-wrap gap-2">
        @for (opener of openers; track opener.name) {
          <button type="button" class="btn w-auto btn-soft" (click)="run(opener)">{{ opener.name }}</button>
        }
      </div>
      <output class="mt-2 block text-note text-ink-soft">{{ result() }}</output>
    </app-kit-section>
  `,
})
export class KitModalsComponent {
  private readonly device = inject(FacadeDevice);
  private readonly keyboard = inject(PinKeyboard);

  protected readonly result = signal('');
  protected readonly openers: { name: string; open: () => Promise<unknown> }[] = [
    { name: 'Ubicación', open: () => this.device.permissionModal.requestLocationPermission() },
    { name: 'Cámara', open: () => this.device.permissionModal.requestCameraPermission() },
    { name: 'Contactos', open: () => this.device.permissionModal.requestContactPermission() },
    { name: 'Fotos', open: () => this.device.permissionModal.requestExternalStoragePermission() },
    {
      name: 'Aviso breve',
      open: async () => {
        const message = 'El favorito Banco del Valle ha sido eliminado!!';
        await (
          await this.device.toastProvider.create({ message, color: 'secondary', duration: 1500 })
        ).present();
      },
    },
    {
      name: 'PIN de la cuenta',
      open: async () => {
        const info = 'Ingresa tu PIN para confirmar el <b>pago</b> de tu tarjeta débito digital';
        const answer = await this.keyboard.askAccountPin({ info, price: '12.500', color: 'red' });
        return answer?.pin ?? 'sin PIN';
      },
    },
    {
      name: 'Espera',
      open: () => this.device.loadingProvider.during(() => new Promise((end) => setTimeout(end, 3000))),
    },
  ];

  protected async run({ name, open }: (typeof this.openers)[number]): Promise<void> {
    this.result.set(`${name}: ${await open()}`);
  }
}
