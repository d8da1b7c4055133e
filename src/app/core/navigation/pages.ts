import { inject, Injectable, type Signal, signal } from '@angular/core';
import { Router, type Routes } from '@angular/router';

/** What the route tables know: a menu shows only entries that lead somewhere. */
@Injectable({ providedIn: 'root' })
export class Pages {
  private readonly router = inject(Router);

  /** Whether a page exists; false until that is known. */
  has(page: string): Signal<boolean> {
    const exists = signal(false);
    void hasPage(this.router.config, page).then((found) => exists.set(found));
    return exists.asReadonly();
  }

  /** The entries whose `page` exists, written without a slash in front; one without a page always does. */
  async existing<Entry extends { page?: string }>(entries: readonly Entry[]): Promise<Entry[]> {
    const found = await Promise.all(
      entries.map(({ page }) => page === undefined || hasPage(this.router.config, page)),
    );
    return entries.filter((_, index) => found[index]);
  }
}

/** The tables of other areas are loaded on the way, their pages are not. */
async function hasPage(routes: Routes, address: string): Promise<boolean> {
  for (const { path = '', redirectTo, children, loadChildren } of routes) {
    if (path === '**' || redirectTo !== undefined || !`${address}/`.startsWith(path && `${path}/`)) continue;
    const rest = path ? address.slice(path.length + 1) : address;
    const below = children ?? ((await loadChildren?.()) as Routes | undefined);
    if (below ? await hasPage(below, rest) : !rest) return true;
  }
  return false;
}
