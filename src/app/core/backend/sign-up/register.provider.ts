import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';

export interface ListedPerson {
  document_number: string;
  names: string;
  last_names: string;
}

/** What the lists of politically exposed persons say. */
interface PersonCheck {
  is_pep: boolean;
  has_six_months: boolean;
  pep_accepted: boolean;
}

interface RegisterStatus {
  pending: boolean;
  /** 0: not begun, 2: under validation, 3: to be finished on the partner's page. */
  ordinarysignupstatus_id: number;
}

/** Of the way from a simplified to an ordinary account. */
@Injectable({ providedIn: 'root' })
export class RegisterProvider {
  private readonly api = inject(ApiProvider);

  /** One check for each person, in the same order. */
  validateList = (person_list: ListedPerson[]) =>
    this.api.POST<{ person_list: PersonCheck[] }>('ordinaryRegister/validationLists', { person_list });
  getRegisterStatus = () => this.api.ask<RegisterStatus>('ordinaryRegister/getRegisterStatus', TOKEN);
  saveAnswerUserPep = (answers: object) =>
    this.api.POST<unknown>('ordinaryRegister/saveUserPepAnswers', answers, TOKEN);
  saveUserAnswersPep = async (answers: number[]) => void (await this.saveAnswerUserPep({ answers }));
  getBanexcoinStatus = () => this.api.ask<unknown>('ordinaryRegister/banexcoin/getstatus', TOKEN);
  typeAccount = () => this.api.ask<unknown>('ordinaryRegister/typeAccounts', TOKEN);
}
