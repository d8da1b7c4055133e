import { localPhone, nameOf } from './ledger.ts';
import type { Movement } from './movements.ts';
import type { Customer } from './world.ts';

const STATUS: Record<number, string> = {
  1: 'Solicitud enviada',
  2: 'Transacción aprobada',
  3: 'Transacción rechazada',
  7: 'Transacción reversada',
  8: 'En proceso',
  14: 'Reverso fallido',
};

/** What the history draws beside an operation; by whether money left or entered otherwise. */
const ICONS: Record<number, string | undefined> = {
  1: 'retiro',
  3: 'quib',
  4: 'transferencia',
  19: 'compra',
  40: 'deposito',
  63: 'transferencia',
};

/** A movement as histories, receipts and the feed show it. */
export function receiptOf(me: Customer, movement: Movement) {
  const { id, sequence, operation, sign, amount, title, party, phone, key, subject, vault, costs, status } =
    movement;
  const date = new Date(movement.date).toISOString();
  const out = sign === '-';
  const own = { name: nameOf(me), phoneNumber: localPhone(me.phone) };
  const other = { name: party, phoneNumber: key ?? (phone && localPhone(phone)) };
  const undone = status === 3 || status === 7;
  const isBank = title.includes('entidad');
  const account = movement.account ?? '4821';
  return {
    id,
    numberOperation: sequence,
    operation_id: operation,
    transaction_type_id: out ? 1 : 2,
    transaction_type_description: title,
    sign,
    amount,
    date,
    title,
    description: party,
    descriptionVoucher: party,
    color: status === 8 || status === 1 ? '#FFB71B' : out ? '#e74111' : '#0a7040',
    drawable: { image: { url: `/assets/images/historial/${ICONS[operation] ?? 'enviar'}.svg` } },
    vaultName: me.vaults.find((one) => one.id === vault)?.name ?? 'Saldo disponible',
    direction: out ? 'ORIGEN' : 'DESTINO',
    dataContactOrigin: out ? own : other,
    dataContactDestination: out ? other : own,
    [out ? 'destination_phone_number' : 'origin_phone_number']: phone,
    ...(isBank && {
      entityTitle: 'Cuenta destino',
      bankInfo: { title: party, description: account },
      account_alias: `Ahorros ${account}`,
    }),
    place_name: isBank || phone || key ? undefined : party,
    cardNumber: operation === 19 ? '**** 7310' : undefined,
    subject,
    costs,
    status: {
      statusId: status,
      status: STATUS[status],
      showInfoStatus: status !== 2,
      createdDate: date,
      paidOutDate: status === 2 ? date : null,
      rejectedDate: undone ? date : null,
      reversedDate: status === 7 ? date : null,
      rejectReason: undone ? 'La cuenta de destino no existe.' : undefined,
      reversionTitle: status === 7 ? 'Reintegro transferencia otras entidades' : undefined,
      reversionColor: status === 7 ? '#0a7040' : undefined,
      processPendingDate: status === 8 ? date : null,
    },
  };
}
