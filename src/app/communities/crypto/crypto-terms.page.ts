import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { num } from '@core/navigation/page-params';
import { CRYPTO, type CRYPTO_TERMS } from '@core/navigation/pages/communities';
import { Busy } from '@core/overlays/busy';
import { Loaded } from '@core/query/loaded';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';
import { PartnerRegistration } from './partner-registration';

/** What the customer accepts before the crypto partner registers them. */
@Component({
  selector: 'app-terms-conditions',
  imports: [
    CheckboxComponent,
    ContentComponent,
    FooterComponent,
    SafeHtmlDirective,
    WaitingComponent,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header
      title="TÉRMINOS Y CONDICIONES"
      secondButtonType="close"
      (back)="onBack()"
      (secondAction)="onBack()"
    />
    <app-content>
      <img src="assets/icon/crypto/banexcoin_logo.svg" alt="Banexcoin" class="mx-auto h-8" />
      <img
        src="assets/icon/crypto/banexcoin_terms_conditions.svg"
        alt=""
        class="mx-auto my-6 h-40 object-contain short:h-24"
      />
      <p class="text-center text-balance text-ink-soft">
        ¡Estás a punto de iniciar en el mundo cripto! Solo hace falta que aceptes nuestros términos y
        condiciones.
      </p>
      <h2 class="mt-6 text-h2">Términos y condiciones Banexcoin</h2>
      @if (terms.value(); as terms) {
        <div class="mt-3 text-note text-ink-soft" [safeHtml]="terms.important_things"></div>
        <button class="mt-2 btn btn-quiet px-0 underline underline-offset-4" (click)="openLink()">
          Lee los términos y condiciones
        </button>
        <section class="mt-4 card px-5 py-3">
          @for (agreement of agreements(); track agreement.title) {
            <app-checkbox [(checked)]="agreement.isAccepted">{{ agreement.title }}</app-checkbox>
          }
        </section>
      } @else {
        <app-waiting class="mt-3" [for]="terms" />
      }
    </app-content>
    @if (terms.value()) {
      <app-footer>
        <button class="btn btn-main" [disabled]="!isAccepted()" (click)="acceptConditions()">ACEPTO</button>
      </app-footer>
    }
  `,
})
export class CriptoTermsConditionsPage implements Takes<typeof CRYPTO_TERMS>, OnInit {
  private readonly api = inject(FacadeApi);
  private readonly registration = inject(PartnerRegistration);
  private readonly webview = inject(WebviewController);
  private readonly texts = inject(AlertService);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  readonly banexcoin_status_id = input(undefined, { transform: num });

  protected readonly terms = new Loaded('CriptoTermsConditionsPage.terms', () =>
    this.api.CriptoBanexcoinService.getTermsConditions(),
  );
  protected readonly agreements = computed(() =>
    (this.terms.value()?.agreements ?? []).map(({ title }) => ({ title, isAccepted: signal(false) })),
  );
  protected readonly isAccepted = computed(
    () => this.agreements().length > 0 && this.agreements().every(({ isAccepted }) => isAccepted()),
  );

  ngOnInit(): void {
    void this.terms.load();
  }

  protected openLink = () => this.webview.open(this.terms.value()!.terms_and_conditions);

  protected async acceptConditions(): Promise<void> {
    const { agreements } = this.terms.value()!;
    try {
      const answer = await this.busy.run(async () => {
        const clientIp = await this.api.publicIp.getIpAddress();
        return this.api.CriptoBanexcoinService.acceptTermsConditions({ agreements, clientIp });
      });
      if (answer) await this.registration.open(answer.url, this.banexcoin_status_id() ?? 0);
    } catch (failure) {
      await this.texts.tellAndReport(failure);
    }
  }

  protected onBack = () => this.moves.back(CRYPTO);
}
