import { Injectable } from '@angular/core';
import { BehaviorSubject } from 'rxjs';

/** What the screens of a flow have decided so far, one record for each; whoever begins or leaves a flow empties it. */
@Injectable({ providedIn: 'root' })
export class StateService {
  private readonly list = new BehaviorSubject<unknown[]>([]);

  getObservable = () => this.list.asObservable();
  getDat = () => this.list.value;
  setData = (record: unknown): void => this.change(() => this.list.value.push(record));
  /** From `index` to the end. */
  delectData = (index = 0): void => this.change(() => this.list.value.splice(index));

  private change(edit: () => unknown): void {
    edit();
    this.list.next(this.list.value);
  }
}
