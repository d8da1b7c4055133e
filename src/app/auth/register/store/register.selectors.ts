import type { RegisterState } from './register.state';

type Selector<Value> = (state: RegisterState) => Value;
const field =
  <Name extends keyof RegisterState>(name: Name): Selector<RegisterState[Name]> =>
  (state) =>
    state[name];

export const selectRegisterState: Selector<RegisterState> = (state) => state;
export const selectEmail = field('email');
export const selectReferalCode = field('referalCode');
export const selectSelectedDocumentType = field('selectedDocumentType');
export const selectDocumentTypePartial = field('documentTypePartial');
export const selectPhone = field('phone');
export const selectCountry = field('country');
export const selectCountryCode = field('countryCode');
export const selectIdLog = field('idLog');
export const selectIpAddress = field('ip');
export const selectIsPep = field('isPep');
export const selectRiskLevel = field('riskLevel');

/** With the calling code: no number is known without it. */
export const selectFullPhoneNumber: Selector<string> = ({ countryCode, phone }) =>
  countryCode ? countryCode + phone : '';
/** The same in digits. */
export const selectRawPhoneNumber: Selector<string> = (state) =>
  selectFullPhoneNumber(state).replaceAll(' ', '').replace('+', '');

export const selectName: Selector<string | undefined> = (state) => state.documentData?.name;
export const selectLastName: Selector<string | undefined> = (state) => state.documentData?.lastName;
export const selectFullName: Selector<string> = (state) =>
  [selectName(state), selectLastName(state)].filter(Boolean).join(' ');
export const selectDocumentNumber: Selector<string | undefined> = (state) =>
  state.documentData?.documentNumber;
export const selectDisplayDocumentNumber: Selector<string | undefined> = (state) =>
  state.documentData?.personalNumber || selectDocumentNumber(state);
export const selectDocumentTypeId: Selector<number | undefined> = (state) =>
  state.documentData?.documentTypeId;
export const selectGenderId: Selector<number | undefined> = (state) => state.documentData?.genderId;
export const selectBirthDate: Selector<string | undefined> = (state) => state.documentData?.birthDate;
export const selectExpeditionDate: Selector<string | undefined> = (state) =>
  state.documentData?.expeditionDate;
