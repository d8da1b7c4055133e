import { Component, inject, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { pesos } from '@core/format/money';
import { Moves } from '@core/navigation/moves';
import { CORRESPONDENTS } from '@core/navigation/pages/cash';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import cash from '@phosphor-icons/core/duotone/hand-coins-duotone.svg' with { loader: 'text' };
import card from '@phosphor-icons/core/duotone/identification-card-duotone.svg' with { loader: 'text' };
import storefront from '@phosphor-icons/core/duotone/storefront-duotone.svg' with { loader: 'text' };
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { WithdrawalSteps } from '../withdrawal-steps';
import { EfectyHelpModal } from './efecty-help.modal';
import { GuideStepComponent } from './guide-step.component';
import { GuideComponent } from './guide.component';

/** What a customer needs at a correspondent that pays out with a code. */
@Component({
  selector: 'app-onboarding',
  hostDirectives: [OwnModalDirective],
  imports: [GuideComponent, GuideStepComponent],
  templateUrl: './retiro-onboarding.modal.html',
})
export class RetiroOnboardingModal implements OnInit {
  private readonly codes = inject(FacadeApi).OTPRetiroProvider;
  private readonly loading = inject(LoadingProvider);
  private readonly modals = inject(ModalProvider);
  private readonly overlay = inject(OwnModalDirective);
  private readonly steps = inject(WithdrawalSteps);
  private readonly moves = inject(Moves);

  /** Empty while it is not known. */
  protected readonly withdrawalCost = signal('');
  protected readonly icons = { card, storefront, cash };

  async ngOnInit(): Promise<void> {
    if (!this.steps.correspondent?.third_party_id) return;
    const quote = await this.loading.during(() => this.codes.getWithdrawalCost()).catch(() => undefined);
    this.withdrawalCost.set(pesos(quote?.withdrawalCost));
  }

  protected async corresponsales(): Promise<void> {
    await Promise.all([this.moves.open(CORRESPONDENTS), this.overlay.dismiss()]);
  }

  protected efecty = oneAtATime(async () => {
    await this.modals.present({ component: EfectyHelpModal });
    await this.overlay.dismiss();
  });
}
