import { Component, input } from '@angular/core';

/** The look of a switch; the row around it is what is tapped: `<button role="switch" [attr.aria-checked]="isOn()">` */
@Component({
  selector: 'app-switch',
  template: `
    <i
      class="block size-6 rounded-full bg-surface shadow-card transition-transform duration-200"
      [class.translate-x-5]="on()"
    ></i>
  `,
  host: {
    class: 'block h-8 w-13 flex-none rounded-full p-1 transition-colors duration-200',
    '[class]': "on() ? 'bg-brand' : 'bg-line-strong'",
    'aria-hidden': 'true',
  },
})
export class SwitchComponent {
  readonly on = input.required<boolean>();
}
