import { Component, computed, input } from '@angular/core';
import info from '@phosphor-icons/core/fill/info-fill.svg' with { loader: 'text' };
import warning from '@phosphor-icons/core/fill/warning-circle-fill.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

const TONES = {
  info: { icon: info, colours: 'bg-brand-soft text-brand' },
  warning: { icon: info, colours: 'bg-warning-soft text-warning' },
  danger: { icon: warning, colours: 'bg-danger-soft text-danger' },
};

/** A note within a page: `<app-note tone="warning"><b class="block">¡Importante!</b> … </app-note>` */
@Component({
  selector: 'app-note',
  imports: [IconComponent],
  template: `
    <app-icon [svg]="look().icon" />
    <div class="min-w-0 flex-1"><ng-content /></div>
  `,
  host: { class: 'flex gap-3 rounded-control p-4 text-start text-note', '[class]': 'look().colours' },
})
export class NoteComponent {
  readonly tone = input<keyof typeof TONES>('info');
  protected readonly look = computed(() => TONES[this.tone()]);
}
