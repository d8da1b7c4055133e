import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { form, FormField } from '@angular/forms/signals';
import { phoneNumber } from '@core/forms/older/phone-number';
import { TavloInputComponent } from '../input/input.component';
import { PhoneNumberInputDirective } from './phone-number-input.directive';

@Component({
  imports: [FormField, PhoneNumberInputDirective, TavloInputComponent],
  template: '<tavlo-input [formField]="form.phone" [phoneNumberInput]="region()" />',
})
class PhonePage {
  readonly region = signal('CO');
  readonly form = form(signal({ phone: '' }), (path) => phoneNumber(path.phone, this.region));
}

function setUp() {
  const fixture = TestBed.createComponent(PhonePage);
  fixture.detectChanges();
  const field = (fixture.nativeElement as HTMLElement).querySelector('input')!;
  /** As the browser does: asks first, then changes the text at the caret. */
  const insert = (data: string) => {
    const asked = new InputEvent('beforeinput', { data, bubbles: true, cancelable: true });
    if (!field.dispatchEvent(asked)) return;
    field.setRangeText(data, field.selectionStart!, field.selectionEnd!, 'end');
    field.dispatchEvent(new Event('input'));
    fixture.detectChanges();
  };
  return { fixture, field, insert, errors: () => fixture.componentInstance.form.phone().errors() };
}

it('groups a number while it is typed and refuses what cannot belong to it', () => {
  const { field, insert, errors } = setUp();
  expect(errors()).toMatchObject([{ kind: 'invalidPhone' }]);
  for (const key of 'a312-3456') insert(key);
  expect(field.value).toBe('312 3456');
  expect(errors()).toHaveLength(1);
  for (const key of '789123') insert(key);
  expect(field.value).toBe('312 3456789');
  expect(errors()).toEqual([]);
});

it('lets a digit in the middle be corrected where it stands', () => {
  const { field, insert } = setUp();
  insert('3123456789');
  field.setSelectionRange(1, 2);
  insert('0');
  expect([field.value, field.selectionStart]).toEqual(['302 3456789', 2]);
});

it('takes the digit before a blank when the blank is deleted', () => {
  const { field, insert } = setUp();
  insert('3123456789');
  field.setRangeText('', 3, 4, 'end');
  field.dispatchEvent(new InputEvent('input', { inputType: 'deleteContentBackward' }));
  expect([field.value, field.selectionStart]).toEqual(['313 456789', 2]);
});

it('judges and groups by the region', () => {
  const { fixture, field, insert, errors } = setUp();
  insert('2025550143');
  expect(errors()).toHaveLength(1);
  fixture.componentInstance.region.set('US');
  fixture.detectChanges();
  expect(field.value).toBe('202 555 0143');
  expect(errors()).toEqual([]);
});
