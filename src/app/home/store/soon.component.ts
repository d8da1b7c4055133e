import { Component } from '@angular/core';

/** In the corner of a service that is only announced. */
@Component({
  selector: 'app-soon',
  template: '¡Muy pronto!',
  host: {
    class:
      'absolute top-0 right-0 rounded-bl-control bg-sun-soft px-2.5 py-1 text-caption font-semibold text-warning',
  },
})
export class SoonComponent {}
