import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { BareFailure } from '@core/backend/client/failure';
import { CashProvider } from '@core/backend/money/cash.provider';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { provideIonicAngular } from '@ionic/angular/provide';
import type { CostStrategy } from '../operation-strategy';
import { CostResumeController } from '../step.controllers';
import { CostResumeModal } from './cost-resume.modal';

@Injectable({ providedIn: 'root' })
class Strategy implements CostStrategy {
  onContinue = vi.fn(() => new Promise(() => undefined));
  onBack = vi.fn();
  onCancel = vi.fn();
}

async function open(getCost: () => Promise<CostQuote>) {
  const cards = { confirm: vi.fn<AlertModalController['confirm']>(async () => ({ actionName: 'Volver' })) };
  const alerts = { present: vi.fn() };
  TestBed.configureTestingModule({
    providers: [
      provideIonicAngular(),
      { provide: CashProvider, useValue: { getCost } },
      { provide: AlertModalController, useValue: cards },
      { provide: AlertService, useValue: alerts },
      { provide: LoadingProvider, useValue: { during: (work: () => unknown) => work() } },
      { provide: CostResumeController, useValue: { getStrategy: () => TestBed.inject(Strategy) } },
    ],
  });
  const modal = TestBed.createComponent(CostResumeModal);
  await modal.whenStable();
  await new Promise((resolve) => setTimeout(resolve));
  await modal.whenStable();
  const find = (id: string) =>
    (modal.nativeElement as HTMLElement).querySelector<HTMLButtonElement>(`#${id}`);
  return { strategy: TestBed.inject(Strategy), cards, alerts, find };
}

const costs = { commission: 1000, iva: 190, gmf: 40 };

it('orders once, however often the customer taps', async () => {
  const { strategy, find } = await open(async () => ({ costs, lacks_of_cash: false }));
  expect(find('CostsResumeH4Total')?.textContent.trim()).toBe('$1.230,00');
  find('CostsResumeBtnContinue')?.click();
  find('CostsResumeBtnContinue')?.click();
  expect(strategy.onContinue).toHaveBeenCalledTimes(1);
});

it('takes no order that the balance cannot pay', async () => {
  const { find } = await open(async () => ({ costs, lacks_of_cash: true }));
  expect(find('CostsResumeBtnContinue')?.disabled).toBe(true);
  expect(find('CostsResumePNotCredit')).not.toBeNull();
});

it('takes no order without a quote, and leaves the flow from the error card', async () => {
  const { strategy, cards, find } = await open(() => Promise.reject(new BareFailure(500)));
  expect(find('CostsResumeBtnContinue')?.disabled).toBe(true);
  expect(cards.confirm.mock.lastCall?.[0].title).toBe('Se ha presentado un inconveniente');
  expect(strategy.onCancel).toHaveBeenCalled();
});

it('tells that the tax is charged from now on, and names the costs that there are not', async () => {
  const { alerts, find } = await open(async () => ({
    costs: { ...costs, iva: null, gmf_first_time: true },
    lacks_of_cash: false,
  }));
  expect(find('CostsResumePIva')?.textContent.trim()).toBe('$0,00');
  expect(alerts.present).toHaveBeenCalledTimes(1);
});

it('tells of the tax before anybody can go on, also who comes back with the missing money', async () => {
  const quotes = [
    { costs, lacks_of_cash: true },
    { costs: { ...costs, gmf_first_time: true }, lacks_of_cash: false },
  ];
  const { alerts, find } = await open(async () => quotes.shift()!);
  const canGoOn = () => !find('CostsResumeBtnContinue')!.disabled;
  const shown = new Promise((resolve) =>
    alerts.present.mockImplementation(async () => {
      await new Promise((drawn) => setTimeout(drawn, 50));
      resolve(canGoOn());
    }),
  );
  document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
  expect(await shown).toBe(false);
  await vi.waitFor(() => expect(canGoOn()).toBe(true));
});
