import { Pipe, type PipeTransform } from '@angular/core';
import { thousandsPoints } from '@core/format/money';

/** Thousands with their points, without "$". */
@Pipe({ name: 'separadorPipe' })
export class SeparadorPipe implements PipeTransform {
  transform = thousandsPoints;
}
