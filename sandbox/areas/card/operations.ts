import { CardStatus } from '../../../src/app/core/backend/card/card.types.ts';
import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { isSameNumber } from '../../../src/app/core/forms/pin-rules.ts';
import { book, totalOf } from '../../ledger.ts';
import {
  type Call,
  checkAccount,
  checkPin,
  join,
  type Operations,
  refuse,
  signedIn,
} from '../../operations.ts';
import { MINUTE } from '../../time.ts';
import { type Customer, nextNumber, type World } from '../../world.ts';
import { checkDelivery, type Delivery } from './delivery.ts';
import { cardMovements } from './movements.ts';
import { MINIMUM_BALANCE, PRICES, pricesFor } from './prices.ts';
import type { Card } from './state.ts';

/** The code on the back of every physical card. */
const ACTIVATION_CODE = 'TAVLO1';
const DIGITAL = 1;
const { ACTIVE, CANCELLED, LOCKED, REQUESTED } = CardStatus;

interface Proof {
  phone_number: string;
  pin: string;
}

interface Proven {
  card_id: number;
  pin_validation: Proof;
}

interface Change extends Proven {
  card_lock_reason_id: number;
  card_status_id: number;
  others_coment: string | null;
}

interface NewCard extends Delivery {
  account_id: string;
  card_type_id: number;
}

/** The PIN of who is signed in; a wrong one leaves the session alone. */
function checkProof(me: Customer, { phone_number, pin }: Proof): true {
  if (phone_number !== me.phone) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Este número no es el tuyo.');
  checkPin(me, pin, 403);
  return true;
}

/** A card in the state that the operation asks for. */
function cardOf({ cards }: Customer, id: number, status: number): Card {
  const card = cards.find(({ card_id, card_status_id }) => card_id === id && card_status_id === status);
  if (!card) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Tu tarjeta ya cambió. Mira cómo está ahora.');
  return card;
}

/** What was being created is there after a minute: the digital card to be used, the physical one on its way. */
function settled({ cards }: Customer, { now }: World): Card[] {
  for (const card of cards) {
    if (!card.readyAt || card.readyAt > now()) continue;
    card.card_status_id = card.card_type_id === DIGITAL ? ACTIVE : REQUESTED;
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

const reasons = (card_status_id: number, ...descriptions: string[]) =>
  [...descriptions, 'Otra razón'].map((description, index) => ({
    card_lock_reason_id: index === descriptions.length ? 0 : index + 2,
    setting_card_status_id: card_status_id,
    description,
  }));
const LOCK_REASONS = reasons(LOCKED, 'No la encuentro', 'No la voy a usar por un tiempo');
const CANCEL_REASONS = reasons(CANCELLED, 'La perdí', 'Me la robaron', 'Ya no la quiero');
/** Nobody is asked why. */
const UNLOCK = { card_lock_reason_id: 1, setting_card_status_id: ACTIVE };

function checkReason({ card_lock_reason_id: id, card_status_id, others_coment }: Change): void {
  const isOne = [UNLOCK, ...LOCK_REASONS, ...CANCEL_REASONS].some(
    (one) => one.card_lock_reason_id === id && one.setting_card_status_id === card_status_id,
  );
  if (!isOne || (id === 0 && !others_coment))
    throw refuse(409, 'INVALID_REASON', 'Hay un problema|Dinos la razón.');
}

const ownCards = signedIn({
  'GET debitcards/list': (me, _call, world) => settled(me, world).map(shown),
  'POST debitcards/verifytavlopin': (me, { body }: Call<Proof>) => checkProof(me, body),
  'POST debitcards/getinfo': (me, { body }: Call<Proven>) => {
    checkProof(me, body.pin_validation);
    const { card_id } = cardOf(me, body.card_id, ACTIVE);
    return { card_number: String(4000123456788969 + card_id), expedition_date: '09/29', csv: '123' };
  },
  'GET debitcards/lock_reasons': () => LOCK_REASONS,
  'GET debitcards/cancel_reasons': () => CANCEL_REASONS,
  'POST debitcards/cancel_lock': (me, { body }: Call<Change>) => {
    checkProof(me, body.pin_validation);
    checkReason(body);
    const { card_id, card_status_id } = body;
    cardOf(me, card_id, card_status_id === ACTIVE ? LOCKED : ACTIVE).card_status_id = card_status_id;
    return true;
  },
  ...cardMovements,
});

const newCards = signedIn({
  'GET debitcards/costs': pricesFor,
  'POST debitcards/create_card': (me, { body }: Call<NewCard>, world) => {
    const { account_id, card_type_id, delivery_address: address } = body;
    checkAccount(me, account_id);
    const isDigital = card_type_id === DIGITAL;
    if (!isDigital) checkDelivery(me, body);
    if (totalOf(me) < MINIMUM_BALANCE)
      throw refuse(409, 'NOT_ENOUGH_FOUNDS', 'Ahorra un poco más|Tu saldo no alcanza para una tarjeta.');
    const others = me.cards.filter((card) => card.card_type_id !== card_type_id);
    if (me.cards.some((card) => !others.includes(card) && card.card_status_id !== CANCELLED))
      throw refuse(409, 'CARD_EXISTS', 'Ya tienes esta tarjeta|Puedes tener una tarjeta de cada tipo.');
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
    const card = settled(me, world).find(({ card_status_id }) => card_status_id === REQUESTED);
    if (!card || body.activation_code !== ACTIVATION_CODE)
      throw refuse(409, 'INVALID_CODE', 'Código incorrecto|Revisa el código en el reverso de tu tarjeta.');
    card.isUnpacked = true;
    return true;
  },
  'POST debitcards/change_card_pin': (me, { body }: Call<{ pin: string }>) => {
    const card = me.cards.find(
      ({ isUnpacked, card_type_id, card_status_id }) =>
        isUnpacked || (card_type_id !== DIGITAL && card_status_id === ACTIVE),
    );
    if (!card) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Activa primero tu tarjeta.');
    if (!/^\d{4}$/.test(body.pin) || isSameNumber(body.pin))
      throw refuse(409, 'INVALID_PIN', 'Hay un problema|Este PIN es muy fácil de adivinar.');
    Object.assign(card, { pin: body.pin, card_status_id: ACTIVE, isUnpacked: false });
    return true;
  },
});

export const cardOperations: Operations = join(ownCards, newCards);
