import { Pipe, type PipeTransform } from '@angular/core';
import { groupDigits } from '@core/format/digits';
import { localPhone } from '@core/format/phone';

/** Card and phone numbers in groups: `{{ phone | tarjeta: 3 : 2 : true }}` */
@Pipe({ name: 'tarjeta' })
export class TarjetaPipe implements PipeTransform {
  transform = (
    value: string | null | undefined,
    size?: number,
    groups?: number,
    stripPrefix = false,
    separator?: string,
  ): string => groupDigits(stripPrefix ? localPhone(value ?? '') : (value ?? ''), size, groups, separator);
}
