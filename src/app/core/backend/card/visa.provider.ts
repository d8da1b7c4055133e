import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { backendWords, failureText } from '../client/failure';
import { asList, neededList, unlessRefused, withText } from '../client/readers';
import { CashProvider } from '../money/cash.provider';
import { feeTotal } from '../money/cost-quote';
import { Operation } from '../money/operation';
import type {
  CardCostEntry,
  CardCreationRequest,
  CardInfo,
  CardReason,
  CardRecord,
  CardStatusChange,
  CardTransaction,
  PinValidation,
} from './card.types';

/** The same failure with words for a customer: those of the HTTP client hold the address and its key. */
function inWords(failure: unknown): never {
  const message = backendWords(failure) ?? failureText(failure).message;
  throw Object.assign(failure as object, { message });
}

/** The debit cards of the customer. */
@Injectable({ providedIn: 'root' })
export class VisaProvider {
  private readonly api = inject(ApiProvider);
  private readonly apiV2 = inject(ApiProviderV2);
  private readonly cash = inject(CashProvider);

  /** Fails with the status 403 for a wrong PIN. */
  verifyPin = async (pin: PinValidation) =>
    unlessRefused(await this.api.POST('debitcards/verifytavlopin', pin, TOKEN));
  listCards = async (): Promise<CardRecord[]> =>
    asList(unlessRefused(await this.api.ask('debitcards/list', TOKEN)));
  getInfoCard = async (card: { card_id: CardRecord['card_id']; pin_validation: PinValidation }) =>
    withText(await this.api.POST<CardInfo>('debitcards/getinfo', card, TOKEN), 'card_number');

  getCancelReasons = async (): Promise<CardReason[]> =>
    neededList(await this.api.ask('debitcards/cancel_reasons', TOKEN));
  getLockReasons = async (): Promise<CardReason[]> =>
    neededList(await this.api.ask('debitcards/lock_reasons', TOKEN));
  /** Locks, unlocks or cancels a card. */
  cancelLock = (change: CardStatusChange) => this.api.POST('debitcards/cancel_lock', change, TOKEN);

  /** Asks for a new card. */
  activeCard = (card: CardCreationRequest): Promise<unknown> =>
    this.apiV2.post('debitcards/create_card', card, { withAuth: true }).catch(inWords);
  activePhysicCard = (card: { activation_code: string }) =>
    this.api.POST('debitcards/active_card', card, TOKEN);
  changeCardPin = (card: { pin: string }) => this.api.POST('debitcards/change_card_pin', card, TOKEN);

  getInfoCosts = async (): Promise<CardCostEntry[]> => asList(await this.api.ask('debitcards/costs', TOKEN));
  historicByCardType = async (rows_to_skip: number, rows_to_get: number, type: string) =>
    unlessRefused(
      await this.api.POST<{ historic_items: CardTransaction[] }>(
        `debitcards/historic/${type === 'digital' ? 'ecard' : 'pcard'}`,
        { rows_to_skip, rows_to_get },
        TOKEN,
      ),
    );
  /** The price of taking cash out of a machine. */
  getWithdrawalCost = async () =>
    feeTotal(await this.cash.getCost({ amount: 0, operation_id: Operation.ATM_PHYSICAL_VISA }));
}
