import { inject, Injectable } from '@angular/core';
import { StorageKeys, StorageProvider } from '../../session/storage.provider';
import { StoredRecord } from '../../session/stored-record';
import { ApiProvider, TOKEN } from '../client/api.provider';
import {
  asList,
  changeFlag,
  needed,
  neededList,
  statusFlag,
  unlessRefused,
  withText,
} from '../client/readers';
import type {
  Balance,
  Caps,
  HistoryPage,
  MoneyOrder,
  OperationLimit,
  OperationLimitChange,
  PointCode,
  PointCodePayment,
  PointCodeQuery,
  PointCodeResult,
} from './money.types';
import { type TransactionRecord, TransactionStatusId } from './transaction.types';

const splitRecipients = <Order extends { recipients?: string | string[] }>(order: Order): Order =>
  typeof order.recipients === 'string' ? { ...order, recipients: order.recipients.split(',') } : order;

/** Cards are registered and removed like money is requested. */
type CardOrder = Pick<MoneyOrder, 'recipients'>;

/** A movement in process still changes, so its details are asked again. */
const isSettled = (details?: TransactionRecord): details is TransactionRecord =>
  !!details?.transaction_type_description && details.status?.statusId !== TransactionStatusId.IN_PROCESS;

/** The main account: balance, limits, money between customers, codes of cash points, movements. */
@Injectable({ providedIn: 'root' })
export class MoneyProvider {
  private readonly api = inject(ApiProvider);
  private readonly stored = new StoredRecord<Record<string, TransactionRecord>>(
    inject(StorageProvider),
    StorageKeys.SettledMovements,
  );
  private readonly settled = this.stored.read();

  getBalance = (): Promise<Balance> => this.api.ask('money/balance', TOKEN);
  getCaps = async () => needed(await this.api.ask<Caps>('money/caps', TOKEN));
  getSalaryCaps = (): Promise<unknown> => this.api.ask('money/salaryCaps', TOKEN);

  getLimits = async () => asList(await this.api.GET('money/limits', TOKEN));
  setLimits = async (top_type_id: number, top_value: number) =>
    statusFlag(await this.api.PUT('money/limits', { top_type_id, top_value }, TOKEN));

  getLimitsByOp = async (): Promise<OperationLimit[]> =>
    asList(unlessRefused(await this.api.ask('money/limits_by_op', TOKEN)));
  getLimitsByOperation = async (operation: { operation_id: number }) =>
    neededList<Partial<OperationLimit>>(await this.api.POST('money/limits_by_op', operation, TOKEN)).at(0);
  setLimitsByOp = async ({ operations_limits }: { operations_limits: OperationLimitChange[] }) =>
    unlessRefused(await this.api.PUT('money/limits_by_op', { operations_limits }, TOKEN));

  request = async (order: MoneyOrder): Promise<{ request_id: string }> =>
    withText(await this.api.POST('money/request', splitRecipients(order), TOKEN), 'request_id');
  putRequest = (answer: object): Promise<{ sequence: string | number }> =>
    this.api.PUT('money/request', answer, TOKEN);
  cancelRequest = (refusal: object): Promise<unknown> => this.api.POST('money/cancelrequest', refusal, TOKEN);
  deleteRequest = async (request_id: string) =>
    changeFlag(await this.api.POST('money/cancelrequest', { request_id }, TOKEN));
  send = (order: MoneyOrder): Promise<{ sequence: string | number }> =>
    this.api.POST('money/send', splitRecipients(order), TOKEN);

  getwithdrawal = (code: PointCodeQuery): Promise<PointCode | null> =>
    this.api.POST('money/getwithdrawalbyid', code, TOKEN);
  payWithdrawal = (payment: PointCodePayment): Promise<PointCodeResult> =>
    this.api.POST('money/payrequestwithdrawal', payment, TOKEN);
  getRequestPay = (code: PointCodeQuery): Promise<PointCode | null> =>
    this.api.POST('money/getpayrequestbypaymentnumber', code, TOKEN);
  payRequestPay = (payment: PointCodePayment): Promise<PointCodeResult> =>
    this.api.POST('money/payrequestpay', payment, TOKEN);
  getRetipagowithdrawal = (code: PointCodeQuery): Promise<PointCode | null> =>
    this.api.POST('money/getwithdrawalpaybyid', code, TOKEN);
  payRetipagoWithdrawal = (payment: PointCodePayment): Promise<PointCodeResult> =>
    this.api.POST('money/payrequestwithdrawalpay', payment, TOKEN);

  history = (filter: unknown, page = 1, items = 10) =>
    this.historyPage('money/userhistoric_v3', filter, page, items);
  newHistory = (filter: unknown, page = 1, items = 10) =>
    this.historyPage('home/historial', filter, page, items);

  private async historyPage(path: string, filter: unknown, page_number: number, items_per_page: number) {
    const query = { page_number, items_per_page, filter };
    const page = unlessRefused(await this.api.POST<HistoryPage | null>(path, query, TOKEN));
    return Array.isArray(page?.historic_items) ? page : { count: 0, historic_items: [] };
  }

  /** The details of one movement; settled ones are kept on the device. */
  async details(transaction_id: string): Promise<TransactionRecord> {
    const settled = await this.settled;
    const kept = settled[transaction_id];
    if (isSettled(kept)) return kept;
    const details = withText(
      await this.api.POST<TransactionRecord>('money/userhistoric/details_v1', { transaction_id }, TOKEN),
      'transaction_type_description',
    );
    if (isSettled(details)) {
      settled[transaction_id] = details;
      await this.stored.write(settled);
    }
    return details;
  }

  getMesg = async (request_id: string): Promise<{ message_id: string }> =>
    withText(await this.api.POST('money/getmessageid', { request_id }, TOKEN), 'message_id');
  setMesg = async (request_id: string, message_id: string) =>
    statusFlag(await this.api.POST('money/savemessageid', { request_id, message_id }, TOKEN));
  validateCahsIn = async (amount: number) =>
    statusFlag(await this.api.POST('money/validatecahsin', { amount }, TOKEN));

  getcardFranchises = (): Promise<unknown> => this.api.ask('money/cardfranchises');
  registerCards = async (cards: CardOrder): Promise<{ request_id: string }> =>
    withText(await this.api.POST('money/registercards', splitRecipients(cards), TOKEN), 'request_id');
  deleteCards = async (cards: CardOrder): Promise<{ request_id: string }> =>
    withText(await this.api.POST('money/deletecards', splitRecipients(cards), TOKEN), 'request_id');
}
