import { Pipe, type PipeTransform } from '@angular/core';

/** Ascending by the number in a field: `questions() | order_by: 'question_order'` */
@Pipe({ name: 'order_by' })
export class OrderByPipe implements PipeTransform {
  transform = <Item>(list: readonly Item[], field: keyof Item): Item[] =>
    [...list].sort((one, other) => Number(one[field]) - Number(other[field]));
}
