import { Component } from '@angular/core';

/**
 * The buttons of a page, always in view. One pixel higher, or the ground of the page shines through above
 * them; without a layer of its own, whose edges the browser would blend with the colour of the buttons.
 */
@Component({
  selector: 'app-footer',
  template: '<ng-content />',
  host: {
    class: '-mt-px flex w-full flex-col items-center gap-3 bg-canvas px-screen pt-3 pb-foot',
  },
})
export class FooterComponent {}
