import { Component, inject, input } from '@angular/core';
import { PopoverProvider } from '@core/overlays/popover.provider';
import x from '@phosphor-icons/core/bold/x-bold.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

/** A short help in a popover beside what it explains. */
@Component({
  selector: 'app-tooltip',
  imports: [IconComponent],
  template: `
    <button aria-label="Cerrar" class="hit float-end -mt-0.5 ml-4 text-ink" (click)="dismiss()">
      <app-icon [svg]="x" class="size-5" />
    </button>
    {{ text() }}
  `,
  host: { class: 'block p-4 text-note text-ink-soft' },
})
export class TooltipComponent {
  private readonly popovers = inject(PopoverProvider);

  readonly text = input('');

  protected readonly x = x;
  protected readonly dismiss = () => this.popovers.dismiss();
}
