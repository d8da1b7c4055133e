import { inject, Injectable } from '@angular/core';
import { SignUpProvider } from '../backend/sign-up/sign-up.provider';
import { platformName } from '../native/platform';
import { Busy } from '../overlays/busy';
import { WebviewController } from './webview.controller';

/** The contract of the account, a document. */
@Injectable({ providedIn: 'root' })
export class Contract {
  private readonly signUp = inject(SignUpProvider);
  private readonly webview = inject(WebviewController);
  private readonly busy = inject(Busy);

  /** Android shows documents only in the phone's own browser. */
  open = () =>
    this.busy.run(async () => {
      const { url } = await this.signUp.getAgreements();
      await this.webview.open(url, platformName() === 'android' ? '_system' : '_blank');
    });
}
