export interface CountryRecord {
  list_id: string;
  description: string;
  /** The picture's address. */
  flag: string;
  /** The calling code, digits only. */
  idd_root: string;
  /** Two letters. */
  code: string;
}

export interface GenderRecord {
  id: number;
  name: string;
  description?: string;
}

export interface DocumentTypeRecord {
  id: number;
  description: string;
  /** "CC", "TI" (the card of a minor) and others. */
  notation: string;
}

/** The device at the beginning of a registration. */
export interface SignUpLog {
  ip: string;
  imei: string;
  phone_number: string;
  /** Of an installed application: what led to it, and its version. */
  name_company?: string;
  version_company?: string;
}

export interface DocumentCheck {
  document: string;
  document_type_id: number | string;
  document_expedition_date: string;
  log_id: string | null;
}

export interface DocumentCheckAnswer {
  names?: string | null;
  lastnames?: string | null;
  expedition_date?: string | null;
  /** A politically exposed person. */
  pep: boolean;
  rlevel: number;
}

export interface DocumentValidation {
  document_number: string;
  document_type: number | string;
  expedition_date: string;
  birth_date: string;
  count_attempts: number;
  origen_data: string;
  ip: string;
  imei: string;
  log_signup_id: string;
}

/** The letter Ñ may come as "&#209;". */
export interface ValidatedNames {
  first_name: string;
  second_name: string | null;
  first_last_name: string;
  second_last_name: string | null;
}

/** What the barcode of an identity card says; 1770 and "error" are failures. */
export interface BarcodeAnswer {
  errorCode?: string;
  status?: string;
  data?: { birthDay: string; documentId: string };
}

export type CifinQuery = Pick<
  DocumentValidation,
  'document_number' | 'document_type' | 'expedition_date' | 'birth_date' | 'log_signup_id'
>;

export interface ListQuery {
  names: string;
  last_names: string;
  document_number: string;
  log_signup_id: string | null;
}

/** A new customer. */
export interface SignUpRecord {
  phone_number: string;
  last_names: string;
  names: string;
  document_id: string;
  document_number: string;
  /** The day on which the document was issued. */
  document_expiration_date: string;
  birth_date: string;
  gender_id: string;
  pin: string;
  email: string;
  /** The guardian of a minor. */
  parent_info: { email: string; names: string; last_names: string } | null;
  id_country: number;
}
