import { nameOf } from '../ledger.ts';
import { type Call, type Operations, signedIn } from '../operations.ts';
import { receiptOf } from '../receipts.ts';
import type { Customer, MoneyRequest, Movement, World } from '../world.ts';

const MONTH = 30 * 86_400_000;
const MISSION = { title: 'Ahorra este mes', goal_value: 500_000 };

const pesos = (amount: number) => `$${amount.toLocaleString('es-CO')}`;

/** What came in during the last thirty days, less what went out. */
const savingOf = ({ movements }: Customer, { now }: World) =>
  movements
    .filter(({ date, status }) => date > now() - MONTH && status === 2)
    .reduce((sum, { sign, amount }) => sum + (sign === '+' ? amount : -amount), 0);

/** Notes of other customers arrive as they were written: it is the application that has to clean them. */
const note = (subject?: string) => (subject ? `<br><span class="subject">“${subject}”</span>` : '');

const entry = (title: string, verb: string, amount: number, subject?: string) => ({
  title: `<span class="title">${title}</span>`,
  description: {
    message: `<span class="description">${verb} <span class="number">${pesos(amount)}</span>${note(subject)}</span>`,
  },
});

const movementEntry = (me: Customer, movement: Movement) => ({
  id: movement.id,
  date: movement.date,
  ...entry(movement.party, movement.sign === '+' ? 'te envió' : 'recibió', movement.amount, movement.subject),
  drawable: receiptOf(me, movement).drawable,
  transactionInfo: receiptOf(me, movement),
});

function requestEntry(me: Customer, request: MoneyRequest, { customers }: World) {
  const mine = request.from === me.id;
  const other = customers.find(({ id }) => id === (mine ? request.to : request.from))!;
  return {
    id: request.id,
    date: request.date,
    ...entry(nameOf(other), mine ? 'le pediste' : 'te pide', request.amount, request.subject),
    drawable: { image: { url: '/assets/images/comunidades/solicitar.png' } },
    dataContactOrigin: { name: nameOf(other), phoneNumber: other.phone.slice(2), requestId: request.id },
    ...(mine && { actions: { buttons: { buttonCancel: { text: 'Eliminar', role: 'delete' } } } }),
  };
}

function inboxOf(me: Customer, { requests, customers }: World) {
  const asked = requests
    .filter(({ to, state }) => to === me.id && state === 'open')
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

export const homeOperations: Operations = signedIn({
  'GET home/getbackground': (_me, _call, { now }) => {
    const hour = new Date(now() - 5 * 3_600_000).getUTCHours();
    return hour >= 6 && hour < 18
      ? { background_imagen: '/assets/images/dashboard_hero_light_bg.png', season: 'DAY' }
      : { background_imagen: '/assets/images/dashboard_hero_dark_bg.png', season: 'NIGHT' };
  },
  'POST home/missions/byid': (me, _call, world) => ({
    ...MISSION,
    progress: Math.round(Math.min(Math.max(savingOf(me, world) / MISSION.goal_value, 0), 1) * 100),
  }),
  'GET home/stats/monthlysaving': (me, _call, world) => ({ monthly_savings: savingOf(me, world) }),

  'POST home/feed': (me, { body }: Call<{ page_number: number; items_per_page: number }>, world) => {
    const { page_number, items_per_page } = body;
    const requests = world.requests.filter(
      ({ from, to, state }) => state === 'open' && [from, to].includes(me.id),
    );
    const entries = [
      ...me.movements.map((movement) => movementEntry(me, movement)),
      ...requests.map((request) => requestEntry(me, request, world)),
    ].sort((a, b) => b.date - a.date);
    const start = (page_number - 1) * items_per_page;
    return { items: entries.slice(start, start + items_per_page) };
  },

  'GET home/inboxes/check': (me, _call, world) => ({ are_inboxes: inboxOf(me, world).length > 0 }),
  'POST home/inboxes': (me, _call, world) => ({ items: inboxOf(me, world) }),
  'POST home/inboxes/update': (me, { body }: Call<{ inbox_id: number }>) => {
    me.read.push(body.inbox_id);
    return { status: true };
  },
});
