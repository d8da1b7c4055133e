import { inject, Injectable } from '@angular/core';
import { ApiProvider } from '../client/api.provider';
import { pick, statusFlag } from '../client/readers';
import type { ListQuery, SignUpRecord } from './sign-up.types';

/** The older registration. */
@Injectable({ providedIn: 'root' })
export class SignUpProviderV2 {
  private readonly api = inject(ApiProvider);

  do = (data: SignUpRecord) =>
    this.api.POST<unknown>('signup/v2', {
      ...data,
      referrer_phonenumber: localStorage.getItem('phoneNumberRefAux'),
    });
  verifyEmail = async (email: string, log_signup_id: string | null = null) =>
    statusFlag(await this.api.POST('signup/verifyEmail', { email, log_signup_id }));
  validateDocumentInInspector = (query: Omit<ListQuery, 'log_signup_id'>) =>
    this.api.POST<unknown>('signup/savelistquery', pick(query, 'names', 'last_names', 'document_number'));
}
