import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { environment } from '@environment';
import { firstValueFrom } from 'rxjs';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList } from '../client/readers';

/** A top-up from a bank account, through the older payment gateway. */
export interface GatewayTransaction {
  Transaction_id: string;
  /** Date and time with a "T" between. */
  Creation_Date: string;
  Amount: number;
  /** The authorisation number of the bank network. */
  Cuss: string;
  Status: 'Aprobada' | 'Pendiente' | 'Rechazada' | 'Fallida';
  /** Asks the gateway for the state. */
  Token: string;
}

export interface GatewayTransactionStatus {
  bankId: string;
  /** Not in the answer: `statusOf` finds it in the gateway's bank list. */
  bankName?: string;
  processorState: 'OK' | 'PENDING' | 'NOT_AUTHORIZED' | 'FAILED';
  amount: { subtotalIva0: number; iva: number };
  created: string;
  currency: string;
  entityCode: string;
  paymentDescription: string;
  ticketNumber: string;
  /** The authorisation number of the bank network. */
  trazabilityCode: string;
  userIp: string;
}

export interface GatewayBank {
  code: string | number;
  name: string;
}

@Injectable({ providedIn: 'root' })
export class PaygatewayProvider {
  private readonly api = inject(ApiProvider);
  private readonly http = inject(HttpClient);

  /** The banks that the gateway knows. */
  getBankList = (): Promise<GatewayBank[]> => {
    const { ENDPOINT_KUSHKI, MERCHANT } = environment.KUSHKI;
    const headers = { 'Public-Merchant-Id': MERCHANT, 'content-type': 'application/json' };
    return firstValueFrom(
      this.http.get<GatewayBank[]>(`${ENDPOINT_KUSHKI}transfer/v1/bankList`, { headers, timeout: 10_000 }),
    );
  };

  /** The state of one top-up, with the name of its bank. */
  async statusOf(token: string, banks: GatewayBank[]): Promise<GatewayTransactionStatus> {
    const answer = await this.getStatusTransaction(btoa(JSON.stringify({ token })));
    const bytes = Uint8Array.from(atob(answer), (char) => char.charCodeAt(0));
    const status = JSON.parse(new TextDecoder().decode(bytes)) as GatewayTransactionStatus;
    const bank = banks.find(({ code }) => String(code) === String(status.bankId));
    return { ...status, bankName: bank?.name };
  }

  /** Takes the Base64 of {"token"} as JSON, gives that of a `GatewayTransactionStatus`. */
  getStatusTransaction = (payload: string) => this.api.PostPse<string>('paygateway/kgetstatus', payload);
  getListTransaction = async (query: {
    user_id: string;
    paygateway: number;
  }): Promise<GatewayTransaction[]> =>
    asList(await this.api.POST('paygateway/listtransaction', query, TOKEN));
  getInitTransaction = (payload: string) => this.api.PostPse<unknown>('paygateway/kinittransaction', payload);
  existTransactionPending = (query: object) =>
    this.api.POST<unknown>('paygateway/existstransactionpending', query, TOKEN);
}
