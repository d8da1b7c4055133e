import { Directive, inject } from '@angular/core';
import { KeyboardProvider, KeyboardResize } from '@core/device/keyboard.provider';

/** On a page that the keyboard covers instead of pressing it together: `hostDirectives: [UnderKeyboardDirective]`. */
@Directive({
  host: {
    // A page that leaves speaks after the one that will enter, and before it has.
    '(ionViewDidEnter)': 'keyboard.setResizeMode(resize.None)',
    '(ionViewWillLeave)': 'keyboard.setResizeMode(resize.Native)',
  },
})
export class UnderKeyboardDirective {
  protected readonly keyboard = inject(KeyboardProvider);
  protected readonly resize = KeyboardResize;
}
