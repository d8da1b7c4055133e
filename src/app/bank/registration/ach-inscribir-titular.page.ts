import { Component, computed, inject, input, signal } from '@angular/core';
import { form, FormField, hidden, pattern, required } from '@angular/forms/signals';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import { NO_SYMBOLS, plainName } from '@core/forms/plain-name';
import { Moves } from '@core/navigation/moves';
import { flag } from '@core/navigation/page-params';
import { NEW_BANK_ACCOUNT_CODE } from '@core/navigation/pages/bank';
import { Loaded } from '@core/query/loaded';
import type { ViewWillEnter } from '@ionic/angular';
import { OnlyNumbersDirective } from '@ui/code-input/only-numbers.directive';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { TavloSelectComponent } from '@ui/select/select.component';
import { beginning } from './beginning';

/** Companies and the like: their documents go with one name. */
const WITHOUT_LAST_NAMES = [8, 12];

/** The second step of a registration: whose account it is. What the first one collected travels on. */
@Component({
  selector: 'app-ach-inscribir-titular',
  imports: [
    ContentComponent,
    FooterComponent,
    FormField,
    OnlyNumbersDirective,
    TavloHeaderComponent,
    TavloInputComponent,
    TavloSelectComponent,
    WaitingComponent,
  ],
  templateUrl: './ach-inscribir-titular.page.html',
})
export class AchInscribirTitularPage implements ViewWillEnter {
  private readonly ach = inject(FacadeApi).achProvider;
  private readonly moves = inject(Moves);

  readonly backToList = input(false, { transform: flag });

  /** What this step and the first have collected outlives a lost connection. */
  protected readonly documents = new Loaded(
    'AchInscribirTitularPage.documents',
    () => stayWhenLost(() => this.ach.getDocumentTypes()),
    { isLasting: true },
  );
  protected readonly options = computed(() =>
    (this.documents.value() ?? []).map(({ id, notation, description }) => ({
      value: id,
      title: `${notation} - ${description}.`,
    })),
  );
  protected readonly noSymbols = NO_SYMBOLS;

  private readonly entry = signal({
    tipo_documento: '' as number | '',
    numero_documento: '',
    nombres: '',
    apellidos: '',
  });
  protected readonly hasLastNames = computed(
    () => !WITHOUT_LAST_NAMES.includes(Number(this.entry().tipo_documento)),
  );
  protected readonly form = form(this.entry, (path) => {
    required(path.tipo_documento);
    required(path.numero_documento);
    pattern(path.numero_documento, /^(?!0+$)\d{6,15}$/);
    plainName(path.nombres, 100);
    hidden(path.apellidos, () => !this.hasLastNames());
    plainName(path.apellidos, 100);
  });
  protected readonly wrongNumber = computed(() =>
    /^0*$/.test(this.entry().numero_documento)
      ? 'Número de documento inválido'
      : 'Solo se permiten números y una longitud mínima de 6 dígitos.',
  );

  ionViewWillEnter(): void {
    void this.documents.load();
  }

  protected leave = () => this.moves.returnTo(beginning(this.backToList()));

  /** Last names of a person do not come back after a company. */
  protected chosen(): void {
    if (!this.hasLastNames()) this.entry.update((entry) => ({ ...entry, apellidos: '' }));
  }

  protected next(): void {
    const { tipo_documento, numero_documento, nombres, apellidos } = this.entry();
    void this.moves.handOn(NEW_BANK_ACCOUNT_CODE, {
      tipo_documento: Number(tipo_documento),
      numero_documento,
      nombres,
      ...(this.hasLastNames() && { apellidos }),
    });
  }
}
