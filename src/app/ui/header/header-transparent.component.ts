import { Component } from '@angular/core';

/** `<div tavlo-header><tavlo-header title="Tu simulación" /></div>`: a header without ground and shadow. */
@Component({
  selector: '[tavlo-header]',
  template: '<ng-content />',
  host: { class: '[--header-background:transparent] [--shadow:none]' },
})
export class HeaderTransparentComponent {}
