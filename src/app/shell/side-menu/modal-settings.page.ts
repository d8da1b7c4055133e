import { Component, inject, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { formatDate } from '@core/format/dates';
import { Moves } from '@core/navigation/moves';
import { QUIB } from '@core/navigation/pages/savings';
import { arriveFrom } from '@core/overlays/arrive-from';
import { Busy } from '@core/overlays/busy';
import { injectAccountUpgrade } from '@core/query/account-upgrade';
import { SignOut } from '@core/session/sign-out';
import { StorageKeys } from '@core/session/storage.provider';
import { environment } from '@environment';
import { OrdinaryAccount } from '@flows/ordinary-account';
import { IonContent } from '@ionic/angular/ion-content';
import close from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { BundleVersionComponent } from '@ui/bundle-version/bundle-version.component';
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { QuibImageComponent } from '@ui/quib-image/quib-image.component';
import { SIDE_MENU, type SideMenuItem } from './side-menu-items';

/** The side menu of a signed-in customer. */
@Component({
  selector: 'app-modal-settings',
  imports: [BundleVersionComponent, IconComponent, IonContent, QuibImageComponent],
  templateUrl: './modal-settings.page.html',
  hostDirectives: [OwnModalDirective],
})
export class ModalSettingsPage {
  private readonly api = inject(FacadeApi);
  private readonly ordinary = inject(OrdinaryAccount);
  private readonly device = inject(FacadeDevice);
  private readonly overlay = inject(OwnModalDirective);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);
  private readonly signOut = inject(SignOut);

  protected readonly upgrade = injectAccountUpgrade();

  protected readonly name = signal('');
  protected readonly lastConnection = signal('');
  protected readonly menuItems = SIDE_MENU;
  protected readonly icons = { close };

  constructor() {
    // What cannot be learnt stays empty.
    void Promise.allSettled([this.getName(), this.getLastConnection()]);
  }

  protected exit = () => this.overlay.dismiss() ?? this.moves.back();

  protected async goTo({ event, page, open }: SideMenuItem): Promise<void> {
    if (event) void this.device.analytics.logEvent(event);
    if (open) return this[open]();
    await this.overlay.dismiss();
    await this.moves.open(page!);
  }

  /** Over the menu, which the customer finds again. */
  async openHelp(): Promise<void> {
    await this.busy.run(() => this.device.webviewContoller.open(environment.pages.help));
  }

  async openPermissions(): Promise<void> {
    await this.overlay.dismiss();
    const { PermissionsPage: component } = await import('./permissions.page');
    await this.device.modalProvider.present({
      component,
      cssClass: 'modal-permissions',
      backdropDismiss: false,
      ...arriveFrom('bottom'),
    });
  }

  protected async goToMarrano(): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.toRoot(QUIB);
  }

  protected async changeAccount(): Promise<void> {
    await this.overlay.dismiss();
    await this.ordinary.userPendingOrdinaryVertification();
  }

  protected logOut(): void {
    void this.device.analytics.logEvent('Select_Sign_Off');
    void this.signOut.leave('ModalSettings.logOut');
  }

  private async getName(): Promise<void> {
    const phone = await this.device.storageProvider.get(StorageKeys.Phone);
    const query = { user_ids: [], phone_numbers: [phone], isFeed: false, pocket_id: null };
    const [customer] = await this.api.quibProvider.getAvatarInfo(query);
    if (customer) this.name.set(customer.names.toLowerCase());
  }

  private async getLastConnection(): Promise<void> {
    const { user_last_connection } = await this.api.signUpProvider.getLastConnection();
    this.lastConnection.set(formatDate(user_last_connection, 'DD [de] MMMM hh:mm a'));
  }
}
