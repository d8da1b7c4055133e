import { type Call, checkAccount, join, type Operations, signedIn } from '../../operations.ts';
import { dayOf } from '../../time.ts';

const STATES: Record<string, { status: string; processor: string }> = {
  pending: { status: 'Pendiente', processor: 'PENDING' },
  approved: { status: 'Aprobada', processor: 'OK' },
  rejected: { status: 'Rechazada', processor: 'NOT_AUTHORIZED' },
  failed: { status: 'Fallida', processor: 'FAILED' },
};

const base64 = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64');

/** The older payment gateway knows the same top-ups. */
export const gatewayOperations: Operations = join(
  signedIn({
    'POST paygateway/listtransaction': (me, { body }: Call<{ user_id: string }>) => {
      checkAccount(me, body.user_id);
      return me.topUps
        .filter(({ state }) => state !== 'begun')
        .map(({ id, date, amount, state }) => ({
          Transaction_id: id,
          Creation_Date: `${dayOf(date)}T08:30:00`,
          Amount: amount,
          Cuss: `12345${id}`,
          Status: STATES[state]?.status,
          Token: id,
        }));
    },
  }),
  {
    /** In clear, without a session. */
    'POST paygateway/kgetstatus': ({ body }: Call<string>, { customers }) => {
      const { token } = JSON.parse(Buffer.from(body, 'base64').toString()) as { token: string };
      const topUp = customers.flatMap(({ topUps }) => topUps).find(({ id }) => id === token)!;
      return Response.json(
        base64({
          processorState: STATES[topUp.state]?.processor,
          bankId: 1007,
          entityCode: '900.000.000-0',
          created: new Date(topUp.date).toISOString(),
          ticketNumber: `8800${token}`,
          currency: 'COP',
          amount: { subtotalIva0: topUp.amount, iva: 0 },
          paymentDescription: 'Recarga de cuenta',
          trazabilityCode: `12345${token}`,
        }),
      );
    },
  },
);
