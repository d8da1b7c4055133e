import { Pipe, type PipeTransform } from '@angular/core';

const matches = (value: unknown, text: string): boolean =>
  value !== null && typeof value === 'object'
    ? Object.values(value).some((inner) => matches(inner, text))
    : value !== undefined && value !== null && String(value).toLowerCase().includes(text);

/** The records of which any field holds the text, in the order of one field. */
@Pipe({ name: 'filter' })
export class FilterPipe implements PipeTransform {
  transform<Row extends object>(rows: Row[], text: string, sortField = 'displayName' as keyof Row): Row[] {
    return rows
      .filter((row) => matches(row, text.toLowerCase()))
      .sort((one, other) =>
        String(one[sortField] ?? '').localeCompare(String(other[sortField] ?? ''), 'es-CO'),
      );
  }
}
