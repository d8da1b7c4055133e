import { Component } from '@angular/core';
import { TavloHeaderComponent } from '@ui/header/header.component';

/** Keeps a place in the route table; nothing leads here. */
@Component({
  selector: 'app-first-time',
  imports: [TavloHeaderComponent],
  template: `<tavlo-header title="first-time" [withBackButton]="false" />`,
})
export class FirstTimePage {}
