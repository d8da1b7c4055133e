import { Component, computed, input } from '@angular/core';
import { type Holder, initials, shownName } from './holder';

/** Who gets the money; what stands in it follows the name: `<app-recipient [of]="key()">{{ key().alias }}</app-recipient>` */
@Component({
  selector: 'app-recipient',
  template: `
    <span
      class="grid size-11 flex-none place-items-center rounded-full bg-brand-soft text-label text-brand"
      aria-hidden="true"
      >{{ letters() }}</span
    >
    <span class="min-w-0 flex-1">
      @if (label()) {
        <span class="block text-caption text-ink-faint">{{ label() }}</span>
      }
      <b class="block text-label">{{ name() }}</b>
      <span class="block text-note text-ink-soft"><ng-content /></span>
    </span>
  `,
  host: { class: 'row' },
})
export class RecipientComponent {
  readonly of = input.required<Holder>();
  readonly label = input('');

  protected readonly name = computed(() => shownName(this.of()));
  protected readonly letters = computed(() => initials(this.of().name));
}
