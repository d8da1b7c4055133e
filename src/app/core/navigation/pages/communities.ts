import type { UserAddress } from '../../backend/account/users.provider';
import type { SurveyModule } from '../../backend/partners/survey.types';
import type { SurveyRef, VaultId, VaultRecord } from '../../backend/savings/pocket.types';
import type { AddressEntry } from '../../query/address-book';
import { homePage } from '../page';

/** With `addCommunity` at those that the customer may join. */
export const COMMUNITIES = homePage<{ addCommunity?: boolean }>('community-list');
export const COMMUNITY = homePage<{
  community: VaultRecord;
  action?: string;
  isHome?: boolean;
  isAlly?: boolean;
  isChest?: boolean;
}>('community-list/community-details-active');
/** One that the customer may join, as its details tell. */
export const OPEN_COMMUNITY = homePage<{
  community: VaultRecord;
  action?: string;
  vault_id?: VaultId;
  isHome?: boolean;
}>('community-list/community-details-inactive');
export const COMMUNITY_TERMS = homePage<{
  community: VaultRecord;
  /** A `CommunityAction`. */
  action?: string;
  vault_id?: VaultId;
  isRegister?: boolean;
  isBanexCoin?: boolean;
}>('community-list/community-details-active/community-terms');
export const COMMUNITY_AWARDS = homePage<{ community: VaultRecord }>(
  'community-list/community-details-active/community-awards',
);
export const COMMUNITY_ANSWERS = homePage<{ community: VaultRecord }>(
  'community-list/community-details-active/community-faq',
);

/** What the pages around a marketplace hand on. */
export interface MarketplaceParams {
  provider?: string | number;
  lat?: number;
  lng?: number;
  uid?: string;
  /** Where purchases go; the first of all. */
  address?: UserAddress;
  listDirections?: UserAddress[];
  community?: VaultRecord;
}
export interface MarketplaceAddressParams extends MarketplaceParams {
  flowType?: 'create' | 'delete';
  request?: AddressEntry;
}
export const MARKETPLACE = homePage<{ special: MarketplaceParams }>('community-marketplace');
/** Takes an address first. */
export const MARKETPLACE_ADDRESS = homePage<{ special: MarketplaceParams }>('community-add-address');
/** Takes the PIN that makes an address the main one. */
export const MARKETPLACE_PIN = homePage<{ special: MarketplaceAddressParams }>('community-confirm-pin');

/** A questionnaire of a community about the customer's finances, and the community. */
export interface DiagnosisParams {
  cofre: VaultRecord;
  survey: SurveyRef;
}
interface Diagnosis {
  params: DiagnosisParams;
}
interface DiagnosisModule {
  params: DiagnosisParams & { module: SurveyModule };
}

/** For who has not seen yet what it is. */
export const FIRST_DIAGNOSIS = homePage<Diagnosis>(
  'community-list/community-details-active/financial-diagnosis-first',
);
export const DIAGNOSIS = homePage<Diagnosis>(
  'community-list/community-details-active/financial-diagnosis-list',
);
export const DIAGNOSIS_MODULE = homePage<DiagnosisModule>(
  'community-list/community-details-active/financial-diagnosis-start',
);
export const DIAGNOSIS_QUESTIONS = homePage<DiagnosisModule>(
  'community-list/community-details-active/financial-questions',
);
export const DIAGNOSIS_RESULT = homePage<Diagnosis>(
  'community-list/community-details-active/financial-result',
);

/** The community of the partner who lends money; it is kept under `community` in the preferences. */
export const PARTNER_CREDIT = homePage('rirur');
/** The community that is applied to is kept under `communityInactive`. */
export const CREDIT_APPLICATION = homePage('rirur-form');
/** With any text in `hideFooter` only to read. */
export const CREDIT_CONTRACT = homePage<{ hideFooter?: string }>('rirur-terms');
export const CREDIT_COMMUNITY_TERMS = homePage<{ community: VaultRecord }>('rirur-terms-active');
/** The customer has told the partner that they are interested. */
export const PREREGISTERED = homePage('rirur-success-preregister');

/** What the crypto partner offers, and the way to an account there. */
export const CRYPTO = homePage('mundo-cripto');
/** With what the partner says of the customer so far. */
export const CRYPTO_TERMS = homePage<{ banexcoin_status_id: number }>('mundo-cripto/terms-conditions');
/** The customer has left the partner's registration, finished or not. */
export const CRYPTO_PENDING = homePage('mundo-cripto/registration-pending');
/** The partner looks at the application. */
export const CRYPTO_WAITING = homePage('mundo-cripto/registration-pending-banexcoin');
export const CRYPTO_REJECTED = homePage('mundo-cripto/registration-error');
