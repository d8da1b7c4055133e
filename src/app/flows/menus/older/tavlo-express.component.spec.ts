import { TestBed } from '@angular/core/testing';
import { BareFailure } from '@core/backend/client/failure';
import { TavloExpressService } from '@core/backend/money/tavlo-express.service';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { provideIonicAngular } from '@ionic/angular/provide';
import { TavloExpressComponent } from './tavlo-express.component';

const operation = { costs: { commission: 2000, iva: 380 }, agreement: { enum: 'EXPRESS', url: 'https://x' } };

async function open(getOperationInfo: () => Promise<unknown>) {
  const acceptAgreement = vi.fn(async () => true);
  const [browser, alerts] = [{ open: vi.fn() }, { fromError: vi.fn() }];
  const loading = { present: vi.fn(), dismiss: vi.fn(), during: (work: () => unknown) => work() };
  TestBed.configureTestingModule({
    providers: [
      provideIonicAngular(),
      { provide: TavloExpressService, useValue: { getOperationInfo, acceptAgreement } },
      { provide: WebviewController, useValue: browser },
      { provide: AlertModalController, useValue: alerts },
      { provide: LoadingProvider, useValue: loading },
    ],
  });
  const fixture = TestBed.createComponent(TavloExpressComponent);
  await fixture.whenStable();
  const page = fixture.nativeElement as HTMLElement;
  const [box, go] = [page.querySelector('input')!, page.querySelector<HTMLButtonElement>('.btn-main')!];
  return { fixture, page, box, go, acceptAgreement, browser, alerts };
}

it('opens the agreement once the price is accepted', async () => {
  const { fixture, page, box, go, acceptAgreement, browser } = await open(async () => operation);
  expect(page.textContent).toContain('$2.380');
  expect(go.disabled).toBe(true);
  box.click();
  await fixture.whenStable();
  go.click();
  await vi.waitFor(() => expect(browser.open).toHaveBeenCalledWith('https://x'));
  expect(acceptAgreement).toHaveBeenCalledWith({ ip: '192.168.1.20', enum: 'EXPRESS' });
});

it('lets nobody accept a price that is not known', async () => {
  const { box, alerts } = await open(() => Promise.reject(new BareFailure(500)));
  expect(box.disabled).toBe(true);
  expect(alerts.fromError).toHaveBeenCalled();
});
