import { Injectable } from '@angular/core';
import { StatusBar, Style } from '../native/status-bar';

/** The text and icons of the status bar; the plugin names its styles after the ground below them. */
@Injectable({ providedIn: 'root' })
export class BarProvider {
  /** Dark text, for light grounds. */
  styleDefault = () => this.set(Style.Light);
  /** Light text, for dark grounds. */
  styleLightContent = () => this.set(Style.Dark);

  light = () => this.styleDefault();

  dark(thenLight = false): void {
    this.styleLightContent();
    if (thenLight) this.styleDefault();
  }

  hide = () => void StatusBar.hide().catch(() => undefined);
  show = () => void StatusBar.show().catch(() => undefined);

  private set = (style: Style): void => void StatusBar.setStyle({ style }).catch(() => undefined);
}
