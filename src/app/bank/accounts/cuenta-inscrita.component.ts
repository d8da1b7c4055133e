import { TitleCasePipe } from '@angular/common';
import { Component, input, output } from '@angular/core';
import type { AchAccount } from '@core/backend/bank/ach.types';
import right from '@phosphor-icons/core/regular/caret-right.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/** A registered account as a row of the list. */
@Component({
  selector: 'app-cuenta-inscrita',
  imports: [IconComponent, TitleCasePipe],
  template: `
    <button
      type="button"
      id="ACHAccountsDivAccountRegistered"
      class="flex w-full items-center gap-4 card p-4 text-start"
      (click)="verDetalle.emit()"
    >
      <img class="size-11 flex-none rounded-full bg-sunken object-cover" alt="" [src]="data().bank_icon" />
      <span class="min-w-0 flex-1">
        <b class="block text-label uppercase">{{ data().ach_account_alias }}</b>
        <span class="text-note text-ink-soft">{{ data().ach_bank_name | titlecase }}</span>
      </span>
      <app-icon class="size-5 text-ink-faint" [svg]="right" />
    </button>
  `,
  host: { class: 'block' },
})
export class CuentaInscritaComponent {
  readonly data = input.required<AchAccount>();
  readonly verDetalle = output();

  protected readonly right = right;
}
