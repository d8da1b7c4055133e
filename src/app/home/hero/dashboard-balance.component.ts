import { NgTemplateOutlet } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { BALANCES } from '@core/messages/alerts/shared-alerts';
import { AccountQueries } from '@core/query/account.queries';
import { injectQuery } from '@core/query/query';
import eyeSlash from '@phosphor-icons/core/regular/eye-slash.svg' with { loader: 'text' };
import eye from '@phosphor-icons/core/regular/eye.svg' with { loader: 'text' };
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';

/** What the customer can spend, and behind the eye all that they own. No figure is shown before it is known. */
@Component({
  selector: 'app-dashboard-balance',
  imports: [IconComponent, MoneyComponent, NgTemplateOutlet],
  templateUrl: './dashboard-balance.component.html',
  host: {
    class: 'card halves py-4 text-ink shadow-raised',
    role: 'group',
    'aria-label': 'Saldos',
  },
})
export class DashboardBalanceComponent {
  private readonly alerts = inject(AlertModalController);
  private readonly analytics = inject(AnalyticsProvider);
  private readonly queries = inject(AccountQueries);

  protected readonly available = injectQuery(this.queries.userAvailableBalance);
  protected readonly total = injectQuery(this.queries.userTotalBalance);
  protected readonly showBalance = signal(false);
  protected readonly icons = { eye, eyeSlash, question };

  toggleBalance = (): void => this.showBalance.update((isShown) => !isShown);

  showAvailableBalanceAlert = (): Promise<void> =>
    this.explain('Select_Question_Available_Balance', 'informacion-saldo-disponible');

  showTotalBalanceAlert = (): Promise<void> =>
    this.explain('Select_Question_Total_Balance', 'informacion-saldo-total');

  private async explain(event: string, words: keyof typeof BALANCES): Promise<void> {
    void this.analytics.logEvent(event);
    const { header: title = '', message = '' } = BALANCES[words];
    await this.alerts.open({ title, message, actions: 'Entendido' });
  }
}
