import { Component, inject, input, type OnInit, signal } from '@angular/core';
import { type FieldTree, FormField } from '@angular/forms/signals';
import type { Place, PlaceId } from '@core/backend/account/locations.provider';
import { SessionEnded } from '@core/backend/client/failure';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertService } from '@core/messages/alert.service';
import { LoadingProvider } from '@core/overlays/loading.provider';
import type { SelectOption } from '../select/select-option';
import { TavloSelectComponent } from '../select/select.component';

type PlaceField = FieldTree<PlaceId>;

const asOptions = (places: Place[]): SelectOption<PlaceId>[] =>
  places.map(({ id, name }) => ({ value: id, title: name }));

/** Department and city, which always belong together: `<app-place-fields [departament]="form.departament" [city]="form.city" />` */
@Component({
  selector: 'app-place-fields',
  imports: [FormField, TavloSelectComponent],
  template: `
    <tavlo-select
      placeholder="Departamento"
      [id]="idPrefix() + 'SlctState'"
      [label]="'Departamento' + mark()"
      [withSearch]="true"
      [options]="states()"
      [formField]="departament()"
      (tavloChange)="changeState($event)"
    />
    <tavlo-select
      class="mt-4"
      placeholder="Ciudad"
      [id]="idPrefix() + 'SlctCity'"
      [label]="'Ciudad' + mark()"
      [withSearch]="true"
      [options]="cities()"
      [formField]="city()"
      (tavloBlur)="departament()().markAsTouched()"
    />
    @if (hasFailed()) {
      <button type="button" class="-ml-3 btn btn-quiet" (click)="load()">Volver a cargar las listas</button>
    }
  `,
  host: { class: 'block' },
})
export class PlaceFieldsComponent implements OnInit {
  private readonly locations = inject(FacadeApi).locationsProvider;
  private readonly loading = inject(LoadingProvider);
  private readonly texts = inject(AlertService);

  readonly departament = input.required<PlaceField>();
  readonly city = input.required<PlaceField>();
  readonly idPrefix = input('');
  /** Stands behind the labels. */
  readonly mark = input('');

  protected readonly states = signal<SelectOption<PlaceId>[]>([]);
  protected readonly cities = signal<SelectOption<PlaceId>[]>([]);
  /** Or there was nothing in them to choose from. */
  protected readonly hasFailed = signal(false);
  private stateOfCities: PlaceId = '';

  ngOnInit(): void {
    void this.load();
  }

  protected async changeState(state: PlaceId): Promise<void> {
    if (state === this.stateOfCities) return;
    this.city()().value.set('');
    this.cities.set([]);
    this.stateOfCities = '';
    await this.load();
  }

  /** Whatever is still missing. */
  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    try {
      await this.loading.during(() => this.loadLists(this.departament()().value()));
      this.hasFailed.set(
        !this.states().length || (this.departament()().value() !== '' && !this.cities().length),
      );
    } catch (failure) {
      if (failure instanceof SessionEnded) return;
      this.hasFailed.set(true);
      await this.texts.show('error:fails');
    }
  }

  private async loadLists(state: PlaceId): Promise<void> {
    if (!this.states().length) this.states.set(asOptions(await this.locations.getStates()));
    if (state === '' || this.cities().length) return;
    // What was typed meanwhile stays, and the list can be loaded again.
    this.cities.set(asOptions(await stayWhenLost(() => this.locations.getCity(state))));
    this.stateOfCities = state;
  }
}
