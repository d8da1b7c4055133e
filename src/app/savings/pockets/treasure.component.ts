import { Component } from '@angular/core';

/** What pockets are for. */
@Component({
  selector: 'app-treasure',
  template: `
    <img
      src="assets/images/cofres/cofreentero.png"
      alt=""
      class="mx-auto h-44 animate-pop object-contain short:h-32"
    />
    <h2 class="mt-4 text-h1 text-balance">Trata cada ahorro como un tesoro</h2>
    <ng-content />
  `,
  host: { class: 'block text-center' },
})
export class TreasureComponent {}
