import { Component, computed, inject, input, signal } from '@angular/core';
import { form, FormField, pattern, required } from '@angular/forms/signals';
import { FacadeApi } from '@core/backend/facade-api';
import { NO_SYMBOLS, plainName } from '@core/forms/plain-name';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag } from '@core/navigation/page-params';
import { type NEW_BANK_ACCOUNT, NEW_BANK_ACCOUNT_HOLDER } from '@core/navigation/pages/bank';
import { Loaded } from '@core/query/loaded';
import type { ViewWillEnter } from '@ionic/angular';
import { ChoiceCardsComponent } from '@ui/choice/choice-cards.component';
import { OnlyNumbersDirective } from '@ui/code-input/only-numbers.directive';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { TavloSelectComponent } from '@ui/select/select.component';
import { beginning } from './beginning';

const TYPES = [
  { value: 'ahorro', title: 'Cuenta de ahorros', id: 'ACHRegisterDivSavingsAccount' },
  { value: 'corriente', title: 'Cuenta corriente', id: 'ACHRegisterDivCurrentAccount' },
  { value: 'electronico', title: 'Depósito electrónico', id: 'ACHRegisterDivElectronicDeposit' },
] as const;

interface Entry {
  banco: number | '';
  tipo: (typeof TYPES)[number]['value'] | '';
  cuenta: string;
  nombre: string;
}

/** The first step of a registration: which account it is. */
@Component({
  selector: 'app-page-ach-inscribir-cuenta',
  imports: [
    ChoiceCardsComponent,
    ContentComponent,
    FooterComponent,
    FormField,
    OnlyNumbersDirective,
    TavloHeaderComponent,
    TavloInputComponent,
    TavloSelectComponent,
    WaitingComponent,
  ],
  templateUrl: './ach-inscribir-cuenta.page.html',
})
export class AchInscribirCuentaPage implements Takes<typeof NEW_BANK_ACCOUNT>, ViewWillEnter {
  private readonly parameters = inject(FacadeApi).parametersProvider;
  private readonly moves = inject(Moves);

  readonly backToList = input(false, { transform: flag });

  /** Who comes back finds what they have typed, whatever the connection says. */
  protected readonly banks = new Loaded(
    'AchInscribirCuentaPage.banks',
    () => this.parameters.getListBanks(),
    { isLasting: true },
  );
  protected readonly options = computed(() =>
    (this.banks.value() ?? []).map(({ bank_id, bank_name }) => ({ value: bank_id, title: bank_name })),
  );
  protected readonly types = [...TYPES];
  protected readonly noSymbols = NO_SYMBOLS;

  private readonly entry = signal<Entry>({ banco: '', tipo: '', cuenta: '', nombre: '' });
  protected readonly form = form(this.entry, (path) => {
    required(path.banco);
    required(path.tipo);
    required(path.cuenta);
    pattern(path.cuenta, /^(?!0+$)\d{1,17}$/);
    plainName(path.nombre, 30);
  });

  ionViewWillEnter(): void {
    void this.banks.load();
  }

  protected leave = () => this.moves.returnTo(beginning(this.backToList()));

  protected next(): void {
    const { banco, tipo, cuenta, nombre } = this.entry();
    const is = (type: string) => type === tipo;
    void this.moves.handOn(NEW_BANK_ACCOUNT_HOLDER, {
      banco: Number(banco),
      checkboxGroup: { ahorro: is('ahorro'), corriente: is('corriente'), electronico: is('electronico') },
      cuenta,
      nombre,
    });
  }
}
