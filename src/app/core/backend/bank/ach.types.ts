export const AchAccountType = { savings: 20, checking: 21, electronic: 22 } as const;

export interface AchBank {
  bank_id: number;
  bank_name: string;
}

export interface AchDocumentType {
  id: number;
  notation: string;
  description: string;
}

export interface NewAchAccount {
  /** The customer's own name for the account. */
  ach_account_alias: string;
  ach_account_number: string;
  ach_bank_id: number;
  ach_account_type: number;
  beneficiary_names: string;
  /** Companies have none. */
  beneficiary_lastnames?: string;
  beneficiary_document_number: string;
  beneficiary_document_type: number;
}

export interface AchAccount extends NewAchAccount {
  ach_account_id: string;
  ach_account_type_description: string;
  ach_account_status: string;
  ach_account_status_id: number;
  ach_bank_name: string;
  /** The address of the bank's logo. */
  bank_icon: string;
  beneficiary_document_type_desc: string;
}
