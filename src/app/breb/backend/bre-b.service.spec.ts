import { provideHttpClient, withInterceptors } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { backendError, isRefusal } from '@core/backend/client/failure';
import { HttpPayloadInterceptors } from '@core/backend/client/http-payload.interceptors';
import { BreBService } from './bre-b.service';

const order = { amount: 50_000, description: 'x', target: 'h', account_id: 'a', key: '@X' };

function transfer() {
  TestBed.configureTestingModule({
    providers: [provideHttpClient(withInterceptors(HttpPayloadInterceptors)), provideHttpClientTesting()],
  });
  const http = TestBed.inject(HttpTestingController);
  const answer = async (path: string, body: object | null) =>
    (await vi.waitFor(() => http.expectOne(({ url }) => url.endsWith(path)))).flush(body);
  return { result: TestBed.inject(BreBService).transfer(order), answer };
}

it.each([
  ['is the transfer', { sign: '-', amount: '50000', operation_id: 71 }, true],
  ['says little', { id: 'x' }, true],
  ['arrived in the same second', { sign: '+', amount: 50_000, operation_id: 72 }, false],
  ['is of another amount', { sign: '-', amount: 50_001, operation_id: 71 }, false],
  ['is of another kind', { sign: '-', amount: 50_000, operation_id: 35 }, false],
])('a newest movement that %s is the receipt: %3$s', async (_, movement, isReceipt) => {
  const { result, answer } = transfer();
  await answer('/transfer/send', { success: true });
  await answer('/historial', { historic_items: [movement] });
  expect(await result).toEqual({ receipt: isReceipt ? movement : undefined });
});

it.each([
  ['a refusal inside a success', { success: false, message: 'No alcanza' }, true],
  ['an answer that says nothing', null, false],
])('%s is certain: %3$s', async (_, body, isCertain) => {
  const { result, answer } = transfer();
  const failed = result.catch((failure: unknown) => failure);
  await answer('/transfer/send', body);
  expect(isRefusal(await failed)).toBe(isCertain);
  expect(backendError(await failed).message).toBe(body?.message);
});
