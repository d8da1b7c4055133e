import { inject, Injectable } from '@angular/core';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { selectReferalCode, selectRiskLevel } from '../store/register.selectors';
import { RegisterStore } from '../store/register.store';
import { REGISTRATION_REFUSED } from './registration-refused';

/** The manual form is for customers without a raised risk and without a referral code. */
@Injectable({ providedIn: 'root' })
export class RegisterFormGuard {
  private readonly register = inject(RegisterStore);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);

  private readonly referalCode = this.register.select(selectReferalCode);
  private readonly riskLevel = this.register.select(selectRiskLevel);

  async canActivate(): Promise<boolean> {
    if (!['MID', 'HIGH'].includes(this.riskLevel() ?? '') && !this.referalCode()) return true;
    await this.alerts.confirm(REGISTRATION_REFUSED);
    await this.moves.toCarousel();
    return false;
  }
}
