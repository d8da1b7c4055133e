import { Component, input } from '@angular/core';
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/** The question mark beside a figure: `<app-help-button helpOn="Intereses" (click)="…" />` */
@Component({
  selector: 'app-help-button',
  imports: [IconComponent],
  template: `
    <button class="hit block text-brand" [attr.aria-label]="'Ayuda: ' + helpOn()">
      <app-icon class="block size-5" [svg]="question" />
    </button>
  `,
  host: { class: 'flex-none' },
})
export class HelpButtonComponent {
  readonly helpOn = input.required<string>();
  protected readonly question = question;
}
