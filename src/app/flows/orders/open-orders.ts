import { inject, Injectable } from '@angular/core';
import { formatDate } from '@core/format/dates';
import type { Amount } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { HISTORY } from '@core/navigation/pages/home';
import { Overlays } from '@core/overlays/overlays';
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
  /** Given by the first try. */
  id?: string;
}

interface OpenOrder {
  /** Who ordered what, to whom, how much. */
  order: string;
  date: number;
  terms?: object;
}

/** By then the customer has seen in the movements what became of it. */
const WEEK = 7 * 24 * 60 * 60_000;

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
const PAID_TWICE = {
  title: '¿Repetir la operación?',
  text: 'hiciste esta misma operación y el resultado quedó sin confirmar. Si la repites, puede hacerse dos veces.',
  answers: ['Volver', AGAIN],
};

/**
 * Orders of which the customer has not read how they ended. They outlive the session and the process, and
 * the next customer on this phone is not asked about them.
 */
@Injectable({ providedIn: 'root' })
export class OpenOrders {
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly overlays = inject(Overlays);
  private readonly storage = inject(StorageProvider);
  /** By id: two equal orders can be open at once. */
  private readonly stored = new StoredRecord<Record<string, OpenOrder>>(this.storage, 'openOrders');

  /**
   * Gives the order its id: a new one, or that of the open one which it repeats. Which of them it is, only
   * the customer knows; false when they turn back.
   */
  async identify(order: Order): Promise<boolean> {
    const text = await this.textOf(order);
    const [id, open] =
      Object.entries(await this.read())
        .filter(([, one]) => one.order === text)
        .at(-1) ?? [];
    const answer = open ? await this.ask(open.date, order.terms ? PAID_ONCE : PAID_TWICE) : OTHER;
    if (answer === OTHER) order.id = crypto.randomUUID();
    if (answer === SAME || answer === AGAIN) Object.assign(order, { id, terms: open?.terms });
    if (answer === SEE) {
      // The page opens below the window in which money is moved.
      await this.overlays.closeAllModals();
      await this.moves.open(HISTORY);
    }
    return !!order.id;
  }

  /** Answers whether the order was open already: then an earlier try may have been carried out. */
  async add(order: Order): Promise<boolean> {
    const open = await this.read();
    const id = order.id!;
    const entry = { order: await this.textOf(order), date: Date.now(), terms: order.terms };
    await this.write({ ...open, [id]: entry });
    return id in open;
  }

  remove = async ({ id }: Order): Promise<void> => this.write({ ...(await this.read()), [id!]: undefined });

  private async ask(date: number, { title, text, answers }: typeof PAID_ONCE): Promise<string | undefined> {
    const choices = [SEE, ...answers];
    const { actionName } = await this.alerts.confirm({
      title,
      message: `${formatDate(date, '[El] D [de] MMMM [a las] h:mm a')} ${text}`,
      actions: choices.map((choice) => ({ title: choice })),
    });
    return actionName;
  }

  private async textOf({ what, to, amount }: Order): Promise<string> {
    const customer = await this.storage.get(StorageKeys.Phone).catch(() => undefined);
    return JSON.stringify([customer, what, String(to), String(amount)]);
  }

  private async read(): Promise<Record<string, OpenOrder>> {
    const kept = Object.entries(await this.stored.read());
    return Object.fromEntries(
      kept.filter((entry): entry is [string, OpenOrder] => Date.now() - (entry[1]?.date ?? 0) < WEEK),
    );
  }

  /** Never fails: a full storage keeps nobody from paying, and makes no accepted order a failed one. */
  private write = (open: Record<string, OpenOrder | undefined>): Promise<void> =>
    this.stored.write(open).catch(() => undefined);
}
