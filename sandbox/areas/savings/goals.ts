import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book, vaultIdOf } from '../../ledger.ts';
import { type Call, checkPin, type Operations, refuse, signedIn } from '../../operations.ts';
import { DAY, dayOf } from '../../time.ts';
import { type Customer, nextNumber, type World } from '../../world.ts';
import { communityOf } from '../communities/membership.ts';
import { GOAL_CATEGORIES, subcategoryOf } from './goal-categories.ts';
import { homeOf, shift, typed } from './purses.ts';
import type { Goal, Product } from './state.ts';

/** Ids travel through addresses, and come back as text. */
type Id = number | string;

/** A goal, and the pocket or community that it lies in. */
interface Place {
  goal_id: Id | null;
  pocket_id: Id | null;
}

interface Sent extends Place {
  goal_description: string;
  goal_value: number;
  goal_limit_date: string;
  goal_category_id: Id;
  goal_subcategory_id: Id;
  /** Of a marketplace. */
  product_id?: Id;
  goal_user_id?: string;
  order_id?: Id;
  data_order?: string;
  savings_value?: number | null;
  limit_date_cosaving?: string | null;
  deal_value?: number | null;
  limit_date_deal?: string | null;
}

const problem = (message: string) => refuse(409, 'CONFLICT', `Se ha presentado un inconveniente|${message}`);

export function goalOf({ goals }: Customer, wanted: Id | null): Goal {
  const goal = goals.find(({ id }) => id === Number(wanted));
  if (!goal) throw problem('Esta meta ya no existe.');
  return goal;
}

function goalAt(me: Customer, place: Place): Goal {
  const goal = goalOf(me, place.goal_id);
  if (goal.vault !== vaultIdOf(me, place.pocket_id)) throw problem('Esta meta no está en ese cofre.');
  return goal;
}

const typeOf = ({ product }: Goal) => product?.type ?? 1;

/** What the customer has to save; a partner may pay the rest. */
const ownPart = ({ target, product }: Goal) => target - (target * (product?.saving ?? 0)) / 100;

const isReached = (goal: Goal) => goal.balance >= ownPart(goal);

const pictureOf = (picture?: string) => `/outside/metas/${picture}.svg`;

function goalItem(goal: Goal) {
  const { category, subcategory } = subcategoryOf(goal.subcategory)!;
  return {
    goal_id: goal.id,
    goal_name: goal.name,
    goal_totalbalance: goal.target,
    goal_saving: goal.balance,
    goal_status: isReached(goal) ? 2 : 1,
    category_name: category.name,
    Subcategory_name: subcategory.name,
    category_image: pictureOf(category.picture),
  };
}

function goalRecord(goal: Goal, now: number) {
  const { category, subcategory } = subcategoryOf(goal.subcategory)!;
  const left = Math.max(0, (Date.parse(goal.limit) - Date.parse(dayOf(now))) / DAY);
  const isOver = goal.limit < dayOf(now);
  return {
    goal_id: goal.id,
    name_goal: goal.name,
    value: goal.target,
    balance: goal.balance,
    limit_date: goal.limit,
    goal_missing_days: left,
    daily_fill: Math.ceil(Math.max(0, ownPart(goal) - goal.balance) / Math.max(1, left)),
    category_id: category.id,
    category_name: category.name,
    subcategory_id: subcategory.id,
    subcategory: subcategory.name,
    hash: pictureOf(category.picture),
    status: isReached(goal) ? 2 : isOver ? 4 : 1,
    type_goal: typeOf(goal),
    savings_value: goal.product?.saving ?? null,
    type_address: goal.product?.delivery ?? null,
    balance_date: goal.reached ?? null,
  };
}

function achievedItem(goal: Goal) {
  const { category, subcategory } = subcategoryOf(goal.subcategory)!;
  return {
    goal_id: goal.id,
    name_goal: goal.name,
    category_name: category.name,
    subcategory: subcategory.name,
    balance_date: goal.reached,
    category_image: pictureOf(category.picture),
    balance: goal.balance,
  };
}

/** What the form of the application cannot know. */
function check(sent: Sent, now: number): void {
  const { goal_description, goal_value, goal_limit_date, goal_category_id, goal_subcategory_id } = sent;
  if (!goal_description.trim()) throw problem('Tu meta necesita un nombre.');
  if (!(goal_value > 0)) throw problem('El valor de tu meta no es válido.');
  if (goal_limit_date.slice(0, 10) <= dayOf(now)) throw problem('La fecha límite debe ser después de hoy.');
  if (subcategoryOf(Number(goal_subcategory_id))?.category.id !== Number(goal_category_id))
    throw problem('Elige una categoría para tu meta.');
}

/** What stands in the order of a marketplace; a deal lasts as long as the goal. */
function checkOrder(me: Customer, sent: Sent, world: World): void {
  const { savings_value, deal_value, goal_limit_date } = sent;
  const end = savings_value ? sent.limit_date_cosaving : deal_value ? sent.limit_date_deal : goal_limit_date;
  const isWhole = sent.order_id && sent.data_order && sent.goal_user_id === me.id && end === goal_limit_date;
  if (!isWhole || !communityOf(sent.pocket_id ?? '', world).provider)
    throw problem('Este pedido no se puede ahorrar.');
}

/** A partner sends what it sells by post. */
function productOf({ product_id, savings_value, limit_date_deal }: Sent): Product | undefined {
  const hasDeal = savings_value || limit_date_deal;
  return product_id ? { type: hasDeal ? 5 : 4, saving: savings_value ?? undefined, delivery: 1 } : undefined;
}

function save(me: Customer, sent: Sent, world: World) {
  check(sent, world.now());
  if (sent.product_id) checkOrder(me, sent, world);
  const isOlder = !!me.olderGoal && me.olderGoal.id === Number(sent.goal_id);
  const known = sent.goal_id && !isOlder ? goalAt(me, sent) : undefined;
  if (known?.product && (known.name !== sent.goal_description || known.target !== sent.goal_value))
    throw problem('Lo que vende un aliado no cambia.');
  const goal = {
    id: nextNumber(world),
    balance: 0,
    vault: vaultIdOf(me, sent.pocket_id),
    ...known,
    name: sent.goal_description,
    target: sent.goal_value,
    limit: sent.goal_limit_date.slice(0, 10),
    subcategory: Number(sent.goal_subcategory_id),
    product: productOf(sent) ?? known?.product,
  };
  if (known) Object.assign(known, goal);
  else me.goals.unshift(goal);
  if (isOlder) me.olderGoal = undefined;
  return { goal_id: goal.id };
}

/** The money goes back to where it came from. */
function close(me: Customer, goal: Goal, world: World): void {
  if (goal.balance) shift(me, goal, -goal.balance, world.now());
  me.goals = me.goals.filter((one) => one !== goal);
}

interface Purchase {
  goal_id: Id;
  type_goal: number;
  pin: string | null;
  id_address: Id | null;
}

function buy(me: Customer, goal: Goal, { pin, id_address }: Purchase, world: World) {
  checkPin(me, pin ?? '');
  const address = me.addresses.find(({ user_address_id }) => user_address_id === String(id_address));
  if (address?.address_type_id !== goal.product?.delivery) throw problem('Elige a dónde enviamos tu compra.');
  const shop = homeOf(me, goal).name ?? 'Tavlo';
  const order = {
    operation: Operation.PAY_USER_MERCHANT_GOAL,
    sign: '-',
    title: 'Compra marketplace desde meta',
    party: shop,
  } as const;
  const secuences = book(world, me, { ...order, amount: goal.balance, subject: goal.name }, goal);
  return { secuences, corresponsal_name: shop };
}

export const goalOperations: Operations = signedIn({
  'GET pockets/validategoalexists': ({ goals: [goal], olderGoal }) => {
    if (goal) return { goal_status: 'TIENE META NUEVA', goal_id: goal.id };
    if (olderGoal) return { goal_status: 'TIENE META ANTIGUA', goal_id: olderGoal.id };
    return { goal_status: 'NO TIENE META' };
  },
  'POST pockets/getdetailsgoalexists': ({ olderGoal }, { body }: Call<{ goal_id: Id }>) => {
    if (olderGoal?.id !== Number(body.goal_id)) throw problem('Esta meta ya no existe.');
    const category = GOAL_CATEGORIES.find(({ id }) => id === olderGoal.category);
    const { name, target } = olderGoal;
    return { name_goal: name, value: target, category_id: category?.id, category_name: category?.name };
  },

  'GET pockets/getcategorygoals': () => ({
    list: GOAL_CATEGORIES.map(({ id, name, picture }) => ({
      category_id: id,
      description: name,
      hash: pictureOf(picture),
    })),
  }),
  'POST pockets/getsubcategorygoals': (_, { body }: Call<{ category_id: Id }>) => {
    const category = GOAL_CATEGORIES.find(({ id }) => id === Number(body.category_id));
    if (!category) throw problem('Esta categoría ya no existe.');
    return {
      list: category.subcategories.map(({ id, name }) => ({ subcategory_id: id, description: name })),
    };
  },

  'POST pockets/getgoalsactivedsaved': (me, { body }: Call<{ pocket_id: Id | null }>) => {
    const place = vaultIdOf(me, body.pocket_id);
    return me.goals.filter(({ vault }) => vault === place).map(goalItem);
  },
  'POST pockets/getgoaldetails': ({ goals }, { body }: Call<{ goal_id: Id }>, { now }) => ({
    list: goals.filter(({ id }) => id === Number(body.goal_id)).map((goal) => goalRecord(goal, now())),
  }),
  'POST pockets/getgoalaccomplished': (me, { body }: Call<{ pocket_id: Id | null }>) => {
    const place = vaultIdOf(me, body.pocket_id);
    return { list: me.achievedGoals.filter(({ vault }) => vault === place).map(achievedItem) };
  },

  'POST pockets/createeditgoals': (me, { body }: Call<Sent>, world) => save(me, body, world),
  'POST pockets/money/depositmoneygoal': (me, { body }: Call<Place & { value: number }>, { now }) => {
    const goal = goalAt(me, body);
    shift(me, goal, typed(body), now());
    if (isReached(goal)) goal.reached ??= dayOf(now());
    return { status: true };
  },
  'POST pockets/money/withdrawalmoneygoal': (me, { body }: Call<Place & { value: number }>, { now }) => {
    const goal = goalAt(me, body);
    shift(me, goal, -typed(body), now());
    if (!isReached(goal)) goal.reached = undefined;
    return { status: true };
  },
  'POST pockets/cancelgoal': (me, { body }: Call<{ goal_id: Id }>, world) => {
    close(me, goalOf(me, body.goal_id), world);
    return { status: true };
  },
  'POST pockets/accomplishedgoal': (me, { body }: Call<Purchase>, world) => {
    const goal = goalOf(me, body.goal_id);
    if (body.type_goal !== typeOf(goal)) throw problem('Esta meta es de otra clase.');
    if (!isReached(goal)) throw problem('Aún no has completado esta meta.');
    const achieved = { ...goal };
    const answer = goal.product ? buy(me, goal, body, world) : { status: true };
    close(me, goal, world);
    me.achievedGoals.unshift(achieved);
    return answer;
  },
});
