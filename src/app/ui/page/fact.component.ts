import { Component, input } from '@angular/core';

/** Something known that is only shown: `<dl class="card px-5"><div fact="Género">Femenino</div></dl>` */
@Component({
  selector: 'div[fact]',
  template: `
    <dt class="text-caption text-ink-faint">{{ fact() }}</dt>
    <dd class="mt-0.5 flex min-h-6 flex-wrap items-center gap-x-1.5 text-label"><ng-content /></dd>
  `,
  host: { class: 'min-w-0' },
})
export class FactComponent {
  readonly fact = input.required<string>();
}
