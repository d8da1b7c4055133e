import { inject, Injectable } from '@angular/core';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { Openers } from '@flows/openers';

@Injectable({ providedIn: 'root' })
export class RecipientsDeepLinkStrategy implements DeepLinkStrategy {
  private readonly openers = inject(Openers);

  resolve = ({ params }: { params: Record<string, string> }) =>
    this.openers.openRecipientList(params['action'] === 'send' ? 'send' : 'new-request');
}
