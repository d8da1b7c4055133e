import { TestBed } from '@angular/core/testing';
import { GeolocationProvider } from '../../device/geolocation.provider';
import { AlertService } from '../../messages/alert.service';
import { EventsProvider } from '../account/events.provider';
import { ApiProvider } from '../client/api.provider';
import { GpsStatus, MapsProvider } from './maps.provider';

const POST = vi.fn();
const getCurrentPosition = vi.fn();

function maps(): MapsProvider {
  TestBed.configureTestingModule({
    providers: [
      { provide: ApiProvider, useValue: { POST } },
      { provide: AlertService, useValue: {} },
      { provide: GeolocationProvider, useValue: { getCurrentPosition } },
    ],
  });
  return TestBed.inject(MapsProvider);
}

afterEach(() => vi.useRealTimers());

it('finds nothing where the answer has no list, and no point but the one that was asked for', async () => {
  const provider = maps();
  for (const answer of [null, { count: 3, locations: null }]) {
    POST.mockResolvedValueOnce(answer);
    expect(await provider.text('calle')).toEqual({ count: 0, locations: [] });
  }
  POST.mockResolvedValueOnce(null).mockResolvedValue({ id: 8 });
  expect([await provider.id(8), await provider.id(7), await provider.id(8)]).toEqual([
    false,
    false,
    { id: 8 },
  ]);
});

it('knows the position for five seconds from the last time it was asked for', async () => {
  vi.useFakeTimers();
  const provider = maps();
  const heard = vi.fn();
  TestBed.inject(EventsProvider).subscribe('GPS:STATUS', heard);
  const here = { latitude: 6.2, longitude: -75.6 };
  getCurrentPosition.mockResolvedValue(here);
  await provider.GPS();
  vi.advanceTimersByTime(3000);
  await provider.GPS();
  vi.advanceTimersByTime(4999);
  expect([provider.status, provider.where, heard.mock.calls]).toEqual([GpsStatus.on, here, []]);
  vi.advanceTimersByTime(1);
  expect([provider.status, heard.mock.calls]).toEqual([GpsStatus.off, [[GpsStatus.off]]]);
});
