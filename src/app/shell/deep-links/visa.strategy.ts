import { inject, Injectable } from '@angular/core';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { Moves } from '@core/navigation/moves';
import { CARD } from '@core/navigation/pages/card';
import { Openers } from '@flows/openers';

@Injectable({ providedIn: 'root' })
export class VisaDeepLinkStrategy implements DeepLinkStrategy {
  private readonly openers = inject(Openers);
  private readonly moves = inject(Moves);

  resolve = () => this.openers.openCardHome(() => this.moves.open(CARD), 'digital');
}
