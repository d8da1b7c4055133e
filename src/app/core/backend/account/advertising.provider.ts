import { Injectable } from '@angular/core';
import { AdvertisingId } from '../../native/advertising-id';

/** The system's permission to follow the customer for advertising. */
@Injectable({ providedIn: 'root' })
export class AdvertisingProvider {
  /** Asks only who was never asked; never fails. */
  requestTrackingPermissionAdvertising = async (): Promise<unknown> => {
    try {
      const { status } = await AdvertisingId.getTrackingStatus();
      return status === 'Not Determined' ? (await AdvertisingId.requestTracking()).value : undefined;
    } catch (failure) {
      return failure;
    }
  };
}
