import { Component, input, output } from '@angular/core';

/** An address of the book: the main one says so, and what stands inside describes it. */
@Component({
  selector: 'app-address-item',
  template: `
    @if (main(); as text) {
      <p class="flex items-center gap-2 border-b border-line py-3 text-note font-semibold text-brand">
        <img src="assets/icon/direction/stair-icon.png" alt="" class="size-5" />{{ text }}
      </p>
    }
    <div class="flex flex-wrap items-center py-3">
      <div class="min-w-0 flex-1 basis-44"><ng-content /></div>
      <div class="ms-auto -me-2.5 flex">
        @for (button of buttons; track button.label) {
          <button
            class="grid size-11 place-items-center"
            [attr.aria-label]="button.label + ' ' + name()"
            (click)="button.tapped.emit()"
          >
            <img alt="" class="size-6" [src]="button.icon" />
          </button>
        }
      </div>
    </div>
  `,
  host: { class: 'block card px-5' },
})
export class AddressItemComponent {
  /** What the main address is called; empty for any other. */
  readonly main = input('');
  readonly name = input.required<string>();
  readonly editButtonTapped = output();
  readonly deleteButtonTapped = output();

  protected readonly buttons = [
    { label: 'Editar', icon: 'assets/icon/pencil-edit-button.svg', tapped: this.editButtonTapped },
    { label: 'Eliminar', icon: 'assets/icon/Eliminar.svg', tapped: this.deleteButtonTapped },
  ];
}
