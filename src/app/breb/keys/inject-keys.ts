import { computed, inject } from '@angular/core';
import { injectQuery } from '@core/query/query';
import { BreBQueries } from '../backend/bre-b.queries';
import type { KeyStatus } from '../backend/bre-b.types';

/** The customer's keys in some states: `keys = injectKeys(KeyStatus.ACTIVE)` */
export function injectKeys(...states: KeyStatus[]) {
  const query = injectQuery(inject(BreBQueries).keys);
  return {
    /** Absent until they are known; what is there stays when a reload fails. */
    listed: computed(() => query().data?.filter(({ key_status_id }) => states.includes(key_status_id))),
    isFailed: computed(() => query().isError),
    reload: () => void query().refetch(),
  };
}
