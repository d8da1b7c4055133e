import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { refusedBy } from '@core/backend/client/failure';
import { ApiContext } from '@core/backend/client/http-payload.interceptors';
import { asList, unlessRefused, withText } from '@core/backend/client/readers';
import type { HistoryPage } from '@core/backend/money/money.types';
import { Operation } from '@core/backend/money/operation';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { firstValueFrom, type Observable } from 'rxjs';
import { BreBPreferencesStore } from './bre-b-preferences.store';
import {
  type BreBKey,
  type BreBTransferRequest,
  type KeyResolution,
  KeyStatus,
  type OtpChallenge,
} from './bre-b.types';

type KeyId = Pick<BreBKey, 'breb_key_id'>;
type KeyKind = Pick<BreBKey, 'alias_type_id'>;

/** A block that the customer asks for. */
const SUSPENDED_BY_CLIENT = 2;

/** A transfer to a key in the history, from the application and from the web. */
const TRANSFERS: (number | undefined)[] = [
  Operation.ACH_TRANSFER_BREB_DB_APP,
  Operation.ACH_TRANSFER_BREB_DB_WEB,
];

/** The customer's keys, those of others, and transfers to them. */
@Injectable({ providedIn: 'root' })
export class BreBService {
  private readonly http = inject(HttpClient);
  private readonly preferences = inject(BreBPreferencesStore);

  get = async (): Promise<BreBKey[]> => asList(await this.read('keys/get'));

  // Each change answers the key as it stands now, if anything.
  register = ({ alias_type_id }: KeyKind) => this.change('keys/save', { alias_type_id });
  /** The other kind takes the place of the key. */
  replace = ({ breb_key_id }: KeyId, { alias_type_id }: KeyKind) =>
    this.change('keys/save', { breb_key_id, alias_type_id });
  cancel = ({ breb_key_id }: KeyId) =>
    this.change('keys/save', { breb_key_id, key_status_id: KeyStatus.INACTIVE });
  block = ({ breb_key_id }: KeyId) =>
    this.change('keys/block', { breb_key_id, blocktype: SUSPENDED_BY_CLIENT });
  extend = ({ breb_key_id }: KeyId) => this.change('keys/update-block-date', { breb_key_id });
  unblock = ({ breb_key_id }: KeyId) => this.change('keys/unblock', { breb_key_id });

  /** Sends a code by e-mail. */
  sendOtp = async (): Promise<OtpChallenge> =>
    (await this.read<{ response: OtpChallenge }>('keys/sendotp')).response;
  verifyOtp = async (challenge: OtpChallenge, otp: string): Promise<void> =>
    void (await this.send('keys/verifyotp', { ...challenge, otp }));

  /** The time at the backend, ISO 8601. */
  timestamp = (): Promise<string> => this.read('keys/timestamp');

  /** Who holds the key of somebody else. */
  resolution = async (alias: string): Promise<KeyResolution> =>
    withText(
      await this.send<KeyResolution>('keys/resolution', { alias, received: await this.timestamp() }),
      'handle',
    );

  /** The receipt of a transfer that was accepted; nothing where the history does not show it yet. */
  async transfer(order: BreBTransferRequest): Promise<{ receipt?: TransactionRecord }> {
    const answer = await this.send<{ success?: boolean } | null>('transfer/send', order);
    if (answer?.success === false) throw refusedBy(answer);
    if (!answer?.success) throw new Error('The answer does not say what became of the transfer');
    return { receipt: await this.receiptOf(order).catch(() => undefined) };
  }

  /** The newest movement may be another one: money can arrive in the same second. */
  private async receiptOf({ amount }: BreBTransferRequest): Promise<TransactionRecord | undefined> {
    const page = { items_per_page: 1 };
    const history = this.http.post<HistoryPage>('/home/historial', page, { context: ApiContext });
    const [newest] = (await this.answerOf(history)).historic_items;
    const isIt =
      (newest?.sign ?? '-') === '-' &&
      Number(newest?.amount ?? amount) === amount &&
      TRANSFERS.includes(newest?.operation_id ?? TRANSFERS[0]);
    return isIt ? newest : undefined;
  }

  private read = <Answer>(path: string): Promise<Answer> =>
    this.answerOf(this.http.get<Answer>(`/v1/spi/${path}`, { context: ApiContext }));

  private send = <Answer>(path: string, body: object): Promise<Answer> =>
    this.answerOf(this.http.post<Answer>(`/v1/spi/${path}`, body, { context: ApiContext }));

  private async answerOf<Answer>(request: Observable<Answer>): Promise<Answer> {
    const answer = await firstValueFrom(request);
    unlessRefused(answer);
    return answer;
  }

  private change = async (path: string, change: object): Promise<BreBKey | null> =>
    this.send(path, { ...change, consented: await this.preferences.getConsented() });
}
