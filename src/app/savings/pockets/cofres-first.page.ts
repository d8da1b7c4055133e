import { Component, inject, input } from '@angular/core';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { type FIRST_POCKET, NEW_POCKET } from '@core/navigation/pages/savings';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { TreasureComponent } from './treasure.component';

/** What a pocket is, for who has none. */
@Component({
  selector: 'app-cofres-first',
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent, TreasureComponent],
  template: `
    <tavlo-header title="COFRES" (back)="leave()" />
    <app-content>
      <app-treasure class="pt-8 short:pt-0">
        <p class="mx-auto mt-3 max-w-80 text-balance text-ink-soft">
          Crea un espacio separado para que puedas ahorrar en tus proyectos personales.
        </p>
      </app-treasure>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="create()">CREA TU PRIMER COFRE</button>
    </app-footer>
  `,
})
export class CofresFirstPage implements Takes<typeof FIRST_POCKET> {
  private readonly moves = inject(Moves);
  readonly back = input<'back' | 'home'>();

  constructor() {
    onPageBack(() => this.leave());
  }

  protected create = () => this.moves.open(NEW_POCKET);
  protected leave = () => (this.back() === 'home' ? this.moves.goHome('back') : this.moves.back());
}
