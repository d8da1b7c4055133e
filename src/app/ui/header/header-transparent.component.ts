import { Directive } from '@angular/core';

/** A header without ground and shadow: `<tavlo-header tavlo-header title="Tu simulación" />` */
@Directive({
  selector: '[tavlo-header]',
  host: { class: '[--header-background:transparent] [--shadow:none]' },
})
export class HeaderTransparentComponent {}
