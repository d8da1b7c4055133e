import { TestBed } from '@angular/core/testing';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { TavloCodeInputComponent } from './code-input.component';

function codeInput(isPrivate = false) {
  const overlay = { during: (work: () => unknown) => work() };
  TestBed.configureTestingModule({ providers: [{ provide: LoadingProvider, useValue: overlay }] });
  const fixture = TestBed.createComponent(TavloCodeInputComponent);
  fixture.componentRef.setInput('private', isPrivate);
  fixture.detectChanges();
  const element = fixture.nativeElement as HTMLElement;
  const field = element.querySelector('input')!;
  const completed: string[] = [];
  fixture.componentInstance.complete.subscribe((code) => completed.push(code));
  return {
    completed,
    control: fixture.componentInstance,
    type: async (text: string) => {
      field.value = text;
      field.dispatchEvent(new Event('input'));
      await Promise.resolve();
    },
    /** "●" where a digit is masked. */
    shown: () => {
      fixture.detectChanges();
      return [...element.querySelectorAll('label > span > span')]
        .map((box) => (box.querySelector('.bg-current') ? '●' : box.textContent.trim() || '_'))
        .join('');
    },
  };
}

afterEach(() => vi.useRealTimers());

it.each([
  ['typed digit by digit', ['4', '40', '407', '4071'], '4071', ['4071']],
  ['a letter among the digits', ['4', '4a'], '4', []],
  ['a pasted message', ['Tu código Tavlo es 4071.'], '4071', ['4071']],
  ['a key too many', ['4071', '40715'], '4071', ['4071']],
  ['corrected at the end', ['4071', '407', '4072'], '4072', ['4071', '4072']],
])('%s', async (_name, texts, value, complete) => {
  const { control, type, shown, completed } = codeInput();
  for (const text of texts) await type(text);
  expect([control.value(), shown(), completed]).toEqual([value, value.padEnd(4, '_'), complete]);
});

it('is complete once an earlier call has ended, which would drop it as a second tap', async () => {
  const { type, completed } = codeInput();
  let end = (): void => undefined;
  const call = TestBed.inject(Busy).run(() => new Promise<void>((resolve) => (end = resolve)));
  await type('4071');
  await type('407');
  await type('4072');
  expect(completed).toEqual([]);
  end();
  await call;
  await vi.waitFor(() => expect(completed).toEqual(['4072']));
});

it('private: shows only the newest digit, and that for half a second', async () => {
  vi.useFakeTimers();
  const { type, shown } = codeInput(true);
  await type('4');
  vi.advanceTimersByTime(400);
  await type('40');
  vi.advanceTimersByTime(400);
  expect(shown()).toBe('●0__');
  vi.advanceTimersByTime(100);
  expect(shown()).toBe('●●__');
  await type('407');
  await type('40');
  expect(shown()).toBe('●●__');
});
