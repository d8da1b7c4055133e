import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { TRANSFER_KEY } from '../pages';
import { BreBTransferStore } from './bre-b-transfer.store';

/** Nobody is paid before it is known who, and how much. */
export const transferGuard: CanActivateFn = () => {
  const { key, amount } = inject(BreBTransferStore);
  return (!!key().handle && amount() > 0) || inject(Router).createUrlTree([TRANSFER_KEY.address]);
};
