import { computed, inject } from '@angular/core';
import { IdDocumentType } from '../backend/account/account.types';
import { AccountQueries } from './account.queries';
import { injectQuery } from './query';

/** The kind of the account, and whether it can become an ordinary one: `upgrade = injectAccountUpgrade()` */
export function injectAccountUpgrade() {
  const account = inject(AccountQueries);
  const type = injectQuery(account.userTypeAccount);
  const document = injectQuery(account.userDocument);
  return {
    type: computed(() => type().data),
    isPending: computed(() => type().isPending || document().isPending),
    /** Minors cannot. */
    isPossible: computed(
      () => type().data === 'simplified' && Number(document().data?.document_type) === IdDocumentType.CC,
    ),
  };
}
