import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { NO_REASON } from '../client/failure';
import { VisaProvider } from './visa.provider';

it.each([
  [{ code: 'LIMIT', message: 'Tarjetas|Ya tienes una tarjeta.' }, 'Tarjetas|Ya tienes una tarjeta.'],
  [null, NO_REASON],
])('says why there is no new card, and nothing of the address: %j', async (error, message) => {
  const post = () =>
    Promise.reject(new HttpErrorResponse({ status: 409, error, url: '/debitcards/create_card?apiKey=1' }));
  TestBed.configureTestingModule({ providers: [{ provide: ApiProviderV2, useValue: { post } }] });
  await expect(
    TestBed.inject(VisaProvider).activeCard({ account_id: '1', card_type_id: 1 }),
  ).rejects.toMatchObject({ status: 409, message });
});
