import { Component, inject, signal } from '@angular/core';
import { form, FormField, required } from '@angular/forms/signals';
import { emailAddress } from '@core/forms/email';
import { Moves } from '@core/navigation/moves';
import { TavloButtonComponent } from '@ui/button/button.component';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NEW_PIN } from '../pages';
import { RegisterHeaderComponent } from '../register-header.component';
import { SignUpEvents } from '../sign-up-events';
import { setParentalInfo } from '../store/register.state';
import { RegisterStore } from '../store/register.store';

/** Who answers for a minor. */
@Component({
  selector: 'app-parental-form',
  imports: [
    ContentComponent,
    FooterComponent,
    FormField,
    RegisterHeaderComponent,
    TavloButtonComponent,
    CheckboxComponent,
    TavloInputComponent,
  ],
  template: `
    <app-register-header [progress]="0.64" />
    <app-content>
      <h1 class="text-h1">Datos de tu acudiente</h1>
      <p class="mt-2 text-ink-soft">Ingresa los datos de tu padre, madre, tutor o guardían.</p>
      <div class="mt-4 space-y-3">
        <tavlo-input label="Nombres" [formField]="form.name" />
        <tavlo-input label="Apellidos" [formField]="form.lastName" />
        <tavlo-input label="Correo electrónico" type="email" inputmode="email" [formField]="form.email" />
      </div>
      <app-checkbox class="mt-6" [formField]="form.authorization">
        Certifico que realizo este registro y vinculación a Tavlo S.A. con la autorización expresa e informada
        de mi padre, madre, tutor o guardián.
      </app-checkbox>
    </app-content>
    <app-footer>
      <tavlo-button class="w-full" [disabled]="form().invalid()" (tap)="next()">CONTINUAR</tavlo-button>
    </app-footer>
  `,
})
export class ParentalFormPage {
  private readonly register = inject(RegisterStore);
  private readonly events = inject(SignUpEvents);
  private readonly moves = inject(Moves);

  private readonly data = signal({ name: '', lastName: '', email: '', authorization: false });
  protected readonly form = form(this.data, (path) => {
    required(path.name);
    required(path.lastName);
    required(path.email);
    emailAddress(path.email, 'Correo electrónico invalido');
    required(path.authorization);
  });

  protected next(): Promise<boolean> {
    const { name, lastName, email } = this.data();
    this.events.log('Parent details');
    this.register.dispatch(setParentalInfo({ data: { name, lastName, email } }));
    return this.moves.open(NEW_PIN);
  }
}
