import { Component, input, model } from '@angular/core';
import x from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

/** The search field above a list: `<tavlo-search id="…" [(value)]="search" />`. */
@Component({
  selector: 'tavlo-search',
  imports: [IconComponent],
  template: `
    <label
      class="flex min-h-11 items-center gap-2 rounded-full bg-sunken px-4 ring-brand focus-within:ring-2"
    >
      <img src="assets/icon/tavlo-ui/Search.svg" alt="" class="size-5" />
      <input
        #field
        [id]="id()"
        inputmode="search"
        placeholder="Buscar"
        aria-label="Buscar"
        class="min-w-0 flex-1 bg-transparent outline-none"
        [value]="value()"
        (input)="value.set(field.value)"
      />
      @if (value()) {
        <button
          type="button"
          aria-label="Borrar la búsqueda"
          class="hit grid"
          (click)="value.set(''); field.focus()"
        >
          <app-icon [svg]="x" class="size-5 text-ink-soft" />
        </button>
      }
    </label>
  `,
  host: { class: 'block', '[attr.id]': 'null' },
})
export class TavloSearchComponent {
  readonly id = input('');
  readonly value = model('');
  protected readonly x = x;
}
