import { inject, Injectable } from '@angular/core';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { Openers } from '@flows/openers';
import { NavController } from '@ionic/angular/nav-controller';

@Injectable({ providedIn: 'root' })
export class VisaDeepLinkStrategy implements DeepLinkStrategy {
  private readonly openers = inject(Openers);
  private readonly nav = inject(NavController);

  resolve = () => this.openers.openCardHome(() => this.nav.navigateForward('/visa'), 'digital');
}
