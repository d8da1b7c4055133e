import { TestBed } from '@angular/core/testing';
import { TavloInputEditableComponent } from './input-editable.component';

function limit(inputs: Record<string, unknown>) {
  const fixture = TestBed.createComponent(TavloInputEditableComponent);
  const all = { type: 'money', initValue: 500, minLimit: 0, maxLimit: 999_999_999, ...inputs };
  for (const [name, value] of Object.entries(all)) fixture.componentRef.setInput(name, value);
  const control = fixture.componentInstance;
  const events: string[] = [];
  control.whenChangeOnce.subscribe(() => events.push('left'));
  control.willSave.subscribe((amount) => events.push(amount));
  fixture.detectChanges();
  const field = (fixture.nativeElement as HTMLElement).querySelector('input')!;
  return {
    events,
    shown: () => field.value,
    /** Keys at the end of the text, "<" for backspace; a longer text is pasted over all. */
    press: (keys: string[]) => {
      for (const key of keys) {
        field.value = key === '<' ? field.value.slice(0, -1) : key.length > 1 ? key : field.value + key;
        field.dispatchEvent(new Event('input'));
      }
    },
    /** Backspace right behind the first point. */
    erasePoint: () => {
      const point = field.value.indexOf('.');
      field.setRangeText('', point, point + 1, 'end');
      field.dispatchEvent(new InputEvent('input', { inputType: 'deleteContentBackward' }));
    },
    leave: () => {
      field.dispatchEvent(new Event('focus'));
      field.dispatchEvent(new Event('blur'));
      fixture.detectChanges();
    },
  };
}

it.each([
  ['groups what is typed', {}, ['0', '0'], '$50.000'],
  ['deletes across a separator', { initValue: 2000 }, ['<'], '$200'],
  ['deletes down to zero', {}, ['<', '<', '<', '<'], '$0'],
  ['replaces a zero', { initValue: 0 }, ['0', '7'], '$7'],
  ['refuses letters', {}, ['a', ','], '$500'],
  ['ignores a third digit', { initValue: 0, maxLimit: 99, type: 'number' }, ['5', '3', '1'], '53'],
  ['shortens an amount above the limit', { initValue: 1000, maxLimit: 99 }, ['5', '<'], '$100'],
  ['takes the pesos of a pasted amount', {}, ['$1.234,50'], '$1.234'],
  [
    'refuses a pasted amount that is too long instead of cutting it',
    { maxLimit: 99999 },
    ['2.000.000'],
    '$500',
  ],
])('%s', (_name, inputs, keys, text) => {
  const { press, shown } = limit(inputs);
  press(keys);
  expect(shown()).toBe(text);
});

it('takes the digit before a point when the point is deleted', () => {
  const { press, shown, erasePoint } = limit({ initValue: 1234 });
  erasePoint();
  expect(shown()).toBe('$234');
  press(['5']);
  expect(shown()).toBe('$2.345');
});

it.each([
  ['nothing new', {}, [], ['left', 'left']],
  ['a new amount, offered once', {}, ['0'], ['left', '5000', 'left']],
  ['above what may be stored, offered again', { maxValue: 1000 }, ['0'], ['left', '5000', 'left', '5000']],
  ['left at zero, the lowest amount', { minLimit: 20 }, ['<', '<', '<'], ['left', '20', 'left']],
])('saves on leaving: %s', (_name, inputs, keys, expected) => {
  const { press, leave, events } = limit(inputs);
  press(keys);
  leave();
  leave();
  expect(events).toEqual(expected);
});
