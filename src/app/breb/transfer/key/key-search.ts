import { inject, Injectable } from '@angular/core';
import { NothingDone } from '@core/backend/client/failure';
import { QUERY_CLIENT } from '@core/query/query';
import { BreBQueries } from '../../backend/bre-b.queries';
import { BreBService } from '../../backend/bre-b.service';
import type { KeyResolution } from '../../backend/bre-b.types';

/** Finds who can be paid by a key. */
@Injectable({ providedIn: 'root' })
export class KeySearch {
  private readonly service = inject(BreBService);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly own = inject(BreBQueries);

  /** Nobody pays themselves: the customer's own keys are refused, whatever became of them. */
  async find(alias: string): Promise<KeyResolution> {
    const own = await this.queries.ensureQueryData(this.own.keys());
    if (own.some((key) => key.alias?.toLowerCase() === alias.toLowerCase())) throw new NothingDone();
    return this.service.resolution(alias);
  }
}
