import { Component, computed, inject, input } from '@angular/core';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { SHEET } from '@core/overlays/sheet';
import trash from '@phosphor-icons/core/regular/trash.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { BreBService } from '../../backend/bre-b.service';
import { type BreBKey, KeyStatus } from '../../backend/bre-b.types';
import { KeyChanges } from '../changes/key-changes';
import { EmptyKeysComponent } from '../empty-keys.component';
import { injectKeys } from '../inject-keys';
import { KeyPageComponent } from '../key-page.component';
import { RegisteredKeyComponent } from '../registered-key.component';
import { ConfirmSuspensionModal } from './confirm-suspension.modal';
import { SUSPENSIONS } from './suspensions';

/** Active keys, of which one tap cancels or blocks one. */
@Component({
  selector: 'app-suspend-keys',
  imports: [EmptyKeysComponent, IconComponent, KeyPageComponent, RegisteredKeyComponent],
  template: `
    <app-key-page [heading]="words().heading" [message]="words().message" [keys]="keys">
      @for (key of keys.listed(); track key.alias_type_id) {
        <app-registered-key [key]="key" (tap)="suspend(key)">
          @if (suspension() === 'cancel') {
            <app-icon class="text-danger" [svg]="trash" />
          } @else {
            <span class="rounded-full bg-danger-soft px-3 py-1.5 text-note font-semibold text-danger"
              >Bloquear</span
            >
          }
        </app-registered-key>
      } @empty {
        <app-empty-keys />
      }
    </app-key-page>
  `,
})
export class SuspendKeysComponent {
  private readonly service = inject(BreBService);
  private readonly changes = inject(KeyChanges);
  private readonly modals = inject(ModalProvider);

  /** Said by the route. */
  readonly suspension = input.required<keyof typeof SUSPENSIONS>();

  protected readonly words = computed(() => SUSPENSIONS[this.suspension()]);
  protected readonly trash = trash;
  protected readonly keys = injectKeys(KeyStatus.ACTIVE);

  protected suspend = oneAtATime(async (key: BreBKey) => {
    const { question, send, done } = this.words();
    const sheet = await this.modals.present({
      component: ConfirmSuspensionModal,
      componentProps: question,
      ...SHEET,
    });
    const { data } = await sheet.onWillDismiss<'confirmed'>();
    if (data !== 'confirmed') return;
    await this.changes.make({ key, send: () => send(this.service)(key), ...done, isDated: true });
  });
}
