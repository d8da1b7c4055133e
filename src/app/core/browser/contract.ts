import { inject, Injectable } from '@angular/core';
import { SignUpProvider } from '../backend/sign-up/sign-up.provider';
import { Busy } from '../overlays/busy';
import { WebviewController } from './webview.controller';

/** The contract of the account, a document. */
@Injectable({ providedIn: 'root' })
export class Contract {
  private readonly signUp = inject(SignUpProvider);
  private readonly webview = inject(WebviewController);
  private readonly busy = inject(Busy);

  open = () =>
    this.busy.run(async () => {
      const { url } = await this.signUp.getAgreements();
      await this.webview.openDocument(url);
    });
}
