import { inject, Injectable } from '@angular/core';
import { formatDate } from '@core/format/dates';
import type { Amount } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { HISTORY } from '@core/navigation/pages/home';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { Overlays } from '@core/overlays/overlays';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';

/** What tells an order from others. Every try with the same record is the same order. */
export interface Order {
  /** The operation. */
  what: string;
  to?: string | number | string[] | null;
  amount: Amount;
  /**
   * Only where the backend carries out each `id` once, however often it is sent: what else belongs to the
   * order. A repeat gets back what the first try was sent with.
   */
  terms?: object;
  /** Where the history lists it: with the transactions unless named. Points and requests are in none of its lists. */
  list?: 'activity' | 'none';
  /** Given by the first try. */
  id?: string;
  owner?: string;
}

interface OpenOrder {
  /** What, to whom, how much. */
  order: string;
  /** Who ordered it; absent where that could not be learnt. */
  owner?: string;
  /** By the clock of the phone, only to be read. */
  date: number;
  terms?: object;
}

/** So many are remembered, whatever the clock says. */
const MOST = 50;

/** By then an equal order is rather the next one than the same: the rent of another month. */
const DAY = 24 * 60 * 60_000;

const BACK = 'Volver';
const OTHER = 'Es otro';
/** These answers send the open order once more. */
const SAME = 'Es el mismo';
const AGAIN = 'Repetir';
const SEE = 'Ver movimientos';

/** What is asked, after the date of the open order. */
const PAID_ONCE = {
  title: '¿Es el mismo envío?',
  text: 'le enviaste este valor a esta persona y el resultado quedó sin confirmar. Si es el mismo envío, no se cobrará de nuevo.',
  answers: [OTHER, SAME],
};
const PAID_LONG_AGO = {
  title: '¿Es otro envío?',
  text: 'le enviaste este valor a esta persona y el resultado quedó sin confirmar. Si no sabes si le llegó, revisa tus movimientos.',
  answers: [OTHER],
};
const PAID_TWICE = {
  title: '¿Repetir la operación?',
  text: 'hiciste esta misma operación y el resultado quedó sin confirmar. Si la repites, puede hacerse dos veces.',
  answers: [BACK, AGAIN],
};

/**
 * Orders of which the customer has not read how they ended. They outlive the session and the process, and
 * the next customer on this phone is not asked about them.
 */
@Injectable({ providedIn: 'root' })
export class OpenOrders {
  private readonly account = inject(AccountQueries);
  private readonly alerts = inject(AlertModalController);
  private readonly loading = inject(LoadingProvider);
  private readonly moves = inject(Moves);
  private readonly overlays = inject(Overlays);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly storage = inject(StorageProvider);
  /** By id: two equal orders can be open at once. */
  private readonly stored = new StoredRecord<Record<string, OpenOrder>>(this.storage, StorageKeys.OpenOrders);

  /**
   * Gives the order its id: a new one, or that of the open one which it repeats. Which of them it is, only
   * the customer knows; false when they turn back. An open one of another day is asked about once.
   */
  async identify(order: Order): Promise<boolean> {
    const session = this.storage.token;
    order.owner = await this.whoOrders();
    if (session !== this.storage.token) return false;
    const equal = Object.entries(await this.stored.read()).filter(([, one]) => isSame(order, one));
    for (const [id, open] of equal.reverse()) {
      const { date, terms } = open!;
      // The clock may have been set meanwhile, also back.
      const isLongAgo = !(Math.abs(Date.now() - date) < DAY);
      const answer = await this.ask(date, isLongAgo, order);
      if (!answer || answer === BACK) return false;
      if (isLongAgo) await this.remove({ id });
      if (answer === OTHER) continue;
      if (answer === SEE) await this.showMovements(order);
      else Object.assign(order, { id, terms });
      return !!order.id;
    }
    order.id = crypto.randomUUID();
    return true;
  }

  /** Answers whether the order was open already: then an earlier try may have been carried out. */
  async add(order: Order): Promise<boolean> {
    const { id = '', owner, terms } = order;
    const { [id]: known, ...others } = await this.stored.read();
    const latest = Object.entries(others).slice(1 - MOST);
    const entry = { order: textOf(order), owner, date: Date.now(), terms };
    await this.write({ ...Object.fromEntries(latest), [id]: entry });
    return !!known;
  }

  remove = async ({ id }: Pick<Order, 'id'>): Promise<void> =>
    this.write({ ...(await this.stored.read()), [id!]: undefined });

  private async ask(date: number, isLongAgo: boolean, { terms, list }: Order): Promise<string | undefined> {
    const paidOnce = isLongAgo ? PAID_LONG_AGO : PAID_ONCE;
    const { title, text, answers } = terms ? paidOnce : PAID_TWICE;
    const choices = list === 'none' ? answers : [SEE, ...answers];
    const { actionName } = await this.alerts.confirm({
      title,
      message: `${formatDate(date, `[El] D [de] MMMM ${isLongAgo ? '[de] YYYY ' : ''}[a las] h:mm a`)} ${text}`,
      actions: choices.map((choice) => ({ title: choice })),
    });
    return actionName;
  }

  private async showMovements({ list }: Order): Promise<void> {
    // The page opens below the window in which money is moved.
    await this.overlays.closeAllModals();
    await this.moves.open(HISTORY, { seleccionadoBotonActividad: list === 'activity' });
  }

  /** The account, which stays the same when its phone number changes. Asked for once in a session. */
  private async whoOrders(): Promise<string | undefined> {
    const id = this.account.userId();
    const known = this.queries.getQueryData<string>(id.queryKey);
    return known ?? this.loading.during(() => this.queries.fetchQuery(id)).catch(() => undefined);
  }

  /** Never fails: a full storage keeps nobody from paying, and makes no accepted order a failed one. */
  private write = (open: Record<string, OpenOrder | undefined>): Promise<void> =>
    this.stored.write(open).catch(() => undefined);
}

const textOf = ({ what, to, amount }: Order): string => JSON.stringify([what, String(to), String(amount)]);

/** Rather one question too many than a payment: who is not known may be anybody. */
const isSame = (order: Order, open?: OpenOrder): boolean =>
  open?.order === textOf(order) && (!open.owner || !order.owner || open.owner === order.owner);
