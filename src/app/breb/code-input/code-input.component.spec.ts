import { TestBed } from '@angular/core/testing';
import { CodeInputComponent } from './code-input.component';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it('shows each digit of a PIN for a moment, and tells each time that it is complete', () => {
  const fixture = TestBed.createComponent(CodeInputComponent);
  fixture.componentRef.setInput('length', 4);
  fixture.componentRef.setInput('private', true);
  const completed: string[] = [];
  fixture.componentInstance.completed.subscribe((code) => completed.push(code));
  const shown = () => {
    TestBed.tick();
    return (fixture.nativeElement as HTMLElement).textContent.replace(/\s/g, '');
  };
  const type = (value: string) => {
    fixture.componentInstance.value.set(value);
    return shown();
  };

  expect(type('1')).toBe('1•••');
  expect(type('12')).toBe('●2••');
  vi.advanceTimersByTime(400);
  expect(shown()).toBe('●●••');
  expect(type('1')).toBe('●•••');
  type('1234');
  type('123');
  type('1235');
  expect(completed).toEqual(['1234', '1235']);

  fixture.componentInstance.reset();
  expect(shown()).toBe('••••');
  expect(type('9')).toBe('9•••');
});
