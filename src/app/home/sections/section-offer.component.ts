import { Component, input } from '@angular/core';
import caret from '@phosphor-icons/core/bold/caret-right-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/**
 * What a section says to who has nothing in it yet, with the way to the first one:
 * `<button section-offer picture="assets/…" link="Conócelas" (click)="…">Haz parte de …</button>`
 */
@Component({
  selector: 'button[section-offer]',
  imports: [IconComponent],
  template: `
    <img [src]="picture()" alt="" class="size-14 flex-none object-contain" />
    <span class="min-w-0 flex-1">
      <ng-content />
      <b [attr.id]="linkId()" class="mt-1.5 block text-label text-brand underline underline-offset-4">{{
        link()
      }}</b>
    </span>
    <app-icon class="size-5 flex-none text-ink-faint" [svg]="caret" />
  `,
  host: { class: 'flex w-full items-center gap-4 card p-4 text-start text-note text-ink-soft' },
})
export class SectionOfferComponent {
  readonly picture = input.required<string>();
  readonly link = input.required<string>();
  readonly linkId = input<string>();
  protected readonly caret = caret;
}
