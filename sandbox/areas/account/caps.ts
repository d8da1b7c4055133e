import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { add } from '../../ledger.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import type { OwnLimit } from './state.ts';

/** The tax value unit of the year. */
const UVT = 49_799;
/** What a simplified account may hold, and spend in a month. */
const CAP = 210.5 * UVT;

function spentThisMonth({ movements }: Customer, { now }: World): number {
  const month = (date: number) => new Date(date - 5 * 3_600_000).toISOString().slice(0, 7);
  const spent = movements.filter(
    ({ sign, status, date }) => sign === '-' && status === 2 && month(date) === month(now()),
  );
  return add(...spent.map(({ amount }) => amount));
}

const LIMITED: Record<number, [description: string, hint: string]> = {
  [Operation.P2P_APP]: [
    'Envíos a usuarios Tavlo',
    'El dinero que envías a otras personas que también tienen Tavlo.',
  ],
  [Operation.ACH_TRANSFER]: [
    'Transferencias a bancos',
    'El dinero que envías a cuentas de otras entidades financieras.',
  ],
  [Operation.WITHDRAWAL_CP]: [
    'Retiros y pagos con terceros',
    'El dinero que retiras o pagas en corresponsales y comercios.',
  ],
};

export const capOperations: Operations = signedIn({
  'GET money/caps': (me, _call, world) => ({
    deposit_top_percentage: Math.min(1, me.balance / CAP),
    cashin_top: CAP,
    deposit_top: CAP,
    cashout_top: CAP,
    transaction_top: Math.max(0, add(CAP, -spentThisMonth(me, world))),
    amount_uvt: 65,
    top_gmf: 65 * UVT,
  }),

  'GET money/limits_by_op': ({ limits }) =>
    [Operation.P2P_APP, Operation.ACH_TRANSFER, Operation.WITHDRAWAL_CP].map((operation_id) => ({
      operation_id,
      operation_description: LIMITED[operation_id]![0],
      hint: `<p>${LIMITED[operation_id]![1]}</p>`,
      ...limits[operation_id],
    })),

  'POST money/limits_by_op': ({ limits }, { body }: Call<{ operation_id: number }>) => {
    const limit = limits[body.operation_id];
    return limit ? [{ operation_id: body.operation_id, ...limit }] : [];
  },

  'PUT money/limits_by_op': (
    me,
    { body }: Call<{ operations_limits: (OwnLimit & { operation_id: number })[] }>,
  ) => {
    for (const { operation_id, ...limit } of body.operations_limits) {
      // A limit that is left out would be gone.
      const names = Object.keys(me.limits[operation_id] ?? {}) as (keyof OwnLimit)[];
      if (!names.length || !names.every((name) => Number.isInteger(limit[name]) && limit[name]! >= 0))
        throw refuse(409, 'INVALID_DATA', 'Límite no permitido|Revisa el valor.');
      if (!me.ordinary && limit.max_amount_per_op > CAP)
        throw refuse(
          409,
          'EXCEED_TOPS',
          'Límite no permitido|El monto supera lo que puede mover un depósito de bajo monto.',
        );
      me.limits[operation_id] = limit;
    }
    return { status: true };
  },
});
