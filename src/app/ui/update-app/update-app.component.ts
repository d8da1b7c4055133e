import { Component, inject } from '@angular/core';
import { WebviewController } from '@core/browser/webview.controller';
import { App } from '@core/native/app';
import { platformName } from '@core/native/platform';
import { StoreListing } from '@core/native/store-listing';
import { environment } from '@environment';

/** Stands in front of an outdated application; nothing closes it. */
@Component({
  selector: 'app-update-app',
  templateUrl: './update-app.component.html',
})
export class UpdateAppComponent {
  private readonly webview = inject(WebviewController);

  protected readonly supportEmail = environment.supportEmail;

  /** To the store; where there is none, to the company's site. */
  protected async handleNextButtonTapped(): Promise<void> {
    const appId = platformName() === 'android' ? (await App.getInfo()).id : environment.IOS_APP_ID;
    await StoreListing.openStoreListing({ appId }).catch(() =>
      this.webview.open(environment.pages.web, '_system'),
    );
  }
}
