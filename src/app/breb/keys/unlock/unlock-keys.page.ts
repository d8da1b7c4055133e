import { Component, inject } from '@angular/core';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { SHEET } from '@core/overlays/sheet';
import dots from '@phosphor-icons/core/bold/dots-three-vertical-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { BreBService } from '../../backend/bre-b.service';
import { type BreBKey, KeyStatus } from '../../backend/bre-b.types';
import { KeyChanges } from '../changes/key-changes';
import { injectKeys } from '../inject-keys';
import { KeyPageComponent } from '../key-page.component';
import { RegisteredKeyComponent } from '../registered-key.component';
import { type UnlockAction, UnlockActionsModal } from './unlock-actions.modal';

const ENDS = {
  reactivate: {
    status: KeyStatus.ACTIVE,
    title: 'Tu llave ha sido reactivada',
    message:
      'La llave que seleccionaste vuelve a estar activa y ya puede recibir transferencias de forma segura.',
    operation: 'desbloqueo',
  },
  extend: {
    status: KeyStatus.LOCK_BY_USER,
    title: 'Tu llave ha sido prorrogada',
    message:
      'El bloqueo de tu llave ha sido extendido por 30 días hábiles adicionales. Si no realizas ninguna acción al finalizar este periodo, la llave será cancelada automáticamente.',
    operation: 'prórroga',
  },
};

/** Blocked keys; those that the customer has blocked can come back, or stay blocked for longer. */
@Component({
  selector: 'app-unlock-keys',
  imports: [EmptyStateComponent, IconComponent, KeyPageComponent, RegisteredKeyComponent],
  template: `
    <app-key-page
      heading="Reactiva tus llaves"
      message="Consulta las llaves que tienes bloqueadas y vuelve a activarlas para recibir transferencias."
      [keys]="keys"
    >
      @for (key of keys.listed(); track key.alias_type_id) {
        <app-registered-key [key]="key" [disabled]="key.key_status_id !== own" (tap)="choose(key)">
          <app-icon class="text-brand group-disabled:text-ink-off" [svg]="dots" />
        </app-registered-key>
      } @empty {
        <app-empty-state
          picture="assets/images/bre-b/key.svg"
          heading="Llaves bloqueadas"
          text="Actualmente no tienes llaves bloqueadas."
        />
      }
    </app-key-page>
  `,
})
export class UnlockKeysComponent {
  private readonly service = inject(BreBService);
  private readonly changes = inject(KeyChanges);
  private readonly modals = inject(ModalProvider);

  protected readonly own = KeyStatus.LOCK_BY_USER;
  protected readonly dots = dots;
  protected readonly keys = injectKeys(KeyStatus.LOCK_BY_USER, KeyStatus.LOCK_BY_PARTICIPANT);

  protected choose = oneAtATime(async (key: BreBKey) => {
    const sheet = await this.modals.present({
      component: UnlockActionsModal,
      componentProps: { since: key.last_updated },
      ...SHEET,
    });
    const { data: action } = await sheet.onWillDismiss<UnlockAction>();
    if (action !== 'reactivate' && action !== 'extend') return;
    const { unblock, extend } = this.service;
    const send = () => (action === 'extend' ? extend(key) : unblock(key));
    await this.changes.make({ key, send, ...ENDS[action] });
  });
}
