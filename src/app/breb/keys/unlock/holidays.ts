import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { asList } from '@core/backend/client/readers';
import { formatDate } from '@core/format/dates';
import { QUERY_CLIENT } from '@core/query/query';
import { environment } from '@environment';
import { firstValueFrom } from 'rxjs';
import { BreBQueryKeys } from '../../backend/bre-b.queries';

/** The public holidays of Colombia, which a service outside the backend knows. */
@Injectable({ providedIn: 'root' })
export class Holidays {
  private readonly http = inject(HttpClient);
  private readonly queries = inject(QUERY_CLIENT);

  /**
   * Since a date, as "2026-01-12"; those of a year that did not come are missing. Whoever counts business days
   * from an earlier date than last year's has counted enough without them.
   */
  async since(date: string): Promise<string[]> {
    const [first, current] = [date, Date.now()].map((day) => Number(formatDate(day, 'YYYY')));
    const years = first < current ? [current - 1, current] : [current];
    return (await Promise.all(years.map((year) => this.ofYear(year).catch(() => [])))).flat();
  }

  /** Only an answer is kept. */
  private ofYear = (year: number): Promise<string[]> =>
    this.queries.fetchQuery({
      queryKey: [BreBQueryKeys.holidays, year],
      queryFn: async () => {
        const address = `${environment.holidays}api/v3/PublicHolidays/${year}/CO`;
        const days = await firstValueFrom(this.http.get(address));
        return asList<{ date: string }>(days).map((day) => day.date);
      },
      staleTime: Infinity,
    });
}
