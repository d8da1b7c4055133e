import { Component, input } from '@angular/core';

@Component({
  selector: 'app-kit-section',
  host: { class: 'mb-8 block break-inside-avoid', '[attr.title]': 'null' },
  template: `
    <h2 class="mb-3 text-label text-ink-faint">{{ title() }}</h2>
    <ng-content />
  `,
})
export class KitSectionComponent {
  readonly title = input.required<string>();
}
