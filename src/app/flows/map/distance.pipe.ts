import { Pipe, type PipeTransform } from '@angular/core';
import { numero } from '@core/format/money';

/** Metres: "850 m", "1,23 Km" */
@Pipe({ name: 'distance' })
export class DistancePipe implements PipeTransform {
  transform(metres: number): string {
    const [distance, unit] = metres > 1000 ? [metres / 1000, 'Km'] : [metres, 'm'];
    return `${numero(distance, { maximumFractionDigits: 2 })} ${unit}`;
  }
}
