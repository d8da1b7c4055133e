import { Component, computed, input } from '@angular/core';

/** What a keypad has written of a code, digit by digit: `<app-code-boxes [code]="code()" [length]="5" />` */
@Component({
  selector: 'app-code-boxes',
  template: `
    <span class="sr-only">{{ code() }}</span>
    @for (digit of digits(); track $index) {
      <b
        aria-hidden="true"
        class="grid h-14 max-w-12 flex-1 place-items-center rounded-control bg-surface text-h1 money shadow-card short:h-11"
        [class]="code().length === $index ? 'ring-2 ring-brand' : ''"
      >
        {{ digit }}
      </b>
    }
  `,
  host: { class: 'flex justify-center gap-2', role: 'status' },
})
export class CodeBoxesComponent {
  readonly code = input.required<string>();
  readonly length = input.required<number>();

  protected readonly digits = computed(() =>
    Array.from({ length: this.length() }, (_, place) => this.code()[place] ?? ''),
  );
}
