import { add, localPhone, nameOf, pesos } from '../../ledger.ts';
import type { Movement } from '../../movements.ts';
import { type Call, join, pageOf, type Paging, refuse, signedIn } from '../../operations.ts';
import { receiptOf } from '../../receipts.ts';
import { DAY } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import type { MoneyRequest } from '../transfers/state.ts';
import { inboxOperations } from './inbox.ts';
import { storeOperations } from './store.ts';

const MISSION_ID = '22c9c66f-d75d-4066-ac83-2849722fc3cf';
const MISSION = { title: 'Reto del mes', goal_value: 3_000_000 };

/** What came in during the last thirty days, less what went out. */
const savingOf = ({ movements }: Customer, { now }: World) =>
  add(
    ...movements
      .filter(({ date, status }) => date > now() - 30 * DAY && status === 2)
      .map(({ sign, amount }) => (sign === '+' ? amount : -amount)),
  );

/** Notes of other customers arrive as they were written: it is the application that has to clean them. */
const note = (subject?: string) => (subject ? `<br><span class="subject">“${subject}”</span>` : '');

/** "hoy a las 08:20", "ayer a las 19:05", "el 12/3 a las 07:42" */
function moment(date: number, { now }: World): string {
  const inBogota = (time: number) => new Date(time - 5 * 3_600_000);
  const [day, time] = inBogota(date).toISOString().split('T');
  const dayOf = (daysAgo: number) =>
    inBogota(now() - daysAgo * DAY)
      .toISOString()
      .split('T')[0];
  const [, month, number] = day!.split('-').map(Number);
  const name = day === dayOf(0) ? 'hoy' : day === dayOf(1) ? 'ayer' : `el ${number}/${month}`;
  return ` ${name} a las ${time!.slice(0, 5)}`;
}

const entry = (title: string, verb: string, amount: number, when = '', subject?: string) => ({
  title: `<span class="title">${title}</span>`,
  description: {
    message: `<span class="description">${verb} <span class="number">${pesos(amount)}</span>${when}${note(subject)}</span>`,
  },
});

/** By operation; other movements were sent and received. */
const VERBS: Record<number, string> = { 1: 'retiraste', 3: 'depositaste', 19: 'pagaste', 40: 'depositaste' };

function movementEntry(me: Customer, movement: Movement, world: World) {
  const { id, date, operation, sign, party, amount, subject } = movement;
  const verb = VERBS[operation] ?? (sign === '+' ? 'te envió' : 'recibió');
  const receipt = receiptOf(me, movement);
  return {
    id,
    date,
    ...entry(party, verb, amount, moment(date, world), subject),
    drawable: receipt.drawable,
    transactionInfo: receipt,
  };
}

const missionProgress = (me: Customer, world: World) =>
  Math.round(Math.min(Math.max(savingOf(me, world) / MISSION.goal_value, 0), 1) * 100);

const missionEntry = (me: Customer, world: World) => ({
  id: 'mission',
  date: world.now() - 2 * DAY,
  ...entry(MISSION.title, 'Tu meta es ahorrar', MISSION.goal_value),
  drawable: { circlePercentage: { percentage: missionProgress(me, world) } },
  values: { points: { gained: 1500 } },
});

function requestEntry(me: Customer, request: MoneyRequest, world: World) {
  const mine = request.from === me.id;
  const other = world.customers.find(({ id }) => id === (mine ? request.to : request.from))!;
  return {
    id: request.id,
    date: request.date,
    ...entry(
      nameOf(other),
      mine ? 'le pediste' : 'te pide',
      request.amount,
      moment(request.date, world),
      request.subject,
    ),
    drawable: { image: { url: '/assets/images/comunidades/solicitar.png' } },
    dataContactOrigin: { name: nameOf(other), phoneNumber: localPhone(other.phone), requestId: request.id },
    ...(mine && { actions: { buttons: { buttonCancel: { text: 'Eliminar', role: 'delete' } } } }),
  };
}

export const homeOperations = join(
  inboxOperations,
  storeOperations,
  signedIn({
    'GET home/getbackground': (_me, _call, { now }) => {
      const hour = new Date(now() - 5 * 3_600_000).getUTCHours();
      return hour >= 6 && hour < 18
        ? { background_imagen: '/assets/images/dashboard_hero_light_bg.png', season: 'DAY' }
        : { background_imagen: '/assets/images/dashboard_hero_dark_bg.png', season: 'NIGHT' };
    },
    'POST home/missions/byid': (me, { body }: Call<{ mission_id: string }>, world) => {
      if (body.mission_id !== MISSION_ID)
        throw refuse(409, 'NOT_FOUND', 'Hay un problema|Este reto ya no existe.');
      return { ...MISSION, progress: missionProgress(me, world) };
    },
    'GET home/stats/monthlysaving': (me, _call, world) => ({ monthly_savings: savingOf(me, world) }),

    'POST home/feed': (me, { body }: Call<Paging>, world) => {
      const requests = world.requests.filter(
        ({ from, to, state }) => state === 'open' && [from, to].includes(me.id),
      );
      const moved = me.movements.filter(({ status }) => status === 2 || status === 8);
      const entries = [
        ...moved.map((movement) => movementEntry(me, movement, world)),
        // A new customer's feed is empty.
        ...(moved.length ? [missionEntry(me, world)] : []),
        ...requests.map((request) => requestEntry(me, request, world)),
      ].sort((a, b) => b.date - a.date);
      return { items: pageOf(entries, body) };
    },
  }),
);
