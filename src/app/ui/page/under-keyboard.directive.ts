import { Directive, inject } from '@angular/core';
import { KeyboardProvider, KeyboardResize } from '@core/device/keyboard.provider';

/** On a page that the keyboard covers instead of pressing it together: `hostDirectives: [UnderKeyboardDirective]`. */
@Directive({
  host: {
    // A page that leaves speaks after the one that will enter, and before it has.
    '(ionViewDidEnter)': 'cover()',
    '(ionViewWillLeave)': 'makeRoom()',
  },
})
export class UnderKeyboardDirective {
  private readonly keyboard = inject(KeyboardProvider);

  cover = (): void => void this.keyboard.setResizeMode(KeyboardResize.None);
  /** Also for what is typed in above the page. */
  makeRoom = (): void => void this.keyboard.setResizeMode(KeyboardResize.Native);
}
