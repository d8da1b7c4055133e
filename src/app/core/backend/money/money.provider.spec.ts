import { TestBed } from '@angular/core/testing';
import { Preferences } from '@capacitor/preferences';
import { ApiProvider } from '../client/api.provider';
import { MoneyProvider } from './money.provider';
import type { MoneyOrder } from './money.types';

const POST = vi.fn();
const provider = () => {
  TestBed.resetTestingModule();
  TestBed.configureTestingModule({ providers: [{ provide: ApiProvider, useValue: { POST } }] });
  return TestBed.inject(MoneyProvider);
};

beforeEach(async () => {
  POST.mockReset();
  await Preferences.clear();
});

it.each([
  ['settled', { transaction_type_description: 'Retiro', status: { statusId: 2 } }, 1],
  ['in process', { transaction_type_description: 'Retiro', status: { statusId: 8 } }, 2],
])('asks the details of a movement %s %3$i time(s) over two starts', async (_state, answer, times) => {
  POST.mockResolvedValue(answer);
  expect(await provider().details('7')).toEqual(answer);
  expect(await provider().details('7')).toEqual(answer);
  expect(POST).toHaveBeenCalledTimes(times);
});

it.each([null, true, { status: 200 }])('takes details answered with %j for a failure', async (answer) => {
  POST.mockResolvedValue(answer);
  await expect(provider().details('7')).rejects.toMatchObject({ status: 401 });
});

it('sends recipients as a list, and takes a request without an id for refused', async () => {
  POST.mockResolvedValue({ status: 200 });
  const order = { recipients: 'ana,luis' } as MoneyOrder;
  await expect(provider().request(order)).rejects.toMatchObject({ status: 401 });
  expect(POST.mock.calls[0]?.[1]).toEqual({ recipients: ['ana', 'luis'] });
});

it.each([null, { count: 3 }])('reads a history answered with %j as empty', async (answer) => {
  POST.mockResolvedValue(answer);
  expect(await provider().newHistory(null)).toEqual({ count: 0, historic_items: [] });
});
