export interface RegistrationWorld {
  /** Phones that may not register. */
  bannedDevices: string[];
  /** Document numbers of politically exposed persons. */
  exposedPersons: string[];
  identitySessions: IdentitySession[];
}

/** What the identity provider knows of one verification. */
export interface IdentitySession {
  serial_id: string;
  process_id: unknown;
  status: 'NOT_STARTED' | 'IN_PROGRESS' | 'IN_REVIEW' | 'APPROVED' | 'DECLINED';
  /** The link back to the application, up to the query. */
  domain: string;
  document_type: string;
  email: string;
  /** Without the calling code. */
  phonenumber: string;
  /** What was read from the document. */
  person?: Record<string, string>;
}

export const registrationWorld = (): RegistrationWorld => ({
  bannedDevices: [],
  exposedPersons: ['1000000099'],
  identitySessions: [],
});
