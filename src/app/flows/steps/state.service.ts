import { Injectable } from '@angular/core';
import type { CorrespondentRecord } from '@core/backend/money/correspondents.provider';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { sessionSignal } from '@core/session/session-signal';
import { BehaviorSubject } from 'rxjs';

/** What one screen has decided. */
interface StepRecord {
  correspondent?: CorrespondentRecord;
  pocket?: PocketBalance;
}

/** What the screens of a flow have decided so far, one record for each; whoever begins or leaves a flow empties it. */
@Injectable({ providedIn: 'root' })
export class StateService {
  private readonly list = sessionSignal(() => new BehaviorSubject<StepRecord[]>([]));

  getObservable = () => this.list().asObservable();
  getDat = () => this.list().value;
  setData = (record: StepRecord): void => this.change((list) => list.push(record));
  /** From `index` to the end. */
  delectData = (index = 0): void => this.change((list) => list.splice(index));

  private change(edit: (list: StepRecord[]) => unknown): void {
    edit(this.getDat());
    this.list().next(this.getDat());
  }
}
