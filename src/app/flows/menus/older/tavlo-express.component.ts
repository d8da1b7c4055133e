import { Component, computed, inject, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { feeTotal } from '@core/backend/money/cost-quote';
import type { ExpressOperation } from '@core/backend/money/tavlo-express.service';
import { WebviewController } from '@core/browser/webview.controller';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { EngagementService } from '@core/device/engagement.service';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { deviceIp } from '@core/native/device';
import { captureWarning } from '@core/native/error-tracking';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { MoneyComponent } from '@ui/money/money.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SheetComponent } from '@ui/page/sheet.component';

/** Asks the customer to accept what an express deposit costs, and opens its agreement; a sheet. */
@Component({
  selector: 'app-tavlo-express',
  hostDirectives: [OwnModalDirective],
  imports: [CheckboxComponent, MoneyComponent, SheetComponent],
  template: `
    <app-sheet>
      <header class="flex items-start justify-between gap-4">
        <h2 class="text-title">TARIFA TAVLO EXPRESS</h2>
        <button type="button" class="hit" aria-label="Cerrar" (click)="close()">
          <img src="assets/icon/CloseGreenSecondary.svg" alt="" class="size-6" />
        </button>
      </header>
      <p class="mt-3 text-ink-soft">
        Recuerda que el costo de este servicio será descontado del valor total de tu depósito.
      </p>
      <p class="mt-5 text-center">
        <span class="caps text-ink-soft">COSTO:</span>
        <b class="block text-figure" [appMoney]="fee()" [brief]="true"></b>
        <span class="text-note text-ink-soft">IVA incluido</span>
      </p>
      <app-checkbox
        class="mt-4"
        [disabled]="!operation()"
        [checked]="isAccepted()"
        (checkedChange)="accept($event)"
      >
        Entiendo y acepto los costos de este servicio
      </app-checkbox>
      <button type="button" class="mt-4 btn btn-main" [disabled]="!isAccepted()" (click)="next()">
        CONTINUAR
      </button>
    </app-sheet>
  `,
})
export class TavloExpressComponent implements OnInit {
  private readonly api = inject(FacadeApi);
  private readonly browser = inject(WebviewController);
  private readonly analytics = inject(AnalyticsProvider);
  private readonly engagement = inject(EngagementService);
  private readonly alerts = inject(AlertModalController);
  private readonly loading = inject(LoadingProvider);
  private readonly busy = inject(Busy);
  private readonly overlay = inject(OwnModalDirective);

  protected readonly operation = signal<ExpressOperation | undefined>(undefined);
  protected readonly isAccepted = signal(false);
  protected readonly fee = computed(() => this.operation() && feeTotal(this.operation()!));

  async ngOnInit(): Promise<void> {
    try {
      this.operation.set(await this.loading.during(() => this.api.TavloExpressService.getOperationInfo()));
    } catch (failure) {
      await this.overlay.dismiss();
      await this.alerts.fromError(failure);
    }
  }

  protected accept(isAccepted: boolean): void {
    this.isAccepted.set(isAccepted);
    captureWarning('Webview postMessage', { component: 'tavlo-express', source: 'check' });
  }

  protected async next(): Promise<void> {
    const { agreement } = this.operation()!;
    try {
      const accepted = await this.busy.run(async () => {
        const ip = (await deviceIp('wifi')) ?? (await this.api.publicIp.getIpAddress());
        this.track({ Select_continue: true, visit_page: true });
        return this.api.TavloExpressService.acceptAgreement({ ip, enum: agreement.enum });
      });
      if (!accepted) return;
      await this.overlay.dismiss();
      await this.browser.open(agreement.url);
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  protected close(): void {
    this.track({ Select_continue: this.isAccepted(), visit_page: false });
    void this.overlay.dismiss();
  }

  private track(properties: { Select_continue: boolean; visit_page: boolean }): void {
    this.engagement.recordEventWithNameAndProps('Select_TavloExpress ', properties);
    void this.analytics.logEvent('Select_TavloExpress');
  }
}
