import { Component, input } from '@angular/core';
import type { ActivityItem } from '@core/backend/savings/pocket.types';
import { formatDate, monthOf } from '@core/format/dates';
import type { GrowingList } from '@core/query/paged-list';
import { environment } from '@environment';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { MoneyComponent } from '@ui/money/money.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { ACTIVITY_PICTURES, wayOf } from './activity-types';

/** Money that changed its place within the account, month by month. */
@Component({
  selector: 'app-historial-lista-actividad',
  imports: [EmptyStateComponent, LongListComponent, MoneyComponent, RowDirective],
  template: `
    @if (data().items()?.length === 0) {
      <app-empty-state
        picture="assets/images/historial/cofre-cerrado.png"
        heading="Aún no hay actividad"
        text="Aquí verás el dinero que mueves entre tu saldo disponible, tus cofres, comunidades y metas."
      />
    } @else {
      <app-long-list class="gap-3">
        <article *row="let item of data(); heading: month" class="card p-4">
          <div class="flex items-center gap-3.5">
            @if (pictures[item.type_query]; as picture) {
              <span class="plate"><img class="size-7" [src]="picture.src" [alt]="picture.alt" /></span>
            }
            <div class="flex min-w-0 flex-1 flex-wrap items-baseline justify-between gap-x-3">
              <b class="text-label">{{ item.type_activite }}</b>
              <b class="text-label font-bold" [appMoney]="item.value" [brief]="true"></b>
              <time class="w-full text-caption text-ink-faint">{{ day(item) }}</time>
            </div>
          </div>
          @if (way(item); as way) {
            <p
              class="mt-3 grid grid-cols-[1fr_auto_1fr] items-center gap-3 border-t border-line pt-3 text-caption text-ink-soft"
            >
              <span>{{ way.from }}</span>
              <img class="size-5" [src]="way.arrow.src" [alt]="way.arrow.alt" />
              <span class="text-end">{{ way.to }}</span>
            </p>
          }
        </article>
      </app-long-list>
    }
  `,
})
export class HistorialListaActividadComponent {
  readonly data = input.required<GrowingList<ActivityItem>>();

  protected readonly pictures = ACTIVITY_PICTURES;
  protected readonly way = wayOf;
  protected month = ({ date_transation }: ActivityItem) => monthOf(date_transation);
  protected day = ({ date_transation }: ActivityItem) => formatDate(date_transation, environment.date.record);
}
