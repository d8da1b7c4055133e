import { inject, Injectable } from '@angular/core';
import { IdDocumentType } from '@core/backend/account/account.types';
import { isUnjudged } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { type ValidationSession, ValidationSessionStatus } from '@core/backend/sign-up/didit.service';
import { OutsidePage } from '@core/browser/outside-page';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { setErrorUser } from '@core/native/error-tracking';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { Moves } from '@core/navigation/moves';
import { EMAIL_FORM } from '@core/navigation/pages/registration';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { REGISTER } from '../../auth/pages';
import { CheckedCountry } from '../../auth/register/identity-check/checked-country';
import { selectCountry, selectPhone } from '../../auth/register/store/register.selectors';
import {
  resetUser,
  setDocumentData,
  setEmail,
  setPartial,
  setPhone,
  setSelectedDocumentType,
} from '../../auth/register/store/register.state';
import { RegisterStore } from '../../auth/register/store/register.store';
import { VALIDATION_SESSION_ROUTES } from '../../auth/register/validation-session-routes';

/** The registration does not go on from these. */
const ENDS: unknown[] = [ValidationSessionStatus.IN_REVIEW, ValidationSessionStatus.DECLINED];

/** Back from the identity check: the registration goes on where its outcome says. */
@Injectable({ providedIn: 'root' })
export class DiditDeepLinkStrategy implements DeepLinkStrategy {
  private readonly didit = inject(FacadeApi).diditService;
  private readonly checkedCountry = inject(CheckedCountry);
  private readonly register = inject(RegisterStore);
  private readonly loading = inject(LoadingProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly phone = this.register.select(selectPhone);
  private readonly country = this.register.select(selectCountry);

  async resolve({ params }: { params: Record<string, string> }): Promise<void> {
    const serial_id = params['serial_id'];
    if (!serial_id) return;
    // The page that opened the check must not take its end for a customer who gave up.
    await OutsidePage.dropAll();
    await this.loading.during(() => this.goOn(serial_id));
  }

  private async goOn(serial_id: string): Promise<void> {
    try {
      const session = await this.didit.getValidationSession({ serial_id });
      if (!session) return void (await this.moves.toCarousel());
      setErrorUser({ document_number: session.personal_number || session.document_number });
      // Without its country the number would be somebody else's: it is asked for again.
      if (!ENDS.includes(session.status) && !(await this.takeUp(session, serial_id)))
        return void (await this.moves.toRoot(REGISTER));
      if (session.status === ValidationSessionStatus.APPROVED) this.keep(session);
      // A check that came to no known end, as one that expired, begins anew.
      await this.moves.toRoot(VALIDATION_SESSION_ROUTES[session.status] ?? EMAIL_FORM);
    } catch (failure) {
      await this.alerts.fromError(failure);
      // Without an answer the registration stays where it is.
      if (!isUnjudged(failure)) await this.moves.toCarousel();
    }
  }

  /** The registration under way, or the one that a restart has forgotten; false when it is neither. */
  private async takeUp(session: ValidationSession, serial_id: string): Promise<boolean> {
    const typed = this.phone().replace(/\D/g, '');
    // An unfinished check may not name it.
    const phone = String(session.phonenumber ?? '');
    const isSameNumber = typed && (!phone || phone.endsWith(typed));
    if (isSameNumber && (await this.checkedCountry.isOf(this.country(), serial_id))) return true;
    const country = await this.checkedCountry.find(serial_id);
    if (!country || !phone) return false;
    // What has been told since then may be another person's.
    this.register.dispatch(resetUser());
    const data = { country, countryCode: country.idd_root, idLog: session.process_id ?? null };
    this.register.dispatch(setPartial({ data }));
    this.register.dispatch(setPhone({ phone }));
    return true;
  }

  private keep(session: ValidationSession): void {
    const documentTypeId = session.document_type === 'CC' ? IdDocumentType.CC : IdDocumentType.TI;
    const data = {
      birthDate: session.date_of_birth,
      genderId: session.gender === 'M' ? 1 : 2,
      documentTypeId,
      lastName: session.last_name,
      name: session.first_name,
      documentNumber: session.document_number,
      personalNumber: session.personal_number,
      rh: '',
      expeditionDate: session.date_of_issue,
    };
    this.register.dispatch(setEmail({ email: session.email }));
    this.register.dispatch(setSelectedDocumentType({ documentType: documentTypeId }));
    this.register.dispatch(setDocumentData({ data }));
  }
}
