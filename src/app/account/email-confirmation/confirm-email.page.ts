import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { email, form, FormField, maxLength, minLength, required } from '@angular/forms/signals';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertService } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { App } from '@core/native/app';
import { onPageBack } from '@core/navigation/hardware-back';
import { AccountQueries } from '@core/query/account.queries';
import { injectQuery } from '@core/query/query';
import { SignOut } from '@core/session/sign-out';
import { IonContent } from '@ionic/angular/ion-content';
import refresh from '@phosphor-icons/core/bold/arrow-clockwise-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { TavloInputComponent } from '@ui/input/input.component';

/** Holds a customer until the e-mail address is confirmed; the way on is to sign in anew. */
@Component({
  selector: 'app-confirm-email',
  imports: [FormField, IconComponent, IonContent, TavloInputComponent],
  templateUrl: './confirm-email.page.html',
})
export class ConfirmEmailPage {
  private readonly api = inject(FacadeApi);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(Changes);
  private readonly signOut = inject(SignOut);

  private readonly user = injectQuery(inject(AccountQueries).userInfo);
  protected readonly known = computed(() => this.user().data?.email ?? '');
  private readonly entry = linkedSignal(() => ({ email: this.known() }));
  protected readonly form = form(this.entry, (path) => {
    required(path.email);
    email(path.email);
    minLength(path.email, 5);
    maxLength(path.email, 30);
  });

  protected readonly refresh = refresh;
  /** Another address is being typed. */
  protected readonly isEdit = signal(false);
  /** The rules are for what is typed: a customer with a longer address, or none, could not go on. */
  protected readonly isReady = computed(() => !this.isEdit() || this.form().valid());

  constructor() {
    // No button leads back to the home.
    onPageBack(() => App.minimizeApp());
  }

  protected async editEmail(): Promise<void> {
    if (!this.isEdit()) {
      this.isEdit.set(true);
      return this.form().reset({ email: '' });
    }
    const { email } = this.entry();
    const changed = await this.changes.make(() => this.api.settingsProvider.editEmail(email), {
      where: 'ConfirmEmailPage.editEmail',
      advice: 'Mira si te llegó un correo a la nueva dirección.',
      refused: this.texts.tellRetry,
    });
    if (!changed) return;
    this.isEdit.set(false);
    await this.texts.show('success:change-email', {}, { email });
  }

  protected async resendEmail(): Promise<void> {
    const sent = await this.changes.make(() => this.api.signUpProvider.sendConfirmationEmail(), {
      where: 'ConfirmEmailPage.resendEmail',
      advice: 'Mira si te llegó el correo, o pídelo otra vez.',
      refused: this.texts.tellRetry,
    });
    if (!sent) return;
    const signIn = { text: 'Iniciar sesión', handler: () => void this.goBack() };
    await this.texts.show('send:change-email', { buttons: [{ text: 'Atras' }, signIn] });
  }

  protected goBack = () => this.signOut.leave('ConfirmEmailPage.goBack');
}
