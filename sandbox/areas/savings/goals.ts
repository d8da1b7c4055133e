import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book } from '../../ledger.ts';
import { type Call, checkPin, type Operations, refuse, signedIn } from '../../operations.ts';
import { DAY, dayOf } from '../../time.ts';
import { type Customer, nextNumber, type World } from '../../world.ts';
import { GOAL_CATEGORIES, subcategoryOf } from './goal-categories.ts';
import { homeOf, shift } from './purses.ts';
import type { Goal, Product } from './state.ts';

/** Ids travel through addresses, and come back as text. */
type Id = number | string;

interface Sent {
  goal_id: Id | null;
  goal_description: string;
  goal_value: number;
  goal_limit_date: string;
  goal_subcategory_id: Id;
  pocket_id: Id | null;
  /** Of a marketplace. */
  product_id?: Id;
  savings_value?: number | null;
  limit_date_deal?: string | null;
}

const problem = (message: string) => refuse(409, 'CONFLICT', `Se ha presentado un inconveniente|${message}`);

function find({ goals }: Customer, wanted: Id | null): Goal {
  const goal = goals.find(({ id }) => id === Number(wanted));
  if (!goal) throw problem('Esta meta ya no existe.');
  return goal;
}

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
    type_goal: goal.product?.type ?? 1,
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
function check({ goal_value, goal_limit_date, goal_subcategory_id }: Sent, now: number): void {
  if (!(goal_value > 0)) throw problem('El valor de tu meta no es válido.');
  if (goal_limit_date.slice(0, 10) <= dayOf(now)) throw problem('La fecha límite debe ser después de hoy.');
  if (!subcategoryOf(Number(goal_subcategory_id))) throw problem('Elige una categoría para tu meta.');
}

/** A partner sends what it sells by post. */
function productOf({ product_id, savings_value, limit_date_deal }: Sent): Product | undefined {
  const hasDeal = savings_value || limit_date_deal;
  return product_id ? { type: hasDeal ? 5 : 4, saving: savings_value ?? undefined, delivery: 1 } : undefined;
}

function save(me: Customer, sent: Sent, world: World) {
  check(sent, world.now());
  const isOlder = !!me.olderGoal && me.olderGoal.id === Number(sent.goal_id);
  if (isOlder) me.olderGoal = undefined;
  const known = sent.goal_id && !isOlder ? find(me, sent.goal_id) : undefined;
  const goal = {
    id: nextNumber(world),
    balance: 0,
    vault: Number(sent.pocket_id) || undefined,
    ...known,
    name: sent.goal_description,
    target: sent.goal_value,
    limit: sent.goal_limit_date.slice(0, 10),
    subcategory: Number(sent.goal_subcategory_id),
    product: productOf(sent) ?? known?.product,
  };
  if (known) Object.assign(known, goal);
  else me.goals.unshift(goal);
  return { goal_id: goal.id };
}

/** The money goes back to where it came from. */
function close(me: Customer, goal: Goal, world: World): void {
  if (goal.balance) shift(me, goal, -goal.balance, world.now());
  me.goals = me.goals.filter((one) => one !== goal);
}

interface Purchase {
  goal_id: Id;
  pin: string | null;
  id_address: Id | null;
}

function buy(me: Customer, goal: Goal, { pin, id_address }: Purchase, world: World) {
  checkPin(me, pin ?? '');
  if (!me.addresses.some(({ user_address_id }) => user_address_id === String(id_address)))
    throw problem('Elige a dónde enviamos tu compra.');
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
  'POST pockets/getdetailsgoalexists': ({ olderGoal }) => {
    if (!olderGoal) throw problem('Esta meta ya no existe.');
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
  'POST pockets/getsubcategorygoals': (_, { body }: Call<{ category_id: Id }>) => ({
    list: GOAL_CATEGORIES.find(({ id }) => id === Number(body.category_id))?.subcategories.map(
      ({ id, name }) => ({ subcategory_id: id, description: name }),
    ),
  }),

  'POST pockets/getgoalsactivedsaved': ({ goals }, { body }: Call<{ pocket_id: Id | null }>) =>
    goals.filter(({ vault }) => vault === (Number(body.pocket_id) || undefined)).map(goalItem),
  'POST pockets/getgoaldetails': ({ goals }, { body }: Call<{ goal_id: Id }>, { now }) => ({
    list: goals.filter(({ id }) => id === Number(body.goal_id)).map((goal) => goalRecord(goal, now())),
  }),
  'POST pockets/getgoalaccomplished': ({ achievedGoals }, { body }: Call<{ pocket_id: Id | null }>) => ({
    list: achievedGoals
      .filter(({ vault }) => vault === (Number(body.pocket_id) || undefined))
      .map(achievedItem),
  }),

  'POST pockets/createeditgoals': (me, { body }: Call<Sent>, world) => save(me, body, world),
  'POST pockets/money/depositmoneygoal': (me, { body }: Call<{ goal_id: Id; value: number }>, { now }) => {
    const goal = find(me, body.goal_id);
    shift(me, goal, body.value, now());
    if (isReached(goal)) goal.reached ??= dayOf(now());
    return { status: true };
  },
  'POST pockets/money/withdrawalmoneygoal': (me, { body }: Call<{ goal_id: Id; value: number }>, { now }) => {
    const goal = find(me, body.goal_id);
    shift(me, goal, -body.value, now());
    if (!isReached(goal)) goal.reached = undefined;
    return { status: true };
  },
  'POST pockets/cancelgoal': (me, { body }: Call<{ goal_id: Id }>, world) => {
    close(me, find(me, body.goal_id), world);
    return { status: true };
  },
  'POST pockets/accomplishedgoal': (me, { body }: Call<Purchase>, world) => {
    const goal = find(me, body.goal_id);
    if (!isReached(goal)) throw problem('Aún no has completado esta meta.');
    const achieved = { ...goal };
    const answer = goal.product ? buy(me, goal, body, world) : { status: true };
    close(me, goal, world);
    me.achievedGoals.unshift(achieved);
    return answer;
  },
});
