import { documentDays } from './document-dates';

beforeEach(() => vi.useFakeTimers({ now: new Date('2026-06-15T15:00:00Z') }));
afterEach(() => vi.useRealTimers());

it.each([
  ['no card yet', '', '', '', '1926-06-15 2026-06-15', '1926-06-15 2026-06-15'],
  ['an adult', 1, '', '', '1926-06-15 2008-06-15', '1926-06-15 2026-06-15'],
  [
    'an adult and both dates',
    1,
    '1990-05-17',
    '2010-01-31',
    '1926-06-15 1992-01-31',
    '2008-05-17 2026-06-15',
  ],
  ['another card', 3, '', '', '1926-06-15 2019-06-15', '1926-06-15 2026-06-15'],
  ['a minor', 2, '', '', '2008-06-16 2019-06-15', '2015-06-16 2026-06-15'],
  ['a minor and both dates', 2, '2010-05-20', '2018-01-31', '2008-06-16 2011-01-31', '2017-05-20 2026-06-15'],
] as const)('%s', (_case, document_id, birth_date, document_expiration_date, birth, expedition) => {
  const days = documentDays({ document_id, birth_date, document_expiration_date });
  const text = ({ min, max }: typeof days.birth) => `${min?.slice(0, 10)} ${max?.slice(0, 10)}`;
  expect([text(days.birth), text(days.expedition)]).toEqual([birth, expedition]);
});
