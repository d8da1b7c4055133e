import { Injectable } from '@angular/core';
import { Keyboard, KeyboardResize } from '../native/keyboard';
import { platformName } from '../native/platform';
import { hasSoftInputMode, SoftInputMode } from '../native/soft-input-mode';

export { KeyboardResize };

/** Whether the view makes room for the keyboard. */
@Injectable({ providedIn: 'root' })
export class KeyboardProvider {
  async setResizeMode(mode: KeyboardResize): Promise<void> {
    if (platformName() === 'web') return;
    await Keyboard.setResizeMode({ mode }).catch((failure: unknown) =>
      console.warn('[Keyboard] setResizeMode error:', failure),
    );
  }

  async androidReziseMode(mode: KeyboardResize): Promise<void> {
    if (!hasSoftInputMode()) return;
    await SoftInputMode.set({ mode: mode === KeyboardResize.None ? 'adjustPan' : 'adjustResize' }).catch(
      (failure: unknown) => console.warn('[Keyboard] SoftInputMode error:', failure),
    );
  }
}
