import { inject, Injectable } from '@angular/core';
import { Router, type Routes } from '@angular/router';
import type { Page } from './page';

/** What the route tables know: a menu shows only entries that lead somewhere. */
@Injectable({ providedIn: 'root' })
export class Pages {
  private readonly router = inject(Router);
  /** Tables that arrive later, by the path below which they stand. */
  private readonly loaded = new Map<string, Routes>();

  /** Hands a table on, which is known before its first page stands. */
  learn(path: string, table: Routes): Routes {
    this.loaded.set(path, table);
    return table;
  }

  has = ({ address }: Page): boolean => this.find(this.router.config, address);

  /** The entries whose page exists; one without a page always does. */
  existing = <Entry extends { page?: Page }>(entries: readonly Entry[]): Entry[] =>
    entries.filter(({ page }) => !page || this.has(page));

  private find(routes: Routes, address: string): boolean {
    return routes.some(({ path = '', redirectTo, children, loadChildren }) => {
      if (path === '**' || redirectTo !== undefined || !`${address}/`.startsWith(path && `${path}/`))
        return false;
      const rest = path ? address.slice(path.length + 1) : address;
      const below = children ?? (loadChildren && this.loaded.get(path));
      return below ? this.find(below, rest) : !rest;
    });
  }
}
