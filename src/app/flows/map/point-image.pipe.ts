import { Pipe, type PipeTransform } from '@angular/core';
import type { PointType } from '@core/backend/money/map.types';

/** The icon of each type, in the style of the map and among the application's pictures. */
export const PointImageName: Record<PointType, string> = {
  1: 'QUIB',
  2: 'CORRESPONSAL_QUIB',
  3: 'COMERCIO_ALIADO',
  4: 'ALIADO_PERSONA_NATURAL',
  5: 'QUIB_VISA',
};

export const imageFile = (name: string): string => `assets/images/mapa/${name}.svg`;

@Pipe({ name: 'pointImage' })
export class PointImagePipe implements PipeTransform {
  transform = (type: PointType): string => imageFile(PointImageName[type]);
}
