import { computed, Injectable } from '@angular/core';
import { sessionSignal } from '@core/session/session-signal';
import type { Holder } from './holder';

export interface Recipient extends Holder {
  /** What the scheme calls the key. */
  handle: string;
  /** The key as the customer typed it. */
  alias: string;
}

interface BreBTransferState {
  /** Whole pesos. */
  amount: number;
  key: Recipient;
}

const begin = (): BreBTransferState => ({
  amount: 0,
  key: { handle: '', alias: '', name: '', type: 'PERSON' },
});

/** The transfer that is being made. */
@Injectable({ providedIn: 'root' })
export class BreBTransferStore {
  private readonly state = sessionSignal(begin);

  readonly amount = computed(() => this.state().amount);
  readonly key = computed(() => this.state().key);

  setAmount = (amount: number) => this.state.update((state) => ({ ...state, amount }));
  setKeyData = (key: Recipient) => this.state.update((state) => ({ ...state, key }));
  reset = () => this.state.set(begin());
}
