import { Component, input } from '@angular/core';
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/** The question mark beside a figure: `<button helpOn="Intereses" (click)="…"></button>` */
@Component({
  selector: 'button[helpOn]',
  imports: [IconComponent],
  template: '<app-icon class="block size-5" [svg]="question" />',
  host: { class: 'hit flex-none text-brand', '[attr.aria-label]': "'Ayuda: ' + helpOn()" },
})
export class HelpButtonComponent {
  readonly helpOn = input.required<string>();
  protected readonly question = question;
}
