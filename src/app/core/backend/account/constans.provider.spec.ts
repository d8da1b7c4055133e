import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { StorageProvider } from '../../session/storage.provider';
import { ApiProvider } from '../client/api.provider';
import { BareFailure } from '../client/failure';
import { ConstansProvider } from './constans.provider';

it('keeps a catalogue on the device, but neither an empty one nor a refusal', async () => {
  localStorage.clear();
  const genders = [{ id: 1, name: 'Femenino' }];
  const ask = vi.fn();
  const start = () => {
    TestBed.resetTestingModule();
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), { provide: ApiProvider, useValue: { ask } }],
    });
    return TestBed.inject(ConstansProvider);
  };

  const constants = start();
  ask.mockRejectedValueOnce(new BareFailure(500)).mockResolvedValueOnce(null).mockResolvedValueOnce(genders);
  await expect(constants.getGenders()).rejects.toEqual(new BareFailure(500));
  expect(await constants.getGenders()).toEqual([]);
  expect(await constants.getGenders()).toEqual(genders);
  expect(await start().getGenders()).toEqual(genders);
  expect(ask).toHaveBeenCalledTimes(3);
  expect(JSON.parse(await TestBed.inject(StorageProvider).get('signup'))).toEqual({ genders });
});
