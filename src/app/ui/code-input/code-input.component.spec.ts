import { TestBed } from '@angular/core/testing';
import { TavloCodeInputComponent } from './code-input.component';

function codeInput(isPrivate = false) {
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
    type: (text: string) => {
      field.value = text;
      field.dispatchEvent(new Event('input'));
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
])('%s', (_name, texts, value, complete) => {
  const { control, type, shown, completed } = codeInput();
  texts.forEach(type);
  expect([control.value(), shown(), completed]).toEqual([value, value.padEnd(4, '_'), complete]);
});

it('private: shows only the newest digit, and that for half a second', () => {
  vi.useFakeTimers();
  const { type, shown } = codeInput(true);
  type('4');
  vi.advanceTimersByTime(400);
  type('40');
  vi.advanceTimersByTime(400);
  expect(shown()).toBe('●0__');
  vi.advanceTimersByTime(100);
  expect(shown()).toBe('●●__');
  type('407');
  type('40');
  expect(shown()).toBe('●●__');
});
