import { TestBed } from '@angular/core/testing';
import { AmountFieldComponent } from './amount-field.component';

it.each([
  ['2', '$2', 2],
  ['$20000', '$20.000', 20_000],
  ['$20.000,5', '$20.000', 20_000],
  ['$007', '$7', 7],
  ['0', '$0', 0],
  ['$', '', undefined],
  ['pesos', '', undefined],
])('reads %s as %s', async (typed, shown, amount) => {
  const fixture = TestBed.createComponent(AmountFieldComponent);
  await fixture.whenStable();
  const field = (fixture.nativeElement as HTMLElement).querySelector('input')!;
  field.value = typed;
  field.dispatchEvent(new Event('input'));
  await fixture.whenStable();
  expect([field.value, fixture.componentInstance.amount()]).toEqual([shown, amount]);
});
