import { Pipe, type PipeTransform } from '@angular/core';

/** "Volver a intentar" becomes "VolverAIntentar", the tail of an element id. */
@Pipe({ name: 'formatId' })
export class FormatIdPipe implements PipeTransform {
  transform = (text: string): string =>
    text.replace(/\w\S*/g, (word) => word[0].toUpperCase() + word.slice(1).toLowerCase()).replaceAll(' ', '');
}
