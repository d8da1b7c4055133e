import { Component, input } from '@angular/core';
import { IconComponent } from '@ui/icon/icon.component';

/** One thing to do: `<app-guide-step heading="Alista los datos" [icon]="card">Ten en mano …</app-guide-step>` */
@Component({
  selector: 'app-guide-step',
  imports: [IconComponent],
  template: `
    <span class="plate"><app-icon [svg]="icon()" /></span>
    <div class="min-w-0 flex-1">
      <h2 class="text-title">{{ heading() }}</h2>
      <div class="mt-1 text-ink-soft [&_b]:text-ink"><ng-content /></div>
    </div>
  `,
  host: { class: 'flex gap-4 py-4', role: 'listitem' },
})
export class GuideStepComponent {
  readonly heading = input.required<string>();
  readonly icon = input.required<string>();
}
