/** The identity documents of adults and of minors. */
export const IdDocumentType = { CC: 1, TI: 2 } as const;
export const notation = (documentType: unknown) => (Number(documentType) === IdDocumentType.CC ? 'CC' : 'TI');
/** A minor's card; the type may come as a text. */
export const isMinorsCard = (documentType: unknown) => Number(documentType) === IdDocumentType.TI;

/** The customer's profile. */
export interface UserInfo {
  full_name: string;
  document_type: number;
  document_number: string;
  account_number: string;
  gender_id: number;
  gender_description?: string;
  /** With the calling code: 57 and ten digits. */
  phone_number: string;
  /** Two letters. */
  code_country: string;
  id_country: number;
  email: string;
  /** False until the address is confirmed. */
  email_status: boolean;
}

export interface UserDocument {
  document_type: number;
  document_number: string;
}

/** The money outside the pockets. */
export interface AvailableBalance {
  available_balance: number;
}

export type AccountType = 'ordinary' | 'simplified';
