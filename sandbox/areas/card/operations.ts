import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book } from '../../ledger.ts';
import { type Call, checkPin, join, type Operations, refuse, signedIn } from '../../operations.ts';
import { MINUTE } from '../../time.ts';
import { type Customer, nextNumber, type World } from '../../world.ts';
import { cardMovements } from './movements.ts';
import { PRICES, pricesFor } from './prices.ts';
import type { Card } from './state.ts';

/** The code on the back of every physical card. */
const ACTIVATION_CODE = 'TAVLO1';
const DIGITAL = 1;

interface Proven {
  card_id: number;
  pin_validation: { pin: string };
}

function cardOf({ cards }: Customer, id: number): Card {
  const card = cards.find(({ card_id }) => card_id === id);
  if (!card) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Esta tarjeta ya no existe.');
  return card;
}

/** What was being created is there after a minute: the digital card to be used, the physical one on its way. */
function settled({ cards }: Customer, { now }: World): Card[] {
  for (const card of cards) {
    if (!card.readyAt || card.readyAt > now()) continue;
    card.card_status_id = card.card_type_id === DIGITAL ? 1 : 6;
    delete card.readyAt;
  }
  return cards;
}

const shown = ({ card_id, card_type_id, card_status_id, ...card }: Card) => ({
  card_id,
  card_type_id,
  card_status_id,
  address: card.address,
  pb_description: card.pb_description,
  last_transaction_amount: card.last_transaction_amount,
  last_transaction_date: card.last_transaction_date,
  location_name: card.location_name,
});

const reasons =
  (card_status_id: number, ...descriptions: string[]) =>
  () =>
    [...descriptions, 'Otra razón'].map((description, index) => ({
      card_lock_reason_id: index === descriptions.length ? 0 : index + 2,
      setting_card_status_id: card_status_id,
      description,
    }));

const ownCards = signedIn({
  'GET debitcards/list': (me, _call, world) => settled(me, world).map(shown),
  /** A wrong PIN leaves the session alone. */
  'POST debitcards/verifytavlopin': (me, { body }: Call<{ pin: string }>) => {
    checkPin(me, body.pin, 403);
    return true;
  },
  'POST debitcards/getinfo': (me, { body }: Call<Proven>) => {
    checkPin(me, body.pin_validation.pin, 403);
    const { card_id } = cardOf(me, body.card_id);
    return { card_number: String(4000123456788969 + card_id), expedition_date: '09/29', csv: '123' };
  },
  'GET debitcards/lock_reasons': reasons(7, 'No la encuentro', 'No la voy a usar por un tiempo'),
  'GET debitcards/cancel_reasons': reasons(2, 'La perdí', 'Me la robaron', 'Ya no la quiero'),
  'POST debitcards/cancel_lock': (me, { body }: Call<Proven & { card_status_id: number }>) => {
    checkPin(me, body.pin_validation.pin, 403);
    cardOf(me, body.card_id).card_status_id = body.card_status_id;
    return true;
  },
  ...cardMovements,
});

const newCards = signedIn({
  'GET debitcards/costs': pricesFor,
  'POST debitcards/create_card': (
    me,
    { body }: Call<{ card_type_id: number; delivery_address?: string }>,
    world,
  ) => {
    const { card_type_id, delivery_address: address } = body;
    const others = me.cards.filter((card) => card.card_type_id !== card_type_id || card.card_status_id !== 2);
    if (others.some((card) => card.card_type_id === card_type_id))
      throw refuse(409, 'CARD_EXISTS', 'Ya tienes esta tarjeta|Puedes tener una tarjeta de cada tipo.');
    const isDigital = card_type_id === DIGITAL;
    book(world, me, {
      operation: Operation.PAY_DELIVERY,
      sign: '-',
      amount: isDigital ? PRICES.VIRTUAL : PRICES.PHYSICAL,
      title: `Expedición tarjeta VISA ${isDigital ? 'digital' : 'física'}`,
      party: 'Tavlo',
    });
    me.cards = [
      ...others,
      {
        card_id: nextNumber(world),
        card_type_id,
        card_status_id: isDigital ? 9 : 10,
        readyAt: world.now() + MINUTE,
        address,
      },
    ];
    return true;
  },
  'POST debitcards/active_card': (me, { body }: Call<{ activation_code: string }>, world) => {
    const card = settled(me, world).find(({ card_status_id }) => card_status_id === 6);
    if (!card || body.activation_code !== ACTIVATION_CODE)
      throw refuse(409, 'INVALID_CODE', 'Código incorrecto|Revisa el código en el reverso de tu tarjeta.');
    card.isUnpacked = true;
    return true;
  },
  'POST debitcards/change_card_pin': (me, { body }: Call<{ pin: string }>) => {
    const card = me.cards.find((one) => one.isUnpacked);
    if (!card) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Activa primero tu tarjeta.');
    card.pin = body.pin;
    if (card.card_status_id === 6) card.card_status_id = 1;
    return true;
  },
});

export const cardOperations: Operations = join(ownCards, newCards);
