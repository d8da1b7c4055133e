import { inject, Injectable } from '@angular/core';
import { notation } from '@core/backend/account/account.types';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoginProvider } from '@core/backend/sign-up/login.provider';
import { FacadeDevice } from '@core/device/facade-device';
import { Engagement } from '@core/native/engagement';
import { captureException, setErrorUser } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { AccountQueries } from '@core/query/account.queries';
import { HomeQueries } from '@core/query/home.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { within } from '@core/time/within';

/** Opens a session, and the home with it. */
@Injectable({ providedIn: 'root' })
export class SignIn {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly account = inject(AccountQueries);
  private readonly home = inject(HomeQueries);
  private readonly moves = inject(Moves);

  /** Fails as the sign-in call does; what only accompanies it never makes it fail. */
  async login(access: Parameters<LoginProvider['login']>[0]): Promise<void> {
    await this.api.loginProvider.login(access);
    void this.trackLoginIdentity(access.phone);
    await this.api.loginProvider.resetAttempsCounter(access.phone);
    void this.device.tapticEngine.success();

    void this.queries.prefetchQuery(this.home.quibImage());
    // The home shows its customer at once, but waits for a slow network itself.
    await within(4000, this.queries.prefetchQuery(this.account.userInfo()), undefined);
    void this.saveCurrentLocation();
    await this.moves.goHome();
  }

  private async saveCurrentLocation(): Promise<void> {
    try {
      if (!(await this.device.permissionModal.requestLocationPermission())) return;
      await this.api.signUpProvider.sendCurrentLocation(await this.device.geolocation.getCurrentPosition());
    } catch (failure) {
      captureException('PinInsert.saveCurrentLocation', failure);
    }
  }

  private async trackLoginIdentity(phone: string): Promise<void> {
    try {
      const { document_number, document_type } = await this.queries.ensureQueryData(
        this.account.userDocument(),
      );
      const known = await Engagement.getProfileProperty({ name: 'Identity' }).catch(() => undefined);
      if (known?.value !== document_number) {
        await Engagement.login({
          profile: {
            Identity: document_number,
            'Document type': notation(document_type),
            'MSG-email': true,
            'MSG-push': true,
            'MSG-sms': true,
          },
        });
      }
      setErrorUser({ number: phone, username: phone, document: document_number });
    } catch (failure) {
      captureException('PinInsert.trackLoginIdentity', failure);
    }
  }
}
