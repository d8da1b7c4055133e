import { Component } from '@angular/core';
import arrow from '@phosphor-icons/core/bold/arrow-right-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/** The last tile of a section, which leads to all of them: `<button see-more (click)="…">Ver más</button>` */
@Component({
  selector: 'button[see-more]',
  imports: [IconComponent],
  template: `
    <span class="grid size-11 place-items-center rounded-full bg-brand-soft text-brand">
      <app-icon class="size-5" [svg]="arrow" />
    </span>
    <ng-content />
  `,
  host: {
    class: 'flex w-28 flex-none flex-col items-center justify-center gap-2 card p-4 text-label text-brand',
  },
})
export class SeeMoreComponent {
  protected readonly arrow = arrow;
}
