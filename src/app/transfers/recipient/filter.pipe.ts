import { Pipe, type PipeTransform } from '@angular/core';
import { matches } from '@core/format/matches';

const { compare } = new Intl.Collator('es-CO');

/** The records of which any field holds the text, in the order of one field. */
@Pipe({ name: 'filter' })
export class FilterPipe implements PipeTransform {
  transform<Row extends object>(rows: Row[], text: string, sortField = 'displayName' as keyof Row): Row[] {
    return rows
      .filter((row) => matches(row, text))
      .sort((one, other) => compare(String(one[sortField] ?? ''), String(other[sortField] ?? '')));
  }
}
