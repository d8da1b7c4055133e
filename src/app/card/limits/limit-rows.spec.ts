import { type LimitKind, limitProblem } from './limit-rows';

const HIGH = 'Este valor supera el máximo permitido.';
const DIGITS = 'Solo se permiten números';

it.each<[LimitKind, string, number, string | undefined]>([
  ['purchase', '500000', 0, undefined],
  ['purchase', '500000', 300_000, 'no puede ser mayor'],
  ['purchase', '300000', 300_000, undefined],
  ['day', '0', 0, undefined],
  ['day', '100000', 0, 'no puede ser menor'],
  ['day', '999999999', 0, undefined],
  ['day', '1000000000', 0, HIGH],
  ['withdrawal', '100000', 300_000, undefined],
  ['withdrawal', '1000000000', 0, HIGH],
  ['withdrawal', '', 0, DIGITS],
  ['withdrawal', '-70000', 0, DIGITS],
  ['purchase', '12.5', 0, DIGITS],
])('answers to the limit of a %s of "%s" beside a daily one of %d: %s', (kind, typed, day, words) => {
  const problem = limitProblem(kind, typed, { max_amount_per_op: 200_000, max_amount_in_interval: day });
  if (words) expect(problem?.text).toContain(words);
  else expect(problem).toBeUndefined();
});
