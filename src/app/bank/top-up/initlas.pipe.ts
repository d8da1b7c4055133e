import { Pipe, type PipeTransform } from '@angular/core';

/** "Librería del Parque" gives "LD", for a circle in place of a picture. */
@Pipe({ name: 'initlas' })
export class InitlasPipe implements PipeTransform {
  transform = (name?: string | null): string => this.getInititlas(name);

  getInititlas(name?: string | null): string {
    const words = (name ?? '').split(/\s+/).filter(Boolean);
    return words
      .slice(0, 2)
      .map(([letter]) => letter.toUpperCase())
      .join('');
  }
}
