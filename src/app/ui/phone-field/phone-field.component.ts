import { Component, computed, effect, inject, input, model, signal } from '@angular/core';
import type { CountryRecord } from '@core/backend/sign-up/sign-up.types';
import { localNumber } from '@core/format/typed-phone';
import { injectQuery } from '@core/query/query';
import { SignupQueries } from '@core/query/signup.queries';
import { TavloInputComponent } from '../input/input.component';
import { UnderKeyboardDirective } from '../page/under-keyboard.directive';
import { PhoneNumberInputDirective } from '../phone-input/phone-number-input.directive';
import { TavloSelectComponent } from '../select/select.component';

/** A number that its country knows. */
export interface PhoneEntry {
  country: CountryRecord;
  /** "300 1234567" */
  phone: string;
  /** As the backend knows it: "573001234567". */
  fullPhone: string;
  /** With the zero in front, if one was typed: so earlier registrations were stored. */
  typedPhone: string;
}

const COLOMBIA = '45';

/**
 * Country and mobile number:
 * `<app-phone-field #phone countryId="…" phoneId="…" /> <button [disabled]="!phone.entry()" …>`
 */
@Component({
  selector: 'app-phone-field',
  imports: [PhoneNumberInputDirective, TavloInputComponent, TavloSelectComponent],
  host: { class: 'flex flex-wrap items-end gap-x-4' },
  template: `
    <tavlo-select
      class="w-16 flex-none"
      label="País"
      displayType="image"
      [id]="countryId()"
      [withSearch]="true"
      [options]="options()"
      [(value)]="countryCode"
      (openSelect)="page?.makeRoom()"
      (tavloBlur)="coverAgain()"
    />
    <tavlo-input
      class="min-w-0 flex-1"
      label="Número de celular"
      inputmode="tel"
      [id]="phoneId()"
      [prefix]="'+' + (country()?.idd_root ?? '')"
      [phoneNumberInput]="country()?.code"
      [(value)]="phone"
    />
    @if (!country() && (isMissing() || countries().errorUpdateCount)) {
      <p class="mt-3 basis-full text-note text-danger" role="alert">
        No pudimos cargar los países. Revisa tu conexión a internet.
      </p>
    }
  `,
})
export class PhoneFieldComponent {
  /** The list of countries is searched with the keyboard. */
  protected readonly page = inject(UnderKeyboardDirective, { optional: true });
  protected readonly countries = injectQuery(inject(SignupQueries).countries);

  readonly countryId = input.required<string>();
  readonly phoneId = input.required<string>();
  /** The `list_id` of the chosen country. */
  readonly countryCode = model<string>(COLOMBIA);

  readonly phone = signal('');

  /** An empty list is of no more use than none. */
  protected readonly isMissing = computed(
    () => this.countries().isError || this.countries().data?.length === 0,
  );
  readonly country = computed(() =>
    this.countries().data?.find(({ list_id }) => list_id === this.countryCode()),
  );
  protected readonly options = computed(() =>
    (this.countries().data ?? []).map(({ list_id, description, flag, idd_root }) => ({
      value: list_id,
      title: description,
      image: flag,
      helper: `(+${idd_root})`,
    })),
  );

  /** Absent until the number is one of the chosen country. */
  readonly entry = computed<PhoneEntry | undefined>(() => {
    const country = this.country();
    const phone = country && localNumber(country.code, this.phone());
    if (!phone) return undefined;
    const full = (text: string) => country.idd_root + text.replace(/\D/g, '');
    return { country, phone, fullPhone: full(phone), typedPhone: full(this.phone()) };
  });

  constructor() {
    // Nobody can go on without the list: it is asked for until it comes.
    effect((onCleanup) => {
      if (this.countries().isFetching || !this.isMissing()) return;
      const again = setTimeout(() => void this.countries().refetch(), 3000);
      onCleanup(() => clearTimeout(again));
    });
  }

  /** Once the list is gone. */
  protected coverAgain = () => setTimeout(() => this.page?.cover(), 500);
}
