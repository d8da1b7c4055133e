import { Component, inject } from '@angular/core';
import { HISTORY } from '@core/navigation/pages/home';
import { HOME } from '@core/navigation/pages/roots';
import { IonContent } from '@ionic/angular/ion-content';
import home from '@phosphor-icons/core/fill/house-fill.svg' with { loader: 'text' };
import history from '@phosphor-icons/core/regular/clock-counter-clockwise.svg' with { loader: 'text' };
import close from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { MenuActions } from './menu-actions';
import { MAIN_MENU, type MenuTarget } from './menu-entries';

const FOOTER: readonly (MenuTarget & { id: string; title: string; icon: string })[] = [
  {
    id: 'MenuBtnHistory',
    title: 'Historial',
    icon: history,
    page: HISTORY,
    isRoot: true,
    events: { analytics: 'Select_History' },
  },
  { id: 'MenuBtnHome', title: 'Inicio', icon: home, page: HOME, isRoot: true, events: {} },
];

/** The features of the application, over the whole screen. */
@Component({
  selector: 'app-menu-main-option',
  imports: [IconComponent, IonContent],
  templateUrl: './menu-main.modal.html',
  hostDirectives: [OwnModalDirective],
})
export class MenuMainModal {
  private readonly overlay = inject(OwnModalDirective);
  private readonly actions = inject(MenuActions);

  protected readonly entries = MAIN_MENU;
  protected readonly footer = FOOTER;
  protected readonly icons = { close };

  protected closeModal = () => this.overlay.dismiss();

  /** A second tap finds the menu closed. */
  protected async open(target: MenuTarget): Promise<void> {
    if (await this.closeModal()) await this.actions.open(target);
  }
}
