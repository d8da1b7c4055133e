import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { BREB } from '@core/navigation/pages/breb';
import caret from '@phosphor-icons/core/bold/caret-right-bold.svg' with { loader: 'text' };
import buildings from '@phosphor-icons/core/fill/buildings-fill.svg' with { loader: 'text' };
import lightning from '@phosphor-icons/core/fill/lightning-fill.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/** The way to the keys by which others pay the customer at once. */
@Component({
  selector: 'app-bre-b-dashboard',
  imports: [IconComponent],
  template: `
    <button class="flex w-full items-center gap-3 card p-5 text-start" (click)="open()">
      <span class="min-w-0 flex-1">
        <img src="assets/images/bre-b/add-landing-dest-bre-b.png" alt="Bre-B" class="h-14" />
        <b class="mt-3 block text-label">
          Registra o edita tus llaves para recibir al instante desde otros bancos.
        </b>
        <span class="mt-3 flex flex-wrap gap-2">
          @for (tag of tags; track tag.text) {
            <span
              class="inline-flex h-7 items-center gap-1.5 rounded-full bg-brand-soft px-3 text-caption text-brand"
            >
              <app-icon class="size-4" [svg]="tag.icon" />{{ tag.text }}
            </span>
          }
        </span>
      </span>
      <app-icon class="size-5 flex-none text-ink-faint" [svg]="caret" />
    </button>
  `,
})
export class BreBDashboardComponent {
  private readonly moves = inject(Moves);
  protected readonly caret = caret;
  protected readonly tags = [
    { text: 'Instantáneo', icon: lightning },
    { text: 'Multibanco', icon: buildings },
  ];

  protected open = () => this.moves.open(BREB);
}
