import { InboxStatus } from '../../../src/app/core/backend/account/home.types.ts';
import { nameOf, pesos } from '../../ledger.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';

function inboxOf(me: Customer, { requests, customers }: World) {
  const asked = requests
    // A paid one stays until the application has noted it.
    .filter(({ to, state }) => to === me.id && state !== 'cancelled')
    .map((request) => {
      const from = customers.find(({ id }) => id === request.from)!;
      return {
        inbox_id: request.inboxId,
        inbox_type_id: 1,
        date: new Date(request.date).toISOString(),
        metadata: {
          request_id: request.id,
          phone_number: from.phone,
          user_name: nameOf(from),
          avatar_url: '/assets/images/tavlo-icon-quib.png',
          title: 'te solicita',
          format_amount: pesos(request.amount),
          amount: String(request.amount),
          vault_name: 'Saldo disponible',
          message: request.subject,
        },
      };
    });
  const news = me.news.map(({ id, type, date, title, message, url }) => ({
    inbox_id: id,
    inbox_type_id: type,
    date: new Date(date).toISOString(),
    metadata: { title, message, url },
  }));
  return [...asked, ...news].filter(({ inbox_id }) => !me.read.includes(inbox_id));
}

interface Done {
  inbox_id: number;
  inbox_status_id: number;
}

/** What has become of an entry; an open request waits for its answer. */
function statusOf(me: Customer, wanted: number, { requests }: World): number | undefined {
  const request = requests.find(({ to, inboxId }) => to === me.id && inboxId === wanted);
  if (!request) return me.news.some(({ id }) => id === wanted) ? InboxStatus.read : undefined;
  return { open: undefined, paid: InboxStatus.paid, cancelled: InboxStatus.rejected }[request.state];
}

export const inboxOperations: Operations = signedIn({
  'GET home/inboxes/check': (me, _call, world) => ({ are_inboxes: inboxOf(me, world).length > 0 }),
  'POST home/inboxes': (me, _call, world) => ({ items: inboxOf(me, world) }),
  'POST home/inboxes/update': (me, { body }: Call<Done>, world) => {
    if (body.inbox_status_id !== statusOf(me, body.inbox_id, world))
      throw refuse(409, 'CONFLICT', 'Hay un problema|Esto no ha pasado.');
    me.read.push(body.inbox_id);
    return { status: true };
  },
});
