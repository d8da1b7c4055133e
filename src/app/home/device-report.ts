import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { appVersion, deviceIp, deviceTypeId } from '@core/native/device';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';

/** Tells the backend which version runs at which address. Receipts name the address too. */
@Injectable({ providedIn: 'root' })
export class DeviceReport {
  private readonly apps = inject(FacadeApi).appsProvider;
  private readonly storage = inject(StorageProvider);

  async send(): Promise<void> {
    const ip = await deviceIp();
    await this.storage.set(StorageKeys.IpAddress, ip ?? 'NOT_FOUND_IP');
    if (!ip) return;
    const description = await appVersion();
    await this.apps.saveUserVersionApp({ ip, description, device_type_id: deviceTypeId() });
  }
}
