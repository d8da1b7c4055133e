import { Component, computed, input } from '@angular/core';

/** Points that the backend sends in one text, with bars between: `<app-bar-list [text]="module.module_description" />` */
@Component({
  selector: 'app-bar-list',
  template: `
    <ul class="list-disc space-y-3 ps-5 text-ink-soft marker:text-brand">
      @for (point of points(); track $index) {
        <li>{{ point }}</li>
      }
    </ul>
  `,
  host: { class: 'block', '[class.hidden]': '!points().length' },
})
export class BarListComponent {
  readonly text = input.required<string | null | undefined>();
  protected readonly points = computed(() => (this.text() ?? '').split('|').filter(Boolean));
}
