import { Pipe, type PipeTransform } from '@angular/core';

/** A number kept between two bounds, those of a percentage unless given. */
@Pipe({ name: 'limit' })
export class LimitPipe implements PipeTransform {
  transform = (value: number, max = 100, min = 0): number => Math.max(min, Math.min(max, value));
}
