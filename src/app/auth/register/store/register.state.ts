import type { CountryRecord } from '@core/backend/sign-up/sign-up.types';
import { createAction, createReducer, on, props } from '@ngrx/store';

export interface RegisterDocumentData {
  birthDate: string;
  /** 1 male, 2 female. */
  genderId: number;
  documentTypeId: number;
  lastName: string;
  name: string;
  documentNumber: string;
  /** Only some documents have one; it is then the number to show. */
  personalNumber?: string;
  rh: string;
  expeditionDate: string;
}

export interface RegisterParentalInfo {
  name: string;
  lastName: string;
  email: string;
}

/** What a new customer has told so far; it leaves the phone in one request at the very end. */
export interface RegisterState {
  email: string;
  /** As typed, without the calling code. */
  phone: string;
  ip: string;
  imei: string;
  pin: string;
  /** The backend's number for this registration. */
  idLog: string | null;
  country: CountryRecord | null;
  countryCode: string | null;
  referalCode: string | null;
  documentData?: RegisterDocumentData;
  /** A politically exposed person. */
  isPep?: boolean;
  /** The guardian of a minor. */
  parentalInfo?: RegisterParentalInfo;
  /** "MID" and "HIGH" keep the customer from the manual form. */
  riskLevel?: string;
  documentTypePartial?: number;
  selectedDocumentType?: number;
}

const EMPTY: RegisterState = {
  email: '',
  phone: '',
  ip: '',
  imei: '',
  pin: '',
  idLog: null,
  country: null,
  countryCode: null,
  referalCode: null,
};

export const resetUser = createAction('[Register] reset user');
export const setPartial = createAction(
  '[Register] set partial data',
  props<{ data: Partial<RegisterState> }>(),
);
export const setReferalcode = createAction(
  '[Register] set referal code',
  props<{ referalCode: string | null }>(),
);
export const setPhone = createAction('[Register] set user phone', props<{ phone: string }>());
export const setEmail = createAction('[Register] set user email', props<{ email: string }>());
export const setRiskLevel = createAction('[Register] set user risk level', props<{ riskLevel?: string }>());
export const setImei = createAction('[Register] set device imei', props<{ imei: string }>());
export const setPin = createAction('[Register] set account pin', props<{ pin: string }>());
export const setDocumentData = createAction(
  '[Register] set document data',
  props<{ data: RegisterDocumentData; isPep?: boolean }>(),
);
export const setParentalInfo = createAction(
  '[Register] set parental info',
  props<{ data: RegisterParentalInfo }>(),
);
export const setSelectedDocumentType = createAction(
  '[Register] set selected document type',
  props<{ documentType: number }>(),
);
export const setDocumentTypePartial = createAction(
  '[Register] set document type',
  props<{ documentType: number }>(),
);

export const registerReducer = createReducer(
  EMPTY,
  on(resetUser, () => EMPTY),
  on(setPartial, (state, { data }) => ({ ...state, ...data })),
  on(setReferalcode, (state, { referalCode }) => ({ ...state, referalCode })),
  on(setPhone, (state, { phone }) => ({ ...state, phone })),
  on(setEmail, (state, { email }) => ({ ...state, email })),
  on(setRiskLevel, (state, { riskLevel }) => ({ ...state, riskLevel })),
  on(setImei, (state, { imei }) => ({ ...state, imei })),
  on(setPin, (state, { pin }) => ({ ...state, pin })),
  on(setDocumentData, (state, { data, isPep }) => ({ ...state, documentData: data, isPep })),
  on(setParentalInfo, (state, { data }) => ({ ...state, parentalInfo: data })),
  on(setSelectedDocumentType, (state, { documentType }) => ({
    ...state,
    selectedDocumentType: documentType,
  })),
  on(setDocumentTypePartial, (state, { documentType }) => ({ ...state, documentTypePartial: documentType })),
);
