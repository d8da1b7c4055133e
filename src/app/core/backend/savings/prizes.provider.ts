import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';

/** The message before a registration. */
@Injectable({ providedIn: 'root' })
export class PrizesProvider {
  private readonly api = inject(ApiProvider);

  getUserStatusInfoRegister = () => this.api.ask<unknown>('prizes/presignup/showmessage', TOKEN);
}
