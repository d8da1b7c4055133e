import { TestBed } from '@angular/core/testing';
import { Countdown } from './countdown';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it('is over once, at its moment, also when the phone has slept or its clock was set back meanwhile', () => {
  const whenOver = vi.fn();
  const countdown = TestBed.runInInjectionContext(() => new Countdown(whenOver));
  countdown.start(30);
  vi.advanceTimersByTime(10_000);
  // No timer runs on a sleeping phone.
  vi.setSystemTime(Date.now() + 15_000);
  vi.advanceTimersByTime(250);
  expect(countdown.text()).toBe('en 00:05');
  expect(whenOver).not.toHaveBeenCalled();
  vi.setSystemTime(Date.now() - 3_600_000);

  vi.advanceTimersByTime(60_000);
  expect(countdown.isRunning()).toBe(false);
  expect(whenOver).toHaveBeenCalledOnce();
});
