import { inject, Injectable } from '@angular/core';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Changes } from '@core/messages/changes';
import { ModalProvider } from '@core/overlays/modal.provider';
import { QUERY_CLIENT } from '@core/query/query';
import { sessionSignal } from '@core/session/session-signal';
import { BreBQueryKeys } from '../../backend/bre-b.queries';
import type { BreBKey, KeyStatus } from '../../backend/bre-b.types';
import { OtpVerificationService } from '../../identity/otp-verification.service';

interface KeyChange {
  /** The one whose row was tapped. */
  key: BreBKey;
  /** The one whose place it takes: that one receives no more money. */
  replaced?: BreBKey;
  /** Its own once it is made: not every answer tells. */
  status: KeyStatus;
  send(): Promise<BreBKey | null>;
  /** What the customer reads once it is made. */
  title: string;
  message: string;
  /** "cancelación" */
  operation: string;
  /** The date that is told is that of the change, not of the key. */
  isDated?: boolean;
}

const queryKey = [BreBQueryKeys.keys];

/** Every change of a key: who holds the phone proves to be the customer, and reads what became of it. */
@Injectable({ providedIn: 'root' })
export class KeyChanges {
  private readonly identity = inject(OtpVerificationService);
  private readonly changes = inject(Changes);
  private readonly alerts = inject(AlertModalController);
  private readonly modals = inject(ModalProvider);
  private readonly queries = inject(QUERY_CLIENT);

  private readonly changing = sessionSignal<BreBKey | undefined>(() => undefined);

  isChanging = ({ alias_type_id }: BreBKey): boolean => this.changing()?.alias_type_id === alias_type_id;

  /** Answers whether it was made; a second tap changes nothing. */
  async make({ key, replaced, status, send, isDated, ...words }: KeyChange): Promise<boolean> {
    if (this.changing()) return false;
    const made = await this.carryOut(key, send);
    if (!made) return false;
    const changed = { ...key, key_status_id: status, ...made.answer };
    this.queries.setQueryData<BreBKey[]>(queryKey, (keys) =>
      keys
        ?.filter((one) => one.alias_type_id !== replaced?.alias_type_id)
        .map((one) => (one.alias_type_id === changed.alias_type_id ? changed : one)),
    );
    const date = isDated && { creation_date: new Date().toISOString() };
    const componentProps = { ...words, key: { ...changed, ...date } };
    const { InfoModalComponent: component } = await import('./info.modal');
    await this.modals.present({ component, componentProps });
    this.reload();
    return true;
  }

  private async carryOut(key: BreBKey, send: KeyChange['send']) {
    this.changing.set(key);
    try {
      const made =
        (await this.identity.verify()) &&
        (await this.changes.make(send, {
          where: 'KeyChanges.make',
          advice: 'Revisa tus llaves antes de intentarlo de nuevo.',
          refused: (failure) => this.alerts.fromError(failure),
          // It may have been made all the same: what was there before must not stay.
          look: () => void this.queries.resetQueries({ queryKey }),
        }));
      if (!made) this.reload();
      return made;
    } finally {
      this.changing.set(undefined);
    }
  }

  /** What is there stays when the new list does not come. */
  private reload = () => void this.queries.invalidateQueries({ queryKey });
}
