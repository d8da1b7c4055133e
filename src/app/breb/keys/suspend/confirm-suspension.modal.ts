import { Component, inject, input } from '@angular/core';
import warning from '@phosphor-icons/core/fill/warning-circle-fill.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SheetComponent } from '@ui/page/sheet.component';

/** Closes with "confirmed" by its red button only. */
@Component({
  selector: 'app-confirm-suspension',
  hostDirectives: [OwnModalDirective],
  imports: [IconComponent, SheetComponent],
  template: `
    <app-sheet>
      <app-icon class="size-12 text-danger-mark short:hidden" [svg]="warning" />
      <h2 class="mt-2 text-h2 text-danger">{{ title() }}</h2>
      <p class="mt-2 text-ink-soft short:text-note">{{ message() }}</p>
      <button class="mt-6 btn bg-danger text-white short:mt-3" (click)="overlay.dismiss('confirmed')">
        {{ button() }}
      </button>
      <button class="mx-auto mt-3 btn btn-quiet short:mt-0" (click)="overlay.dismiss()">VOLVER</button>
    </app-sheet>
  `,
  host: { '[attr.title]': 'null' },
})
export class ConfirmSuspensionModal {
  protected readonly overlay = inject(OwnModalDirective);

  readonly title = input.required<string>();
  readonly message = input.required<string>();
  readonly button = input.required<string>();

  protected readonly warning = warning;
}
