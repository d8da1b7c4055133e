import { Injectable } from '@angular/core';
import { Geolocation } from '../native/geolocation';
import { within } from '../time/within';

export interface Position {
  latitude: number;
  longitude: number;
}

/** The middle of Bogotá. */
export const DEFAULT_POSITION: Position = { latitude: 4.662, longitude: -74.102 };

/** Milliseconds that whoever can do without the position waits for it. */
const PATIENCE = 3000;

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

  /** For what shows places nearby also to who does not tell, or not soon, where they are. It asks nobody: a map does. */
  getPositionOrDefault = (): Promise<Position> =>
    within(
      PATIENCE,
      this.getIfAllowed().catch(() => DEFAULT_POSITION),
      DEFAULT_POSITION,
    );

  private async getIfAllowed(): Promise<Position> {
    const { coarseLocation } = await Geolocation.checkPermissions();
    return coarseLocation === 'granted' ? this.getCurrentPosition() : DEFAULT_POSITION;
  }
}
