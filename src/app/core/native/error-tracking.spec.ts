import { HttpErrorResponse } from '@angular/common/http';
import { refusedBy, SessionEnded } from '../backend/client/failure';
import { captureException } from './error-tracking';

it('reports a failed call without the key of the backend and without what was sent', () => {
  const failure = new HttpErrorResponse({
    status: 409,
    url: 'https://tavlo.example/api/money/send?apiKey=123456&pin=1234',
    error: { code: 'FUNDS', message: 'Saldo|No alcanza', pin: '1234' },
  });

  captureException(failure, { where: 'MoneyProvider.send' });

  const report = window.device!.errors.at(-1)!;
  expect(report).toMatchObject({ code: 'FUNDS', status: 409, context: { where: 'MoneyProvider.send' } });
  expect(report.message).toContain('/api/money/send');
  expect(JSON.stringify(report)).not.toMatch(/1234/);

  captureException(refusedBy({ status: false, code: '482913' }));
  expect(JSON.stringify(window.device!.errors.at(-1))).not.toMatch(/482913/);
});

it('reports a failure once, by its first name, and never the end of a session', () => {
  const before = window.device!.errors.length;
  const failure = new Error('Lost');

  captureException(new SessionEnded(), { where: 'Loaded' });
  captureException(failure, { where: 'LimitsPage.getLimitsAndTops' });
  captureException(failure, { where: 'user-type-account' });

  const reports = window.device!.errors.slice(before);
  expect(reports.map(({ context }) => context)).toEqual([{ where: 'LimitsPage.getLimitsAndTops' }]);
});
