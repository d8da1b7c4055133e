import { HttpErrorResponse } from '@angular/common/http';
import { CancelledError } from '@tanstack/query-core';
import { refusedBy, SessionEnded } from '../backend/client/failure';
import { captureException } from './error-tracking';

const unreadable = (text: string) => {
  try {
    return JSON.parse(text) as unknown;
  } catch (failure) {
    return failure;
  }
};
const request = { url: 'https://tavlo.example/api/users/573001234567/send?apiKey=123456&pin=1234' };
const answer = { code: 'FUNDS', message: 'Saldo|No alcanza', pin: '1234' };

it.each<[string, unknown, told: object]>([
  [
    'a refusal',
    new HttpErrorResponse({ ...request, status: 409, error: answer }),
    { code: 'FUNDS', status: 409 },
  ],
  ['a refusal with a code that was sent', refusedBy({ status: false, code: '482913' }), { status: 409 }],
  ['why nothing was sent', { cause: refusedBy({ code: 'FUNDS' }) }, { code: 'FUNDS', status: 409 }],
  ['a lost connection', new HttpErrorResponse(request), { message: expect.stringContaining('/api/users/') }],
  ['an unreadable answer', unreadable('{"name": Laura}'), { name: 'SyntaxError' }],
  ['a text', 'No hay cuenta para 300 123 4567', { message: 'No hay cuenta para …' }],
  ['a fault', new Error('Wrong PIN 1234'), { stack: expect.stringMatching(/error-tracking.*:\d+:\d+/) }],
])('reports %s, but no secret', (_, failure, told) => {
  captureException('MoneyProvider.send', failure);

  const report = window.device!.errors.at(-1)!;
  expect(report).toMatchObject({ ...told, context: { where: 'MoneyProvider.send' } });
  expect(JSON.stringify(report)).not.toMatch(/PIN 1|573001|4567|482913|apiKey|Laura/);
});

it('reports a failure once, by its first name, and never the end of a session', () => {
  const before = window.device!.errors.length;
  const failure = new Error('Lost');

  captureException('HomePage.load', new SessionEnded());
  captureException('HomePage.load', new CancelledError());
  captureException('LimitsPage.getLimitsAndTops', failure);
  captureException('user-type-account', failure);
  captureException('LimitsPage.getLimitsAndTops', new Error('Lost'));

  const reports = window.device!.errors.slice(before);
  const once = { where: 'LimitsPage.getLimitsAndTops' };
  expect(reports.map(({ context }) => context)).toEqual([once, once]);
});
