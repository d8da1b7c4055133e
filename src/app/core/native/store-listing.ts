import { registerPlugin } from '@capacitor/core';
import { port } from './port';

export interface StoreListingPlugin {
  openStoreListing(options: { appId: string }): Promise<void>;
}

/** The application's page in the store of the phone. */
export const StoreListing = port('storeListing', registerPlugin<StoreListingPlugin>('NativeMarket'));
