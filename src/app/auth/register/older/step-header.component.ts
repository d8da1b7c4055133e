import { Component, inject, input } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { CAROUSEL } from '@core/navigation/pages/roots';
import { TavloHeaderComponent } from '@ui/header/header.component';

/** The header of the older registration, with the place of its page among four. */
@Component({
  selector: 'app-step-header',
  imports: [TavloHeaderComponent],
  template: `
    <tavlo-header class="[--shadow:none]" [title]="title()" (back)="moves.back(carousel)" />
    <div class="slider-bullets-horiontal pt-1 pb-3" role="img" [attr.aria-label]="'Paso ' + step() + ' de 4'">
      @for (dot of [1, 2, 3, 4]; track dot) {
        <i class="sliders-bullet" [class.slider-active-bullet]="dot === step()"></i>
      }
    </div>
  `,
  host: { class: 'relative z-10 block w-full bg-surface shadow-card', '[attr.title]': 'null' },
})
export class StepHeaderComponent {
  protected readonly moves = inject(Moves);
  protected readonly carousel = CAROUSEL;

  readonly title = input.required<string>();
  readonly step = input.required<number>();
}
