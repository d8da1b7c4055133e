import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { withText } from '../client/readers';

export const BanexcoinStatus = { NO_STATUS: 0, APPROVED: 1, PENDING: 3, REJECTED: 4, UNKNOWN: 5 } as const;

export interface CriptoPrecondition {
  /** The partner's page for this customer; without it the customer has to enrol. */
  url?: string;
  banexcoin_status_id: number;
  document_type_id: number;
  /** Of the way to an ordinary account: 0 not begun, 1 done, 2 under validation, 3 to be finished. */
  ordinary_register_status_id: number;
}

interface CriptoAgreement {
  agreement_id: number;
  title: string;
  content: string;
  enum: string;
  url: string | null;
}

export interface CriptoTermsConditions {
  agreements: CriptoAgreement[];
  /** An address. */
  terms_and_conditions: string;
  /** With markup. */
  important_things: string;
}

/** Enrolment with the crypto partner. */
@Injectable({ providedIn: 'root' })
export class CriptoBanexcoinService {
  private readonly api = inject(ApiProvider);

  getPreconditions = (device: { clientIp: string }) =>
    this.api.POST<CriptoPrecondition>('cripto/banexcoin/precondition', device, TOKEN);
  getTermsConditions = () =>
    this.api.ask<CriptoTermsConditions>('cripto/banexcoin/getTermsConditions', TOKEN);
  /** Gives the partner's registration page. */
  acceptTermsConditions = async (consent: { agreements: CriptoAgreement[]; clientIp: string }) =>
    withText(
      await this.api.POST<{ url: string }>('cripto/banexcoin/saveAuthorization', consent, TOKEN),
      'url',
    );
}
