import { Component, inject } from '@angular/core';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { Moves } from '@core/navigation/moves';
import { QUIB } from '@core/navigation/pages/savings';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery } from '@core/query/query';
import trendDown from '@phosphor-icons/core/bold/trend-down-bold.svg' with { loader: 'text' };
import trendUp from '@phosphor-icons/core/bold/trend-up-bold.svg' with { loader: 'text' };
import { CircleProgressBarComponent } from '@ui/circle-progress-bar/circle-progress-bar.component';
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { QuibImageComponent } from '@ui/quib-image/quib-image.component';
import { DashboardBalanceComponent } from './dashboard-balance.component';

/** The top of the home: the mission, the piggy, this month's saving, and the balances. */
@Component({
  selector: 'app-dashboard-hero',
  imports: [
    CircleProgressBarComponent,
    DashboardBalanceComponent,
    IconComponent,
    MoneyComponent,
    QuibImageComponent,
  ],
  templateUrl: './dashboard-hero.component.html',
  host: { class: 'flex flex-col justify-end' },
})
export class DashboardHeroComponent {
  private readonly analytics = inject(AnalyticsProvider);
  private readonly moves = inject(Moves);
  private readonly queries = inject(HomeQueries);

  protected readonly mission = injectQuery(this.queries.missions);
  protected readonly monthlySaving = injectQuery(this.queries.monthlySaving);

  protected readonly icons = { trendDown, trendUp };
  protected readonly Math = Math;

  async goToMarrano(): Promise<void> {
    void this.analytics.logEvent('Select_My_Quib');
    await this.moves.toRoot(QUIB);
  }
}
