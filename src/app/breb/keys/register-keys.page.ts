import { Component, inject } from '@angular/core';
import { BreBService } from '../backend/bre-b.service';
import { type BreBKey, KeyStatus } from '../backend/bre-b.types';
import { KeyChanges } from './changes/key-changes';
import { injectKeys } from './inject-keys';
import { KeyPageComponent } from './key-page.component';
import { KeyRegistrationComponent } from './key-registration.component';

/** The customer's own data that can become keys. */
@Component({
  selector: 'app-register-keys',
  imports: [KeyPageComponent, KeyRegistrationComponent],
  template: `
    <app-key-page
      heading="Elige una llave que deseas asociar a tu cuenta"
      message="Las llaves están asociadas a tus datos. Puedes cambiarlos desde los ajustes de tu cuenta"
      listTitle="Registra tus llaves en Bre-B"
      [keys]="keys"
    >
      @for (key of keys.listed(); track key.alias_type_id) {
        <app-key-registration [key]="key" (take)="register(key)">Registrar</app-key-registration>
      }
    </app-key-page>
  `,
})
export class RegisterKeysComponent {
  private readonly service = inject(BreBService);
  private readonly changes = inject(KeyChanges);

  protected readonly keys = injectKeys(KeyStatus.UNASSIGNED, KeyStatus.ASSIGNED);

  protected register = (key: BreBKey) =>
    this.changes.make({
      key,
      status: KeyStatus.ACTIVE,
      send: () => this.service.register(key),
      title: '¡Listo! Esta es tu llave',
      message:
        'Tu nueva llave ya está activa y lista para recibir dinero al instante. Compártela con quien quieras para que te envíen plata fácil y rápido.',
      operation: 'registro',
    });
}
