import { Component, input } from '@angular/core';

@Component({
  selector: 'app-credit-title-subtitle',
  template: `
    <h2 class="text-title">{{ title() }}</h2>
    <p class="text-caption text-ink-faint">{{ subtitle() }}</p>
  `,
  host: { class: 'block', '[attr.title]': 'null' },
})
export class CreditTitleSubtitleComponent {
  readonly title = input<string | null>(null);
  readonly subtitle = input<string | null>(null);
}
