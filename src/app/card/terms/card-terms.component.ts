import { Component, inject, model } from '@angular/core';
import { WebviewController } from '@core/browser/webview.controller';
import { environment } from '@environment';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { ContentComponent } from '@ui/page/content.component';

/** What a customer accepts with a debit card, and the box that says so. */
@Component({
  selector: 'app-card-terms',
  imports: [CheckboxComponent, ContentComponent],
  templateUrl: './card-terms.component.html',
  host: { class: 'contents' },
})
export class CardTermsComponent {
  private readonly webview = inject(WebviewController);

  readonly isAccepted = model(false);

  protected readonly pages = environment.pages;
  protected readonly email = environment.supportEmail;

  protected open = (page: string) => this.webview.open(page);
  protected openTerms = () => this.webview.openDocument(this.pages.cardTerms);
}
