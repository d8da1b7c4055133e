import { Component, computed, inject, signal } from '@angular/core';
import { failureText, SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { isPhoneOf, typedPhone } from '@core/format/typed-phone';
import { AlertService } from '@core/messages/alert.service';
import { Busy } from '@core/overlays/busy';
import { ContactQueries } from '@core/query/contact.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { PadComponent } from '@ui/pad/pad.component';
import { afterKey } from '@ui/pad/typed-digits';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

const OWN_NUMBER = { header: 'Es tu propio número', message: 'Ingresa el número de otra persona.' };

/** Finds the customer behind a typed number, and closes with `{ user }`. */
@Component({
  selector: 'app-add-number',
  hostDirectives: [OwnModalDirective],
  imports: [IonContent, PadComponent, TavloHeaderComponent],
  template: `
    <tavlo-header
      title="Agregar número"
      [withBackButton]="false"
      secondButtonType="close"
      secondId="AddNumberBtnClose"
      (secondAction)="close()"
    />
    <ion-content [scrollY]="false">
      <div class="flex min-h-full flex-col px-screen pt-8 pb-foot">
        <p class="text-center text-ink-soft">
          Ingresa el <b class="text-ink">número de celular</b> del destinatario.
        </p>
        <p
          id="AddNumberInputNumber"
          role="status"
          class="mx-auto mt-8 flex min-h-14 w-full max-w-72 items-center gap-3 border-b-2 border-brand text-h2"
        >
          <img src="assets/icon/colombia.svg" alt="" class="size-6" />
          <span class="text-ink-soft">+57</span>
          <span [class]="text() ? '' : 'text-body text-ink-faint'">{{ text() || 'Ingresa tu celular' }}</span>
        </p>
        <app-pad
          class="mt-auto"
          [canSubmit]="isComplete()"
          [desabledButton]="isComplete()"
          (textChange)="type($event)"
          (next)="search()"
        />
      </div>
    </ion-content>
  `,
})
export class AddNumberModal {
  private readonly analytics = inject(AnalyticsProvider);
  private readonly texts = inject(AlertService);
  private readonly overlay = inject(OwnModalDirective);
  private readonly busy = inject(Busy);
  private readonly contacts = inject(ContactQueries);
  private readonly own = inject(FacadeApi).contactsProvider;
  private readonly cache = inject(QUERY_CLIENT);

  /** Who has typed the calling code too sees it go with the last digit. */
  protected readonly text = signal('');
  private readonly number = computed(() => this.text().replaceAll(' ', ''));
  protected readonly isComplete = computed(() => isPhoneOf('CO', this.number()));

  constructor() {
    void this.analytics.trackScreen('AdicionarContacto');
  }

  protected type(key: string): void {
    this.text.set(typedPhone(afterKey(this.number(), key, 12), 'CO'));
  }

  protected async search(): Promise<void> {
    const phone = `57${this.number()}`;
    if (phone === this.own.user.phoneNumber) return void this.texts.show('error:generico', OWN_NUMBER);
    try {
      const user = await this.busy.run(() => this.cache.fetchQuery(this.contacts.contactByPhone(phone)));
      if (user) return this.close({ user });
      if (user === null) {
        const parameters = { number: this.number() };
        await this.texts.show('error:no-exist-number', {}, parameters);
      }
    } catch (failure) {
      if (failure instanceof SessionEnded) return;
      const { title: header, message } = failureText(failure);
      await this.texts.show('error:generico', { header, message });
    }
  }

  protected close(data?: { user: unknown }): void {
    void this.overlay.dismiss(data);
  }
}
