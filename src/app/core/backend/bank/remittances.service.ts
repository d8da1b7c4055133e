import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { ApiProviderV2 } from '../client/api.provider.v2';

/** What a customer shares to be sent money from abroad; the lines come in the order of the backend's answer. */
const SHARE_LABELS = {
  country: 'País de destino',
  name_wallet: 'Nombre de la billetera',
  name: 'Nombre',
  dni: 'Documento de identidad',
  cell_phone: 'Número de celular',
  address: 'Dirección',
};

export type RemittanceAccountInfo = Record<keyof typeof SHARE_LABELS, string>;

/** Money from abroad. */
@Injectable({ providedIn: 'root' })
export class RemittancesService {
  private readonly api = inject(ApiProvider);
  private readonly apiV2 = inject(ApiProviderV2);

  private readonly registration = (): Promise<{ exists: boolean; user_info?: RemittanceAccountInfo }> =>
    this.api.ask('home/remittance/userExists', TOKEN);

  isRegister = async (): Promise<boolean> => (await this.registration()).exists;
  async getAccountData(): Promise<RemittanceAccountInfo | null> {
    const { exists, user_info } = await this.registration();
    return (exists && user_info) || null;
  }
  /** Answers the address of the partner's registration page. */
  newUSer = (accept_terms: boolean): Promise<{ url: string }> =>
    this.apiV2.post('home/remittance/newUser', { accept_terms }, { withAuth: true });

  formatDataForSharing(info?: Partial<RemittanceAccountInfo> | null): string {
    if (!info) return '';
    const lines = Object.entries(info)
      .filter(([field, value]) => value && field in SHARE_LABELS)
      .map(([field, value]) => `${SHARE_LABELS[field as keyof RemittanceAccountInfo]}: ${value}\n`);
    return ['INFORMACIÓN PARA ENVIO\n', ...lines].join('');
  }
}
