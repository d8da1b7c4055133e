import { Component, inject } from '@angular/core';
import { ModalProvider } from '@core/overlays/modal.provider';
import { SHEET } from '@core/overlays/sheet';
import dots from '@phosphor-icons/core/bold/dots-three-vertical-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { NoteComponent } from '@ui/page/note.component';
import { type BreBKey, KeyStatus } from '../../backend/bre-b.types';
import { EmptyKeysComponent } from '../empty-keys.component';
import { injectKeys } from '../inject-keys';
import { KeyPageComponent } from '../key-page.component';
import { RegisteredKeyComponent } from '../registered-key.component';
import { ChangeKeyModal } from './change-key.modal';

/** Active keys, whose place another kind can take. */
@Component({
  selector: 'app-change-keys',
  imports: [EmptyKeysComponent, IconComponent, KeyPageComponent, NoteComponent, RegisteredKeyComponent],
  template: `
    <app-key-page
      heading="Modifica tus llaves registradas"
      message="Revisa y actualiza las llaves que tienes activas y asociadas a tu cuenta."
      [keys]="keys"
    >
      @for (key of keys.listed(); track key.alias_type_id) {
        <app-registered-key [key]="key" (tap)="choose(key)">
          <app-icon class="text-brand" [svg]="dots" />
        </app-registered-key>
      } @empty {
        <app-empty-keys />
      }
      <app-note class="mt-6">
        Puedes cambiar o actualizar tu <b>correo</b> o tu <b>celular</b> desde los ajustes de tu cuenta.
      </app-note>
    </app-key-page>
  `,
})
export class ChangeKeysComponent {
  private readonly modals = inject(ModalProvider);

  protected readonly dots = dots;
  protected readonly keys = injectKeys(KeyStatus.ACTIVE);

  protected choose = (key: BreBKey) =>
    this.modals.present({ component: ChangeKeyModal, componentProps: { key }, ...SHEET });
}
