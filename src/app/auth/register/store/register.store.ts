import {
  computed,
  createEnvironmentInjector,
  EnvironmentInjector,
  inject,
  Injectable,
  type Signal,
} from '@angular/core';
import { type Action, provideStore, Store } from '@ngrx/store';
import { registerReducer, type RegisterState } from './register.state';

/**
 * The data of a registration, in a store that is made for the first page that needs it:
 * `register.dispatch(setPin({ pin }))`, `register.select(selectFullName)()`
 */
@Injectable({ providedIn: 'root' })
export class RegisterStore {
  private readonly store = createEnvironmentInjector(
    [provideStore({ registerUser: registerReducer })],
    inject(EnvironmentInjector),
  ).get<Store<{ registerUser: RegisterState }>>(Store);
  private readonly state = this.store.selectSignal(({ registerUser }) => registerUser);

  dispatch = (action: Action): void => this.store.dispatch(action);

  select = <Value>(selector: (state: RegisterState) => Value): Signal<Value> =>
    computed(() => selector(this.state()));
}
