import { computed, inject, Injectable, type Signal } from '@angular/core';
import { type Action, ReducerManager, Store } from '@ngrx/store';
import { registerReducer, type RegisterState } from './register.state';

/**
 * The data of a registration, in the application's store from the first page that needs it:
 * `register.dispatch(setPin({ pin }))`, `register.select(selectFullName)()`
 */
@Injectable({ providedIn: 'root' })
export class RegisterStore {
  private readonly store = inject<Store<{ registerUser: RegisterState }>>(Store);
  private readonly state = this.store.selectSignal(({ registerUser }) => registerUser);

  constructor() {
    inject(ReducerManager).addReducer('registerUser', registerReducer);
  }

  dispatch = (action: Action): void => this.store.dispatch(action);

  select = <Value>(selector: (state: RegisterState) => Value): Signal<Value> =>
    computed(() => selector(this.state()));
}
