import { inject, Injectable } from '@angular/core';
import { needed } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { untilKnown } from '@core/query/query';
import type { QueryObserverOptions } from '@tanstack/query-core';
import { BreBService } from './bre-b.service';
import type { BreBKey } from './bre-b.types';

export const BreBQueryKeys = {
  keys: 'bre-b-keys',
  otpSend: 'bre-b-otp-send',
  transferCost: 'breb-transfer-cost',
  holidays: 'hollidays',
} as const;

/** Only for its costs: elsewhere this number is a tax, and a transfer to a key another operation. */
const TRANSFER = 5;

@Injectable({ providedIn: 'root' })
export class BreBQueries {
  private readonly service = inject(BreBService);
  private readonly cash = inject(FacadeApi).cashProvider;

  /** Of every kind one. */
  keys = (): QueryObserverOptions<BreBKey[]> & { queryKey: string[] } => ({
    queryKey: [BreBQueryKeys.keys],
    queryFn: this.service.get,
    retry: 1,
  });

  /** What a transfer costs; for no amount nobody is asked. */
  costs = (amount: number): QueryObserverOptions<CostQuote> & { queryKey: unknown[] } => ({
    queryKey: [BreBQueryKeys.transferCost, { amount }],
    queryFn: async () => needed(await this.cash.getCost({ amount, operation_id: TRANSFER })),
    enabled: amount > 0,
    ...untilKnown,
  });
}
