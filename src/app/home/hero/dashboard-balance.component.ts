import { NgTemplateOutlet } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { AlertModalController } from '@core/device/alert-modal.controller';
import { FacadeDevice } from '@core/device/facade-device';
import { AccountQueries } from '@core/query/account.queries';
import { injectQuery } from '@core/query/query';
import eye from '@phosphor-icons/core/regular/eye.svg' with { loader: 'text' };
import eyeSlash from '@phosphor-icons/core/regular/eye-slash.svg' with { loader: 'text' };
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';

/** What the customer can spend, and behind the eye all that they own. No figure is shown before it is known. */
@Component({
  selector: 'app-dashboard-balance',
  imports: [IconComponent, MoneyComponent, NgTemplateOutlet],
  templateUrl: './dashboard-balance.component.html',
  host: {
    class: 'card flex flex-wrap gap-y-3 overflow-hidden py-4 text-ink shadow-raised',
    role: 'group',
    'aria-label': 'Saldos',
  },
})
export class DashboardBalanceComponent {
  private readonly alerts = inject(AlertModalController);
  private readonly device = inject(FacadeDevice);
  private readonly queries = inject(AccountQueries);

  protected readonly available = injectQuery(this.queries.userAvailableBalance);
  protected readonly total = injectQuery(this.queries.userTotalBalance);
  protected readonly showBalance = signal(false);
  protected readonly icons = { eye, eyeSlash, question };

  toggleBalance = (): void => this.showBalance.update((isShown) => !isShown);

  showAvailableBalanceAlert = (): Promise<void> =>
    this.explain(
      'Select_Question_Available_Balance',
      '¿QUÉ ES EL SALDO DISPONIBLE?',
      'Es el dinero que tienes por fuera de tus cofres y disponible para realizar envíos y pagos a cualquier usuario Tavlo en cualquier comercio aliado a Tavlo.',
    );

  showTotalBalanceAlert = (): Promise<void> =>
    this.explain(
      'Select_Question_Total_Balance',
      '¿QUÉ ES EL SALDO TOTAL?',
      'Es el dinero total que tienes ahorrado en Tavlo, sumando tanto lo que hay en tus cofres como tu saldo disponible.',
    );

  private async explain(event: string, title: string, message: string): Promise<void> {
    void this.device.analytics.logEvent(event);
    await this.alerts.open({ title, message, actions: 'Entendido' });
  }
}
