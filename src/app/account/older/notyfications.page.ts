import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';

/** Holds nothing: the place of settings that never came. */
@Component({
  selector: 'app-notyfications',
  imports: [ContentComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="notyfications" (back)="moves.back()" />
    <app-content />
  `,
})
export class NotyficationsPage {
  protected readonly moves = inject(Moves);
}
