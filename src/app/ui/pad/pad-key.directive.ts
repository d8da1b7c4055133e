import { Directive } from '@angular/core';

/** The look of a key of the keypads; `padKey="last"` counts once when it is tapped twice. */
@Directive({
  selector: 'button[padKey]',
  host: {
    type: 'button',
    class:
      'grid h-16 place-items-center short:h-11 rounded-card text-h1 font-medium active:opacity-100 enabled:active:bg-brand-soft disabled:text-ink-off',
  },
})
export class PadKeyDirective {}
