import { inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router } from '@angular/router';
import { filter, map, pairwise } from 'rxjs';

/** The addresses of the last two pages; both are empty until it has seen two arrive. */
@Injectable({ providedIn: 'root' })
export class PreviousRouteService {
  private readonly last = toSignal(
    inject(Router).events.pipe(
      filter((event) => event instanceof NavigationEnd),
      map(({ urlAfterRedirects }) => urlAfterRedirects),
      pairwise(),
    ),
    { initialValue: ['', ''] },
  );

  getPreviousUrl = (): string => this.last()[0];
  getCurrentUrl = (): string => this.last()[1];
}
