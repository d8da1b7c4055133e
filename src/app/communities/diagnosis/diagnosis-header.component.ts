import { Component, inject, output, signal } from '@angular/core';
import { AlertService, CLOSE } from '@core/messages/alert.service';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { TavloHeaderComponent } from '@ui/header/header.component';

const TITLE = 'DIAGNÓSTICO FINANCIERO';

/** The header of all pages of the diagnosis. The card that leads to them has stored what the help says. */
@Component({
  selector: 'app-diagnosis-header',
  imports: [TavloHeaderComponent],
  template: `
    <tavlo-header
      [title]="title"
      [secondButtonType]="tooltip() && 'help'"
      (back)="back.emit()"
      (secondAction)="handleInfoButtonTapped()"
    />
  `,
  host: { class: 'contents' },
})
export class DiagnosisHeaderComponent {
  private readonly texts = inject(AlertService);

  readonly back = output();

  protected readonly title = TITLE;
  protected readonly tooltip = signal('');

  constructor() {
    void inject(StorageProvider)
      .get(StorageKeys.DiagnosisHelp)
      .then(
        (text) => this.tooltip.set(text),
        () => undefined,
      );
  }

  protected handleInfoButtonTapped = () =>
    this.texts.present({
      header: TITLE,
      cssClass: 'alert-information-diagnostico',
      message: this.tooltip(),
      buttons: [CLOSE],
    });
}
