import { inject, Injectable } from '@angular/core';
import { IdDocumentType } from '@core/backend/account/account.types';
import { isOffline } from '@core/backend/client/failure';
import {
  DiditService,
  type ValidationSession,
  ValidationSessionStatus,
} from '@core/backend/sign-up/didit.service';
import { OutsidePage } from '@core/browser/outside-page';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { setErrorUser } from '@core/native/error-tracking';
import type { DeepLinkStrategy } from '@core/navigation/deep-link.service';
import { Moves } from '@core/navigation/moves';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { NavController } from '@ionic/angular/nav-controller';
import { selectPhone } from '../../auth/register/store/register.selectors';
import {
  setDocumentData,
  setEmail,
  setPartial,
  setPhone,
  setSelectedDocumentType,
} from '../../auth/register/store/register.state';
import { RegisterStore } from '../../auth/register/store/register.store';
import { VALIDATION_SESSION_ROUTES } from '../../auth/register/validation-session-routes';

/** Back from the identity check: the registration goes on where its outcome says. */
@Injectable({ providedIn: 'root' })
export class DiditDeepLinkStrategy implements DeepLinkStrategy {
  private readonly didit = inject(DiditService);
  private readonly register = inject(RegisterStore);
  private readonly loading = inject(LoadingProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly nav = inject(NavController);
  private readonly moves = inject(Moves);
  private readonly phone = this.register.select(selectPhone);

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
      // After a restart only the check knows whose registration this is.
      if (!this.phone()) {
        const data = { phone: session.phonenumber, idLog: session.process_id ?? null };
        this.register.dispatch(setPartial({ data }));
      }
      if (session.status === ValidationSessionStatus.APPROVED) this.keep(session);
      // A check that came to no known end, as one that expired, begins anew.
      await this.nav.navigateRoot(VALIDATION_SESSION_ROUTES[session.status] ?? '/register/email-form');
    } catch (failure) {
      await this.alerts.fromError(failure);
      // Without a connection the registration stays where it is.
      if (!isOffline(failure)) await this.moves.toCarousel();
    }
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
    this.register.dispatch(setPhone({ phone: session.phonenumber }));
    this.register.dispatch(setSelectedDocumentType({ documentType: documentTypeId }));
    this.register.dispatch(setDocumentData({ data }));
  }
}
