import { randomUUID } from 'node:crypto';
import type { MoneyRequest } from '../sandbox/areas/transfers/state.ts';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { type Customer, nextNumber, type World } from '../sandbox/world.ts';

function ask(world: World, from: Customer, to: Customer, amount: number, subject: string): MoneyRequest {
  const people = { from: from.id, to: to.id };
  const ids = { id: randomUUID(), inboxId: nextNumber(world) };
  const request: MoneyRequest = { ...ids, ...people, date: world.now(), amount, subject, state: 'open' };
  world.requests.push(request);
  return request;
}

/** Andrés asks Laura for money. */
export function andresAsks({ world }: Sandbox, amount: number, subject = 'Taxi'): MoneyRequest {
  const [laura, andres] = world.customers;
  return ask(world, andres, laura, amount, subject);
}

/** Laura asks Andrés for money. */
export function lauraAsks({ world }: Sandbox, amount: number, subject = 'Pizza'): MoneyRequest {
  const [laura, andres] = world.customers;
  return ask(world, laura, andres, amount, subject);
}
