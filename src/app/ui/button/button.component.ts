import { Component, computed, input, output } from '@angular/core';

/** The button of sign-in, registration and a few others. New pages write `<button class="btn btn-main">`. */
@Component({
  selector: 'tavlo-button, app-tavlo-button',
  host: {
    class: 'flex justify-center',
    '[attr.id]': 'null',
    // A page may listen to `click` instead of `tap`.
    '[class.pointer-events-none]': 'disabled()',
  },
  template: `
    <button
      type="button"
      class="btn"
      [class]="tone()"
      [id]="id()"
      [disabled]="disabled()"
      (click)="tap.emit()"
    >
      <ng-content />
    </button>
  `,
})
export class TavloButtonComponent {
  readonly id = input('');
  readonly type = input<'default' | 'secondary'>('default');
  readonly clase = input<'primary' | 'tertiary'>('primary');
  readonly disabled = input(false);
  readonly tap = output();

  protected readonly tone = computed(() => {
    if (this.clase() === 'tertiary') return 'btn-quiet in-[.night]:text-spark';
    return this.type() === 'secondary' ? 'btn-soft' : 'btn-main in-[.night]:btn-spark';
  });
}
