import { Pipe, type PipeTransform } from '@angular/core';

export const joined = (parts: (string | null | undefined)[], separator = ' - '): string =>
  parts.filter(Boolean).join(separator);

/** "Vivienda - Arriendo"; what is missing leaves no separator behind: `[goal.category_name, goal.subcategory] | joined` */
@Pipe({ name: 'joined' })
export class JoinedPipe implements PipeTransform {
  transform = joined;
}
