import { inject, Injectable } from '@angular/core';
import type { UserInfo } from '@core/backend/account/account.types';
import { failureText } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { GenderRecord } from '@core/backend/sign-up/sign-up.types';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { AlertService } from '@core/messages/alert.service';
import { cancel } from '@core/messages/alerts/alert-options';
import { Changes } from '@core/messages/changes';
import { captureException } from '@core/native/error-tracking';
import { QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';

@Injectable({ providedIn: 'root' })
export class GenderChange {
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly analytics = inject(AnalyticsProvider);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(Changes);
  private readonly queries = inject(QUERY_CLIENT);

  async ask(genders: GenderRecord[], current: GenderRecord['id']): Promise<void> {
    if (!genders.length) return captureException('myAccountPage', 'There are no inputs');
    await this.texts.show('gener', {
      message: ' ',
      inputs: [...genders].reverse().map(({ id, name }) => ({
        type: 'radio',
        name: 'gener',
        label: name,
        value: id,
        checked: id === Number(current),
      })),
      buttons: [
        cancel('Cancelar'),
        {
          text: 'Guardar',
          handler: (chosen?: GenderRecord['id']) => {
            if (chosen && Number(chosen) !== Number(current)) void this.save(chosen);
          },
        },
      ],
    });
  }

  private async save(gender_id: GenderRecord['id']): Promise<void> {
    const saved = await this.changes.make(() => this.settings.editGender(gender_id), {
      where: 'MyAccountPage.editGenre',
      advice: 'Mira en tu cuenta si el género cambió.',
      // Not what was there before.
      look: () => void this.queries.resetQueries({ queryKey: [QueryKeys.UserInfo] }),
      refused: (failure) => {
        const { title: header, message } = failureText(
          failure,
          'Hubo un error',
          'Por favor vuelve a intentarlo mas tarde.',
        );
        return this.texts.show('error:fails', { header, message });
      },
    });
    if (!saved) return;
    this.queries.setQueryData<UserInfo>([QueryKeys.UserInfo], (user) => user && { ...user, gender_id });
    void invalidate(this.queries, QueryKeys.UserInfo);
    void this.analytics.logEvent('Change_Gender');
    await this.texts.show('change:successful:1');
  }
}
