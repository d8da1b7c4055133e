import type { SurveyModule } from '../../backend/partners/survey.types';
import type { SurveyRef, VaultId, VaultRecord } from '../../backend/savings/pocket.types';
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

/** A questionnaire of a community about the customer's finances, and the community. */
export interface DiagnosisParams {
  cofre: VaultRecord;
  survey: SurveyRef;
}
type Diagnosis = { params: DiagnosisParams };
type DiagnosisModule = { params: DiagnosisParams & { module: SurveyModule } };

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
export const CREDIT_APPLICATION = homePage('rirur-form');
/** The customer has told the partner that they are interested. */
export const PREREGISTERED = homePage('rirur-success-preregister');

/** The crypto partner looks at the application of a customer. */
export const CRYPTO_PENDING = homePage('mundo-cripto/registration-pending');
