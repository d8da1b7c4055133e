import { nameOf, pesos } from '../../ledger.ts';
import { type Call, type Operations, signedIn } from '../../operations.ts';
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

export const inboxOperations: Operations = signedIn({
  'GET home/inboxes/check': (me, _call, world) => ({ are_inboxes: inboxOf(me, world).length > 0 }),
  'POST home/inboxes': (me, _call, world) => ({ items: inboxOf(me, world) }),
  'POST home/inboxes/update': (me, { body }: Call<{ inbox_id: number }>) => {
    me.read.push(body.inbox_id);
    return { status: true };
  },
});
