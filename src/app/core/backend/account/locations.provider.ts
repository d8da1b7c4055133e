import { inject, Injectable } from '@angular/core';
import { ApiProvider } from '../client/api.provider';
import { asList, unlessRefused } from '../client/readers';

/** Goes back to the backend as it came: "05" is not 5. */
export type PlaceId = number | string;

export interface Place {
  id: PlaceId;
  name: string;
}

const STATES = 'signup/locations/states';

/** Departments and their cities, each list asked for once. */
@Injectable({ providedIn: 'root' })
export class LocationsProvider {
  private readonly api = inject(ApiProvider);
  private readonly lists = new Map<string | number, Place[]>();

  getStates = () => this.load('_list', STATES);
  getCity = (state: PlaceId) => this.load(state, `${STATES}/${state}/cities`);
  /** The cities of several departments, the last one first. */
  getAll = (states: Place[]) => Promise.all([...states].reverse().map(({ id }) => this.getCity(id)));
  setData = (key: string | number, list: Place[]) => void this.lists.set(key, list);

  private async load(key: string | number, path: string): Promise<Place[]> {
    const known = this.lists.get(key);
    if (known?.length) return known;
    const list = asList<Place>(unlessRefused(await this.api.ask(path)));
    this.setData(key, list);
    return list;
  }
}
