import { inject, Injectable } from '@angular/core';
import { pick } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import type { ListedPerson } from '@core/backend/sign-up/register.provider';
import { Moves } from '@core/navigation/moves';
import { EMAIL_FORM, PEP_PERSON, PEP_QUESTIONS } from '@core/navigation/pages/registration';
import { Busy } from '@core/overlays/busy';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';

/** The older check of the person who is being registered. */
@Injectable({ providedIn: 'root' })
export class PepPerson {
  private readonly registration = inject(FacadeApi).registerProvider;
  private readonly storage = inject(StorageProvider);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  doPepPerson = () =>
    this.busy.run(async () => {
      const person = JSON.parse(await this.storage.get(StorageKeys.ScannedPerson)) as ListedPerson;
      const { person_list } = await this.registration.validateList([
        pick(person, 'document_number', 'names', 'last_names'),
      ]);
      const [check] = person_list;
      await this.moves.open(check.pep_accepted ? EMAIL_FORM : check.is_pep ? PEP_PERSON : PEP_QUESTIONS);
    });
}
