import { Component, computed, inject, input, signal } from '@angular/core';
import { email, form, FormField, maxLength, minLength, required } from '@angular/forms/signals';
import { FacadeApi } from '@core/backend/facade-api';
import { Moves } from '@core/navigation/moves';
import { json } from '@core/navigation/page-params';
import { Loaded } from '@core/query/loaded';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { OnlyNumbersLettersDirective } from '@ui/code-input/only-numbers-letters.directive';
import { TavloInputComponent } from '@ui/input/input.component';
import { PlainTypingDirective } from '@ui/input/plain-typing.directive';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { TavloSelectComponent } from '@ui/select/select.component';
import { BankHeaderComponent } from '../bank-header.component';
import { type ReceivingPocket, TOP_UP_AMOUNT } from './pages';

const EMPTY = {
  bank_id: '',
  user_type: '',
  document_type: '',
  document_number: '',
  email: '',
  payment_description: '',
};

/** Who pays a top-up, and from which bank. */
@Component({
  selector: 'app-form-pse',
  imports: [
    BankHeaderComponent,
    ContentComponent,
    FooterComponent,
    FormField,
    OnlyNumbersLettersDirective,
    PlainTypingDirective,
    TavloInputComponent,
    TavloSelectComponent,
    WaitingComponent,
  ],
  templateUrl: './form-pse.page.html',
})
export class FormPsePage {
  private readonly gateway = inject(FacadeApi).paygatewayProvider;
  private readonly storage = inject(StorageProvider);
  protected readonly moves = inject(Moves);

  readonly pocket = input(undefined, { transform: json<ReceivingPocket> });

  protected readonly banks = new Loaded('FormPsePage.banks', () => this.gateway.getBankList());
  protected readonly options = computed(() =>
    (this.banks.value() ?? [])
      .map(({ code, name }) => ({ value: String(code), title: name }))
      .sort((one, other) => (one.title < other.title ? -1 : 1)),
  );
  protected readonly users = [
    { value: '0', title: 'Natural' },
    { value: '1', title: 'Jurídico' },
  ];
  protected readonly documents = [
    { value: 'CC', title: 'CC - Cédula de ciudananía' },
    { value: 'CE', title: 'CE - Cédula extranjera' },
    { value: 'TI', title: 'TI - Tarjeta de identidad' },
    { value: 'NIT', title: 'NIT - Número de identificación tributaria' },
  ];

  private readonly payer = signal(EMPTY);
  protected readonly form = form(this.payer, (path) => {
    for (const name of Object.keys(EMPTY) as (keyof typeof EMPTY)[]) required(path[name]);
    minLength(path.document_number, 5);
    maxLength(path.document_number, 10);
    email(path.email);
    maxLength(path.email, 40);
    maxLength(path.payment_description, 40);
  });

  constructor() {
    void this.banks.load();
  }

  protected async next(): Promise<void> {
    await this.moves.handOn(TOP_UP_AMOUNT, {
      data: { pocket: this.pocket() },
      ...this.payer(),
      phone_number: await this.storage.get(StorageKeys.Phone),
    });
  }
}
