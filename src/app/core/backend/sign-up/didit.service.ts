import { inject, Injectable } from '@angular/core';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { isRefusal } from '../client/failure';

export const ValidationSessionStatus = {
  NOT_STARTED: 'NOT_STARTED',
  IN_PROGRESS: 'IN_PROGRESS',
  IN_REVIEW: 'IN_REVIEW',
  APPROVED: 'APPROVED',
  DECLINED: 'DECLINED',
} as const;
export type ValidationSessionStatus = (typeof ValidationSessionStatus)[keyof typeof ValidationSessionStatus];

const REQUIRED = [
  'email',
  'phonenumber',
  'date_of_birth',
  'gender',
  'document_type',
  'last_name',
  'first_name',
  'document_number',
  'date_of_issue',
] as const;

/** A check of the customer's identity, with what the provider read from the document. */
export interface ValidationSession extends Record<(typeof REQUIRED)[number], string> {
  status: ValidationSessionStatus;
  serial_id: string;
  process_id?: string;
  /** A second number of the document; where there is one, it is the one to show. */
  personal_number?: string;
  rh?: string;
}

interface ValidationRequest {
  process_id: string | null;
  document_type: 'CC' | 'TI';
  imei: string;
  device_type_id: 3;
  /** The link to which the provider returns. */
  domain: 'tavlo://didit?';
  email: string;
  phonenumber: string;
}

/** The outside identity check of a registration. What the backend refuses answers nothing; what nobody has judged fails. */
@Injectable({ providedIn: 'root' })
export class DiditService {
  private readonly api = inject(ApiProviderV2);

  createValidationSession = (request: ValidationRequest) =>
    this.post<{ url: string; serial_id: string }>('create', request);

  async getValidationSession(
    request: { serial_id: string } | { phonenumber: string },
  ): Promise<ValidationSession | undefined> {
    const session = await this.post<ValidationSession>(
      'get',
      'phonenumber' in request ? { phonenumber: request.phonenumber.replaceAll(' ', '') } : request,
    );
    return (
      session && {
        ...session,
        status: statusOf(session),
        serial_id: session.serial_id || session.process_id!,
      }
    );
  }

  private async post<Answer>(operation: string, body: object): Promise<Answer | undefined> {
    try {
      return (await this.api.post<Answer | null>(`kycbiometric/session/${operation}`, body)) ?? undefined;
    } catch (failure) {
      if (isRefusal(failure)) return undefined;
      throw failure;
    }
  }
}

/** A review that knows everything about the customer does not hold the registration up. */
const statusOf = (session: ValidationSession) =>
  session.status === ValidationSessionStatus.IN_REVIEW && REQUIRED.every((field) => `${session[field] ?? ''}`)
    ? ValidationSessionStatus.APPROVED
    : session.status;
