import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from './api.provider';
import { asList } from './readers';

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
  /** Not in the answer: the page adds it from the gateway's bank list. */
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

@Injectable({ providedIn: 'root' })
export class PaygatewayProvider {
  private readonly api = inject(ApiProvider);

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
