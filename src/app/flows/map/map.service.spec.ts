import { TestBed } from '@angular/core/testing';
import { ApiProviderV2 } from '@core/backend/client/api.provider.v2';
import { MapService } from './map.service';

const POINTS = [{ id: 1 }];
const KEY = 'CapacitorStorage.MAP_POINT_CACHE';

/** The service with what the backend answers and what the device remembers. */
function start({ answer, cache }: { answer: unknown; cache?: string }) {
  const post = vi.fn(async () => answer);
  TestBed.configureTestingModule({ providers: [{ provide: ApiProviderV2, useValue: { post } }] });
  localStorage.clear();
  if (cache) localStorage.setItem(KEY, cache);
  return { post, maps: TestBed.inject(MapService) };
}

it('asks for the points once, and again when it is told to', async () => {
  const { maps, post } = start({ answer: POINTS });
  expect(await maps.checkForPointCache()).toBe(true);
  expect(await maps.checkForPointCache()).toBe(false);
  expect(await maps.getCachedPoints()).toEqual(POINTS);
  expect(post).toHaveBeenCalledTimes(1);
  await maps.updatePointsCache();
  expect(post).toHaveBeenCalledTimes(2);
});

it('keeps no answer that is no list, and uses none that an earlier version kept', async () => {
  const { maps } = start({ answer: { code: 'DOWN' }, cache: JSON.stringify(POINTS) });
  await expect(maps.updatePointsCache()).rejects.toThrow();
  expect(await maps.getCachedPoints()).toEqual(POINTS);
  localStorage.setItem(KEY, '{"code":"DOWN"}');
  await expect(maps.getCachedPoints()).rejects.toThrow();
});
