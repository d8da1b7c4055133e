import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { isFailure } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { TROUBLE } from '@core/messages/trouble';
import { captureException } from '@core/native/error-tracking';
import { Busy } from '@core/overlays/busy';
import { StorageKeys } from '@core/session/storage.provider';
import { PinScreenComponent } from '../pad/pin-screen.component';
import { OwnModalDirective } from '../page/own-modal.directive';
import { SafeHtmlDirective } from '../rich-text/safe-html.directive';
import type { PinKeyboardOptions, PinKeyboardResult } from './pin-keyboard';

/** Takes the PIN of the account, and has it checked where nothing else does. */
@Component({
  selector: 'app-pinkeyboard',
  imports: [PinScreenComponent, SafeHtmlDirective],
  hostDirectives: [OwnModalDirective],
  template: `
    <app-pin-screen
      [isSending]="isConfirming()"
      (back)="overlay.dismiss()"
      (closed)="overlay.dismiss()"
      (pin)="confirm($event)"
    >
      <p [safeHtml]="info()"></p>
      @if (price()) {
        <p
          id="PinKeyboardSpanAmount"
          class="mt-3 text-display money short:mt-1"
          [class]="color() === 'red' ? 'text-danger' : 'text-success'"
        >
          {{ priceText() }}
        </p>
      }
    </app-pin-screen>
  `,
})
export class PinKeyboardComponent implements OnInit {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly texts = inject(AlertService);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  protected readonly overlay = inject(OwnModalDirective);

  readonly type = input<PinKeyboardOptions['type']>('visa');
  readonly info = input<string>();
  readonly price = input<number | string>();
  readonly color = input<PinKeyboardOptions['color']>('green');
  readonly physicAddress = input<object>();

  protected readonly isConfirming = signal(false);
  protected readonly priceText = computed(() =>
    this.type() === 'redem' ? `${this.price()} Pts` : `$${this.price()}`,
  );

  private readonly phone = this.device.storageProvider.get(StorageKeys.Phone).catch((failure: unknown) => {
    captureException('pinkeyboard.ngOnInit', failure);
    return '';
  });

  ngOnInit(): void {
    void this.device.analytics.trackScreen('ConfirmacionRedencion');
  }

  protected async confirm(pin: string): Promise<void> {
    this.isConfirming.set(true);
    const pinData = { phone_number: await this.phone, pin };
    if (this.type() === 'visa') {
      await this.verify(pinData);
      this.isConfirming.set(false);
    } else {
      // Long enough to see the fourth dot.
      setTimeout(() => this.close({ status: true, pinData }), 500);
    }
  }

  private async verify(pinData: NonNullable<PinKeyboardResult['pinData']>): Promise<void> {
    const physicAddress = this.physicAddress();
    try {
      const isRight = await this.busy.run(async () => {
        await this.api.visaProvider.verifyPin(pinData);
        return true;
      });
      if (isRight) await this.close({ status: true, pinData, ...(physicAddress && { physicAddress }) });
    } catch (failure) {
      await this.refused(failure);
    }
  }

  private async refused(failure: unknown): Promise<void> {
    if (isFailure(failure) && failure.status === 403) {
      return this.texts.show('pin:invalid');
    }
    await this.close({ status: false });
    await this.alerts.fromError(failure, { ...TROUBLE, actions: 'Volver' });
  }

  private close = async (result: PinKeyboardResult): Promise<void> =>
    void (await this.overlay.dismiss(result));
}
