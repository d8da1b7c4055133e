import { inject, Injectable } from '@angular/core';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { Openers } from '@flows/openers';

@Injectable({ providedIn: 'root' })
export class RemittancesDeepLinkStrategy implements DeepLinkStrategy {
  resolve = inject(Openers).openRemittances;
}
