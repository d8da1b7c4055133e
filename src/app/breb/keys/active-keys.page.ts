import { Component, inject } from '@angular/core';
import { Sharing } from '@core/device/sharing';
import share from '@phosphor-icons/core/regular/share-network.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { KeyStatus } from '../backend/bre-b.types';
import { EmptyKeysComponent } from './empty-keys.component';
import { injectKeys } from './inject-keys';
import { KeyPageComponent } from './key-page.component';
import { RegisteredKeyComponent } from './registered-key.component';

/** Every key that is or was registered; active ones can be shared. */
@Component({
  selector: 'app-active-keys',
  imports: [EmptyKeysComponent, IconComponent, KeyPageComponent, RegisteredKeyComponent],
  template: `
    <app-key-page
      heading="Tus llaves registradas"
      message="Aquí puedes ver todas las llaves que tienes activas y vinculadas a tu cuenta."
      [keys]="keys"
    >
      @for (key of keys.listed(); track key.alias_type_id) {
        <app-registered-key
          [key]="key"
          [disabled]="key.key_status_id !== active"
          (tap)="sharing.shareText(key.alias ?? '')"
        >
          <app-icon class="text-brand group-disabled:text-ink-off" [svg]="share" />
        </app-registered-key>
      } @empty {
        <app-empty-keys />
      }
    </app-key-page>
  `,
})
export class ActiveKeysComponent {
  protected readonly sharing = inject(Sharing);

  protected readonly active = KeyStatus.ACTIVE;
  protected readonly share = share;
  protected readonly keys = injectKeys(
    KeyStatus.ACTIVE,
    KeyStatus.INACTIVE,
    KeyStatus.LOCK_BY_PARTICIPANT,
    KeyStatus.LOCK_BY_USER,
  );
}
