import { inject, Injectable } from '@angular/core';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { ModalProvider } from '@core/overlays/modal.provider';
import { VisaOnboardingModalComponent } from '@flows/card/presentation/visa-onboarding-modal.component';
import { Openers } from '@flows/openers';

@Injectable({ providedIn: 'root' })
export class VisaDeepLinkStrategy implements DeepLinkStrategy {
  private readonly openers = inject(Openers);
  private readonly modals = inject(ModalProvider);

  resolve = () =>
    this.openers.openCardHome(
      () => this.modals.present({ component: VisaOnboardingModalComponent }),
      'digital',
    );
}
