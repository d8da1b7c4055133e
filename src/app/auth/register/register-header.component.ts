import { Component, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { NavController } from '@ionic/angular/nav-controller';
import { TavloRegisterHeaderComponent } from '@ui/header/register-header.component';

/** The header of a registration page; its cross asks before the registration is left. */
@Component({
  selector: 'app-register-header',
  imports: [TavloRegisterHeaderComponent],
  template: `
    <tavlo-register-header
      title="REGISTRO"
      [progress]="progress()"
      [withBackButton]="!!goBack()"
      [withCloseButton]="withCloseButton()"
      (back)="goBack()?.()"
      (closed)="cancelRegister()"
    />
  `,
})
export class RegisterHeaderComponent {
  private readonly nav = inject(NavController);
  private readonly register = inject(FacadeApi).registerProvider;

  /** How much of the registration is done, 0 to 1. */
  readonly progress = input.required<number>();
  readonly withCloseButton = input(true);
  /** What the arrow does; null for none. */
  readonly goBack = input<(() => unknown) | null>(() => this.nav.back());

  protected readonly cancelRegister = () => this.register.cancelRegister();
}
