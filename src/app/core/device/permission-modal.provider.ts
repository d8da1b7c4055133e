import { inject, Injectable, type Type } from '@angular/core';
import type { PermissionState } from '@capacitor/core';
import { Camera } from '../native/camera';
import { Contacts } from '../native/contacts';
import { Geolocation } from '../native/geolocation';
import { platformName } from '../native/platform';
import { ModalProvider } from '../overlays/modal.provider';

/** "limited": the customer has chosen some contacts or pictures, and the feature works with those. */
export const isAllowed = (state: PermissionState | 'limited') => state === 'granted' || state === 'limited';

const explainers = () => import('@ui/permission/permission-modals');

/** Permissions, explained before the system asks; each operation tells whether the feature may go on. */
@Injectable({ providedIn: 'root' })
export class PermissionModalProvider {
  private readonly modals = inject(ModalProvider);
  private readonly opened = new Map<Type<unknown>, Promise<boolean>>();
  /** What the customer has refused since the start. */
  private readonly refused = new Set<Type<unknown>>();

  async requestLocationPermission(): Promise<boolean> {
    if (platformName() !== 'android' || isAllowed((await Geolocation.checkPermissions()).coarseLocation))
      return true;
    const { LocationPermissionModalComponent: component } = await explainers();
    // The start wants the position, and so does each sign-in: once refused, it is asked for at the next start.
    return !this.refused.has(component) && this.openPermissionModal(component);
  }

  async requestCameraPermission(): Promise<boolean> {
    if (platformName() !== 'android' || isAllowed((await Camera.checkPermissions()).camera)) return true;
    return this.openPermissionModal((await explainers()).CameraPermissionModalComponent);
  }

  async requestContactPermission(): Promise<boolean> {
    if (isAllowed((await Contacts.checkPermissions()).contacts)) return true;
    return this.openPermissionModal((await explainers()).ContactsPermissionModalComponent);
  }

  /** An iPhone asks by itself, but only once: who has refused needs to be led to the settings. */
  async requestExternalStoragePermission(): Promise<boolean> {
    const { photos } = await Camera.checkPermissions();
    if (isAllowed(photos) || (platformName() !== 'android' && photos !== 'denied')) return true;
    return this.openPermissionModal((await explainers()).ExternalStoragePermissionModalComponent);
  }

  /** Who asks while the explainer is shown gets its answer too. */
  openPermissionModal(component: Type<unknown>): Promise<boolean> {
    const answer =
      this.opened.get(component) ?? this.explain(component).finally(() => this.opened.delete(component));
    this.opened.set(component, answer);
    return answer;
  }

  /** Closed by anything but its own button, an explainer counts as a refusal. */
  private async explain(component: Type<unknown>): Promise<boolean> {
    const modal = await this.modals.present({ component, isLocked: true, keyboardClose: false });
    const { data } = await modal.onWillDismiss<{ authorized?: boolean }>();
    if (data?.authorized === false) this.refused.add(component);
    return data?.authorized === true;
  }
}
