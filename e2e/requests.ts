import { randomUUID } from 'node:crypto';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { nextNumber } from '../sandbox/world.ts';

/** Andrés asks Laura for money. */
export function andresAsks({ world }: Sandbox, amount: number, subject = 'Taxi') {
  const [to, from] = world.customers;
  const request = {
    id: randomUUID(),
    inboxId: nextNumber(world),
    date: world.now(),
    from: from.id,
    to: to.id,
    amount,
    subject,
    state: 'open' as 'open' | 'paid' | 'cancelled',
  };
  world.requests.push(request);
  return request;
}
