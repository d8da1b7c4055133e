import { Component, computed, input } from '@angular/core';
import phone from '@phosphor-icons/core/duotone/device-mobile-duotone.svg' with { loader: 'text' };
import envelope from '@phosphor-icons/core/duotone/envelope-simple-duotone.svg' with { loader: 'text' };
import document from '@phosphor-icons/core/duotone/identification-card-duotone.svg' with { loader: 'text' };
import key from '@phosphor-icons/core/duotone/key-duotone.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import type { BreBKey } from '../backend/bre-b.types';

/** By the kind of the key. */
const ICONS: Record<number, string | undefined> = { 1: phone, 2: envelope, 3: document };

/** A key in a row: its kind, and what others type. What stands in it follows the kind. */
@Component({
  selector: 'app-key-face',
  imports: [IconComponent],
  template: `
    <span class="plate group-disabled:bg-sunken group-disabled:text-ink-off"
      ><app-icon [svg]="icon()"
    /></span>
    <span class="min-w-0 flex-1 group-disabled:text-ink-faint">
      <b class="block text-label [font-variant-numeric:tabular-nums]">{{ key().alias }}</b>
      <span class="flex flex-wrap items-center gap-x-2 text-note text-ink-faint">
        {{ key().alias_type }}<ng-content />
      </span>
    </span>
  `,
  host: { class: 'flex min-w-0 flex-1 basis-40 items-center gap-3.5' },
})
export class KeyFaceComponent {
  readonly key = input.required<BreBKey>();
  protected readonly icon = computed(() => ICONS[this.key().alias_type_id] ?? key);
}
