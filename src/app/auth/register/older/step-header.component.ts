import { Component, inject, input } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { TavloHeaderComponent } from '@ui/header/header.component';

/** The header of the older registration, with the place of its page among four. */
@Component({
  selector: 'app-step-header',
  imports: [TavloHeaderComponent],
  template: `
    <tavlo-header class="[--shadow:none]" [title]="title()" (back)="nav.back()" />
    <div class="slider-bullets-horiontal pt-1 pb-3" role="img" [attr.aria-label]="'Paso ' + step() + ' de 4'">
      @for (dot of [1, 2, 3, 4]; track dot) {
        <i class="sliders-bullet" [class.slider-active-bullet]="dot === step()"></i>
      }
    </div>
  `,
  host: { class: 'relative z-10 block w-full bg-surface shadow-card', '[attr.title]': 'null' },
})
export class StepHeaderComponent {
  protected readonly nav = inject(NavController);

  readonly title = input.required<string>();
  readonly step = input.required<number>();
}
