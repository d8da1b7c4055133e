import { inject, Injectable } from '@angular/core';
import { environment } from '@environment';
import { ApiProvider } from '../client/api.provider';

/** The service that makes short links, with the key of the deployment. */
export const shortener = `${environment.link_shortener}?key=${environment.firebase_deep_link}`;

/** Short links into the application. */
@Injectable({ providedIn: 'root' })
export class DeepLinksProvider {
  private readonly api = inject(ApiProvider);

  createDeepLink = (link: object): Promise<void> =>
    this.api.NormalPOST(shortener, link).then(
      () => undefined,
      () => undefined,
    );
}
