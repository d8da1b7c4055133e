import { Injectable } from '@angular/core';
import { Geolocation } from '../native/geolocation';

export interface Position {
  latitude: number;
  longitude: number;
}

@Injectable({ providedIn: 'root' })
export class GeolocationProvider {
  async getCurrentPosition(): Promise<Position> {
    try {
      const { latitude, longitude } = (await Geolocation.getCurrentPosition()).coords;
      return { latitude, longitude };
    } catch {
      throw new Error('can not get the current location');
    }
  }
}
