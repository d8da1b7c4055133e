import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { Amount } from '@core/format/money';
import { FloatSmallPipe } from '../older/float-small.pipe';
import { MoneyComponent } from './money.component';

const floatsmall = new FloatSmallPipe();

it.each<[Amount, string, string]>([
  [1500000, '$1.500.000', '1.500.000'],
  [1234.567, '$1.234|,57', '1.234,57'],
  [1234.5, '$1.234|,50', '1.234,50'],
  [0.5, '$0|,50', '0,50'],
  [999.999, '$1.000', '1.000'],
  ['1500', '$1.500', '1.500'],
  ['1.234,50', '$1.234|,50', '1.234,50'],
  [0, '$0', '0'],
  [-2500, '$-2500', '0'],
  [undefined, '', ''],
  ['<img src=x>', '', ''],
])('writes %j as %j, and plainly as %j', (amount, markup, text) => {
  const parts = [...floatsmall.transform(amount).matchAll(/>([^<]+)</g)].map(([, part]) => part);
  expect([parts.join('|'), floatsmall.transform(amount, 0, 0, false)]).toEqual([markup, text]);
});

it('gives each part its size and the further classes', () =>
  expect(floatsmall.transform(1234.5, 14, 10, true, 'gray')).toBe(
    '<b class="pipe__int pipe__int--14 gray">$1.234</b><b class="pipe__float pipe__float--10 gray">,50</b>',
  ));

it('shows a balance with its cents, briefly only where there are some, and the next one when it changes', () => {
  @Component({
    imports: [MoneyComponent],
    template: '<b [appMoney]="balance()"></b><i [brief]="true" [appMoney]="balance()"></i>',
  })
  class BalancePage {
    readonly balance = signal<Amount>('45000.07');
  }
  const page = TestBed.createComponent(BalancePage);
  const shown = () => {
    page.detectChanges();
    return (page.nativeElement as HTMLElement).textContent;
  };
  expect(shown()).toBe('$45.000,07$45.000,07');
  page.componentInstance.balance.set(1000000);
  expect(shown()).toBe('$1.000.000,00$1.000.000');
  page.componentInstance.balance.set(1.336);
  expect(shown()).toBe('$1,33$1,34');
});
