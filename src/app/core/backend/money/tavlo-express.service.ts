import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { unlessRefused } from '../client/readers';
import type { Costs } from './cost-quote';
import { Operation } from './operation';

const DEPOSIT = { correspondent_id: 14, operation_id: Operation.DEPOSIT_CP };

export interface ExpressOperation {
  costs: Costs;
  agreement: { enum: string; url: string };
}

/** The express deposit at a correspondent. */
@Injectable({ providedIn: 'root' })
export class TavloExpressService {
  private readonly api = inject(ApiProvider);

  getOperationInfo = () => this.api.POST<ExpressOperation>('home/menu/getOperationInfo', DEPOSIT, TOKEN);
  /** True-like when the agreement is accepted. */
  acceptAgreement = async (agreement: { ip: string; enum: string }) =>
    unlessRefused(await this.api.POST<unknown>('agreements/acceptAgreement', agreement, TOKEN));
  getAgreement = () => this.api.POST<unknown>('agreements/getAgreement', DEPOSIT, TOKEN);
}
