import { Pipe, type PipeTransform } from '@angular/core';
import { fillPlaceholders } from '@core/format/markup';
import { numero } from '@core/format/money';
import { environment } from '@environment';

/** Fills the placeholders of a text: `{{ 'Hola %name%' | translate: { name } }}` */
@Pipe({ name: 'translate' })
export class TranslatePipe implements PipeTransform {
  transform = (
    text = '',
    parameters: Record<string, unknown> = {},
    options: Intl.NumberFormatOptions = environment.number,
    locale = 'es-CO',
  ): string => fillPlaceholders(text, parameters, String, (value) => numero(value, options, false, locale));
}
