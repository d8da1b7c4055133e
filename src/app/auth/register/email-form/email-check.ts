import { inject, Injectable } from '@angular/core';
import { isUnjudged } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { SignUpProvider } from '@core/backend/sign-up/sign-up.provider';
import { SignUpEvents } from '../sign-up-events';
import { selectIdLog, selectIpAddress, selectRawPhoneNumber } from '../store/register.selectors';
import { setEmail, setRiskLevel } from '../store/register.state';
import { RegisterStore } from '../store/register.store';

/** What the backend says of a new customer's e-mail address. */
@Injectable({ providedIn: 'root' })
export class EmailCheck {
  private readonly signUp = inject(FacadeApi).signUpProvider;
  private readonly events = inject(SignUpEvents);
  private readonly register = inject(RegisterStore);
  private readonly idLog = this.register.select(selectIdLog);
  private readonly ip = this.register.select(selectIpAddress);
  private readonly phone = this.register.select(selectRawPhoneNumber);

  /** Keeps the address, with its risk; false when the backend does not take it. */
  async take(email: string): Promise<boolean> {
    const check = { email, log_id: this.idLog(), ip_address: this.ip() };
    if (!(await this.isFree(check))) return false;
    this.events.log('Enter Email', {}, 'Additional details');
    const { level: riskLevel } = await this.signUp.checkRiskLevel({ ...check, phonenumber: this.phone() });
    this.register.dispatch(setRiskLevel({ riskLevel }));
    this.register.dispatch(setEmail({ email }));
    return true;
  }

  private async isFree(check: Parameters<SignUpProvider['checkEmail']>[0]): Promise<boolean> {
    try {
      return (await this.signUp.checkEmail(check)).result === 'OK';
    } catch (failure) {
      if (isUnjudged(failure)) throw failure;
      return false;
    }
  }
}
