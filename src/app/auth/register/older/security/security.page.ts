import { Component, computed, inject, type OnInit, signal } from '@angular/core';
import { type FieldState, form, FormField } from '@angular/forms/signals';
import type { Place } from '@core/backend/account/locations.provider';
import { failureText } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { isSameNumber } from '@core/forms/pin-rules';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { StorageKeys } from '@core/session/storage.provider';
import right from '@phosphor-icons/core/fill/check-circle-fill.svg' with { loader: 'text' };
import help from '@phosphor-icons/core/fill/question-fill.svg' with { loader: 'text' };
import wrong from '@phosphor-icons/core/fill/x-circle-fill.svg' with { loader: 'text' };
import { OnlyNumbersDirective } from '@ui/code-input/only-numbers.directive';
import { FieldFaultComponent } from '@ui/field/field-fault.component';
import { IconComponent } from '@ui/icon/icon.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { TavloSelectComponent } from '@ui/select/select.component';
import { CONTRACT } from '../../pages';
import { SignUpEvents } from '../../sign-up-events';
import { selectIdLog } from '../../store/register.selectors';
import { setEmail, setPin } from '../../store/register.state';
import { RegisterStore } from '../../store/register.store';
import { InfopigComponent } from '../infopig.component';
import { StepHeaderComponent } from '../step-header.component';
import { PinPopoverService } from './pin-popover.service';
import { EMPTY, securityRules } from './security-rules';

/** E-mail address, PIN and department, in one form. */
@Component({
  selector: 'app-security',
  imports: [
    ContentComponent,
    FieldFaultComponent,
    FooterComponent,
    FormField,
    IconComponent,
    InfopigComponent,
    OnlyNumbersDirective,
    StepHeaderComponent,
    TavloInputComponent,
    TavloSelectComponent,
  ],
  templateUrl: './security.page.html',
})
export class RegisterSecurityPage implements OnInit {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly register = inject(RegisterStore);
  private readonly events = inject(SignUpEvents);
  private readonly texts = inject(AlertService);
  private readonly popover = inject(PinPopoverService);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);
  private readonly idLog = this.register.select(selectIdLog);

  protected readonly about = {
    title: 'CONFIGURA TU CUENTA',
    desc: { normal: 'Llena los siguientes datos para terminar de configurar la cuenta', bold: '' },
    img: 'images/register-security.svg',
  };
  private readonly states = signal<Place[]>([]);
  protected readonly options = computed(() =>
    this.states().map(({ name }) => ({ value: name, title: name })),
  );

  protected readonly form = form(signal(EMPTY), securityRules);
  protected readonly emails = [
    { field: this.form.email, label: 'Correo electrónico', problem: '' },
    {
      field: this.form.email_sec,
      label: 'Confirmar correo electrónico',
      problem: 'Los correos no coinciden.',
    },
  ];
  protected readonly pins = [
    {
      field: this.form.pin,
      label: 'PIN de seguridad',
      problem: 'Evita 3 digitos consecutivos en orden (ej. 123, 234) o repetidos (ej. 111, 222).',
    },
    {
      field: this.form.pin_sec,
      label: 'Confirmar PIN de seguridad',
      problem: 'El PIN de seguridad no coincide.',
    },
  ];

  async ngOnInit(): Promise<void> {
    const { analytics, loadingProvider } = this.device;
    void analytics.trackScreen('RegistroPinSeguridad');
    const states = await loadingProvider.during(() =>
      this.api.locationsProvider.getStates().catch(() => undefined),
    );
    if (states) this.states.set(states);
    else await this.texts.show('error:fails');
  }

  protected mark(field: FieldState<string>): string {
    if (field.valid()) return right;
    return field === this.form.pin() && field.touched() ? help : wrong;
  }

  protected tone(field: FieldState<string>): string {
    if (field.valid()) return 'text-success';
    return field.value() ? 'text-danger' : 'text-ink-off';
  }

  /** Explains a weak PIN with every digit typed on. */
  protected verifyNumber(): void {
    if (isSameNumber(this.form.pin().value())) void this.popover.presentPopoverPin('right');
  }

  protected next = () =>
    this.busy.run(async () => {
      const { email, email_sec, pin, departamento } = this.form().value();
      const state_id = this.states().find(({ name }) => name === departamento)?.id;
      try {
        await this.api.signUpProvider.verifyEmail(email_sec, this.idLog());
      } catch (failure) {
        const { title, message } = failureText(
          failure,
          'Se ha presentado un inconveniente',
          'Se ha generado un error al validar el correo electrónico.',
        );
        return this.texts.presentErrorAlertTryAgain(title, message, 'Volver');
      }
      const step = { departamento, email, email_sec, state_id, ecosystems: null };
      await this.device.storageProvider.set(StorageKeys.SecurityStep, step);
      this.register.dispatch(setEmail({ email: email_sec }));
      this.register.dispatch(setPin({ pin }));
      this.events.log('Additional details');
      await this.moves.open(CONTRACT);
    });
}
