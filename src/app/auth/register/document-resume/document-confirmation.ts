import { inject, Injectable } from '@angular/core';
import { IdDocumentType } from '@core/backend/account/account.types';
import { FacadeApi } from '@core/backend/facade-api';
import type { DocumentCheckAnswer } from '@core/backend/sign-up/sign-up.types';
import { Moves } from '@core/navigation/moves';
import { PEP_PERSON } from '@core/navigation/pages/registration';
import { GUARDIAN, NEW_PIN } from '../pages';
import { SignUpEvents } from '../sign-up-events';
import { selectDocumentTypeId, selectIdLog, selectIsPep } from '../store/register.selectors';
import { type RegisterDocumentData, setDocumentData } from '../store/register.state';
import { RegisterStore } from '../store/register.store';

type Name = 'name' | 'lastName';
type KnownDocument = Omit<RegisterDocumentData, Name> & Partial<Pick<RegisterDocumentData, Name>>;

/** The step from an identity document to whatever its owner has to tell next. */
@Injectable({ providedIn: 'root' })
export class DocumentConfirmation {
  private readonly signUp = inject(FacadeApi).signUpProvider;
  private readonly events = inject(SignUpEvents);
  private readonly moves = inject(Moves);
  private readonly register = inject(RegisterStore);
  private readonly idLog = this.register.select(selectIdLog);
  private readonly isPep = this.register.select(selectIsPep);
  private readonly documentTypeId = this.register.select(selectDocumentTypeId);

  /** Has the backend check the document, and keeps the names and the date that it knows. */
  async check(data: KnownDocument): Promise<DocumentCheckAnswer> {
    const answer = await this.signUp.checkDocument({
      document: data.documentNumber,
      document_type_id: data.documentTypeId,
      log_id: this.idLog(),
      document_expedition_date: `${data.expeditionDate.split('T')[0]}T00:00:00`,
    });
    const kept = {
      ...data,
      personalNumber: undefined,
      name: answer.names ?? data.name ?? '',
      lastName: answer.lastnames ?? data.lastName ?? '',
      expeditionDate: answer.expedition_date ?? data.expeditionDate,
    };
    this.register.dispatch(setDocumentData({ data: kept, isPep: answer.pep }));
    return answer;
  }

  /** The same for what the customer has confirmed. */
  async confirm(data: KnownDocument): Promise<void> {
    await this.check(data);
    this.events.log('ID validated', {
      'ID ok': true,
      'ID not found in service': 'Error by verification provider',
      'ID confirmed by user': true,
    });
  }

  goOn(): Promise<boolean> {
    const isMinor = this.documentTypeId() === IdDocumentType.TI;
    return this.moves.open(this.isPep() ? PEP_PERSON : isMinor ? GUARDIAN : NEW_PIN);
  }
}
