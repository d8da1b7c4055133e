import { TestBed } from '@angular/core/testing';
import type { LoanRecord } from '@core/backend/loans/loans.types';
import { CreditItemDashboardComponent } from './credit-item-dashboard.component';

const loan = {
  name: 'Mi moto',
  category_desc: 'Transporte',
  subcategory_desc: 'Moto',
  loan_status_desc: 'En mora',
  next_payment_date: '2025-03-05T00:00:00',
  step_quota: 120000,
  arrear_date: '5 feb.',
  arrear_value: 130500.5,
};

it.each([
  [1, ['5/3/2025', '$120.000,00'], 'En mora'],
  [2, ['En mora', '5 feb.', '$130.500,50'], '5/3/2025'],
])('shows a loan of status %i with what is due', async (loan_status_id, shown, hidden) => {
  const tile = TestBed.createComponent(CreditItemDashboardComponent);
  tile.componentRef.setInput('item', { ...loan, loan_status_id } as LoanRecord);
  await tile.whenStable();
  const { textContent } = tile.nativeElement as HTMLElement;
  for (const text of shown) expect(textContent).toContain(text);
  expect(textContent).not.toContain(hidden);
});
