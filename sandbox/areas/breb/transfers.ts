import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book, nameOf } from '../../ledger.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import { KeyStatus, keysOf } from './state.ts';

const MOST = 5_000_000;

/** As movements tell it. */
const Outcome = { done: 2, returned: 7, 'in process': 8 } as const;

interface Holder {
  key: string;
  bank: string;
  names: [firstName: string, secondName: string, lastName: string, secondLastName: string];
  business?: string;
  /** What becomes of money that is sent here. */
  outcome: keyof typeof Outcome;
  /** Of this company. */
  customer?: Customer;
}

/** Elsewhere. */
const OTHERS: Holder[] = [
  { key: '3157778899', bank: 'Banco Andino', names: ['JULIÁN', '', 'PARDO', 'RÍOS'], outcome: 'done' },
  {
    key: 'sofia@correo.co',
    bank: 'Banco Cordillera',
    names: ['Sofía', 'Inés', 'Marín', ''],
    outcome: 'in process',
  },
  { key: '1015223344', bank: 'Banco Andino', names: ['Ernesto', '', 'Vélez', 'Luna'], outcome: 'returned' },
  {
    key: '@SANJOSE',
    bank: 'Banco Cordillera',
    names: ['', '', '', ''],
    business: 'Panadería San José',
    outcome: 'done',
  },
];

const holdersOf = (world: World): Holder[] => [
  ...OTHERS,
  ...world.customers.flatMap((customer) =>
    keysOf(customer, world)
      .filter(({ key_status_id }) => key_status_id === KeyStatus.ACTIVE)
      .map(({ alias }): Holder => {
        const names: Holder['names'] = [customer.names, '', customer.lastNames, ''];
        return { key: alias, bank: 'Tavlo', names, outcome: 'done', customer };
      }),
  ),
];

const handleOf = ({ key }: Holder) => `spi:${key.toLowerCase()}`;

/** Who else has a key, in small letters or in capitals. */
function find(me: Customer, world: World, alias: string): Holder {
  const holder = holdersOf(world).find(({ key }) => key.toLowerCase() === alias.toLowerCase());
  if (!holder) throw refuse(404, 'NOT_FOUND', 'Llave no encontrada|Esta llave no existe.');
  if (holder.customer === me)
    throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|No puedes transferir a tu misma llave.');
  return holder;
}

/** What was still in process arrives. */
export function endTransfers({ customers }: World): void {
  for (const movement of customers.flatMap(({ movements }) => movements))
    if (movement.operation === 71 && movement.status === Outcome['in process'])
      movement.status = Outcome.done;
}

interface Order {
  amount: number;
  target: string;
  account_id: string;
  key: string;
}

export const keyTransfers: Operations = signedIn({
  'POST v1/spi/keys/resolution': (me, { body }: Call<{ alias: string; received: string }>, world) => {
    const holder = find(me, world, body.alias);
    if (!Date.parse(body.received)) throw refuse(422, 'INVALID_FIELD', 'Hay un problema|Intenta de nuevo.');
    const [firstName, secondName, lastName, secondLastName] = holder.names;
    return {
      handle: handleOf(holder),
      labels: {
        type: holder.business ? 'BUSINESS' : 'PERSON',
        name: holder.business,
        firstName,
        secondName,
        lastName,
        secondLastName,
        aliasValue: holder.key,
        bankName: holder.bank,
      },
    };
  },

  'POST v1/spi/transfer/send': (me, { body }: Call<Order>, world) => {
    const { amount, target, account_id } = body;
    const holder = find(me, world, body.key);
    if (handleOf(holder) !== target || account_id !== me.id || !Number.isInteger(amount))
      throw refuse(422, 'INVALID_FIELD', 'Hay un problema|Esta transferencia no es posible.');
    if (amount > MOST) return { success: false, message: 'Superas el valor máximo por transferencia.' };

    const { customer, key, names, business, outcome } = holder;
    const before = me.balance;
    book(world, me, {
      operation: Operation.ACH_TRANSFER_BREB_DB_APP,
      sign: '-',
      amount,
      title: 'Transferencia enviada BreB',
      party: business ?? names.filter(Boolean).join(' '),
      key,
      status: Outcome[outcome],
    });
    if (outcome === 'returned') me.balance = before;
    if (customer)
      book(world, customer, {
        operation: Operation.ACH_TRANSFER_BREB_CR,
        sign: '+',
        amount,
        title: 'Transferencia recibida BreB',
        party: nameOf(me),
      });
    return { success: true, message: '' };
  },
});
