import { Component, ElementRef, inject, signal, type Type } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { MAPS } from '@core/navigation/pages/cash';
import { arriveFrom } from '@core/overlays/arrive-from';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import putInOpen from '@phosphor-icons/core/fill/arrow-circle-down-fill.svg' with { loader: 'text' };
import takeOutOpen from '@phosphor-icons/core/fill/arrow-circle-up-fill.svg' with { loader: 'text' };
import menu from '@phosphor-icons/core/fill/squares-four-fill.svg' with { loader: 'text' };
import putIn from '@phosphor-icons/core/regular/arrow-circle-down.svg' with { loader: 'text' };
import takeOut from '@phosphor-icons/core/regular/arrow-circle-up.svg' with { loader: 'text' };
import map from '@phosphor-icons/core/regular/map-pin.svg' with { loader: 'text' };
import ultrasound from '@phosphor-icons/core/regular/waveform.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { UltrasoundModal } from '@ui/ultrasound/ultrasound.modal';
import { MenuActions } from './menu-actions';
import { MenuMainModal } from './menu-main.modal';
import { MenuMeterOptionModal, MenuSacarOptionModal } from './menu-option.modal';

interface BarButton {
  label: 'Mapa' | 'Sacar' | 'Menú' | 'Meter' | 'Ultrasonido';
  id: string;
  icon: string;
  /** While its sheet is open. */
  iconOpen?: string;
  sheet?: Type<unknown>;
}

const BUTTONS: readonly BarButton[] = [
  { label: 'Mapa', id: 'HomeDivMap', icon: map },
  {
    label: 'Sacar',
    id: 'HomeDivTakeMoneyOut',
    icon: takeOut,
    iconOpen: takeOutOpen,
    sheet: MenuSacarOptionModal,
  },
  { label: 'Menú', id: 'HomeDivMenu', icon: menu },
  { label: 'Meter', id: 'HomeDivPutMoney', icon: putIn, iconOpen: putInOpen, sheet: MenuMeterOptionModal },
  { label: 'Ultrasonido', id: 'HomeDivChirp', icon: ultrasound },
];

/** The bar at the foot of the main pages: `<app-menu-bottom />` after the page's content. */
@Component({
  selector: 'app-menu-bottom',
  imports: [IconComponent],
  templateUrl: './menu-bottom.component.html',
  host: { class: 'relative z-10 block flex-none bg-surface pb-(--ion-safe-area-bottom) shadow-bar' },
})
export class MenuBottomComponent {
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly modals = inject(ModalProvider);
  private readonly actions = inject(MenuActions);
  private readonly bar = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected readonly menuItems = BUTTONS;
  /** The button whose sheet is on screen. */
  protected readonly optionSelected = signal<BarButton['label'] | undefined>(undefined);
  private modalInstance?: HTMLIonModalElement;

  /** One tap opens one thing: whatever is tapped until it stands is dropped. */
  protected readonly openOption = oneAtATime(async (button: BarButton) => {
    const selected = this.optionSelected();
    if (this.modalInstance && button.label === 'Ultrasonido') this.modalInstance.animated = false;
    const wasOpen = (await this.modalInstance?.dismiss()) ?? false;
    if (!wasOpen || selected !== button.label) await this.open(button, wasOpen);
  });

  private async open(button: BarButton, wasSheetOpen: boolean): Promise<unknown> {
    switch (button.label) {
      case 'Mapa':
        return this.actions.open({ page: MAPS, isRoot: true, events: {} });
      case 'Sacar':
        this.actions.track({
          analytics: 'Select_withdraw',
          social: wasSheetOpen ? 'Select withdraw' : undefined,
        });
        return this.presentSheet(button, 'modal-menu-bottom-sacar');
      case 'Meter':
        this.actions.track({
          analytics: 'Select_deposit',
          social: wasSheetOpen ? undefined : 'Select deposit',
        });
        await this.presentSheet(button, 'modal-menu-bottom-meter');
        return this.actions.track({ screen: 'MiPlata' });
      case 'Menú':
        this.actions.track({ analytics: 'Select_Menu' });
        return this.modals.present({
          component: MenuMainModal,
          cssClass: 'modal-menu-bottom-main',
          htmlAttributes: { 'aria-label': 'Menú' },
          ...arriveFrom('front'),
        });
      case 'Ultrasonido':
        this.actions.track({ analytics: 'Select_Ultrasound' });
        return this.modals.present({
          component: UltrasoundModal,
          componentProps: { source: this.settings.ultrasound, replays: 1 },
        });
    }
  }

  /** The bar stays in sight and in reach. */
  private async presentSheet({ label, sheet }: BarButton, cssClass: string): Promise<void> {
    const modal = await this.modals.createModal({
      component: sheet!,
      cssClass,
      backdropDismiss: false,
      focusTrap: false,
      htmlAttributes: { 'aria-label': `${label} dinero` },
      ...arriveFrom('bottom'),
    });
    this.modalInstance = modal;
    this.select(label);
    // However it closes: by an entry, a drag, the back button, a link or the end of the session.
    void modal.onDidDismiss().then(() => {
      if (this.modalInstance === modal) this.select(undefined);
    });
    await modal.present();
  }

  /** Of the page only the bar is in reach beside an open sheet. */
  private select(label: BarButton['label'] | undefined): void {
    this.optionSelected.set(label);
    for (const part of this.bar.parentElement!.children)
      if (part !== this.bar) part.toggleAttribute('inert', !!label);
  }
}
