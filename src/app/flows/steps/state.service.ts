import { Injectable } from '@angular/core';
import { sessionSignal } from '@core/session/session-signal';
import { BehaviorSubject } from 'rxjs';

/** What the screens of a flow have decided so far, one record for each; whoever begins or leaves a flow empties it. */
@Injectable({ providedIn: 'root' })
export class StateService {
  private readonly list = sessionSignal(() => new BehaviorSubject<unknown[]>([]));

  getObservable = () => this.list().asObservable();
  getDat = () => this.list().value;
  setData = (record: unknown): void => this.change((list) => list.push(record));
  /** From `index` to the end. */
  delectData = (index = 0): void => this.change((list) => list.splice(index));

  private change(edit: (list: unknown[]) => unknown): void {
    edit(this.getDat());
    this.list().next(this.getDat());
  }
}
