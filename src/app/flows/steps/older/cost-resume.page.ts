import { Component, computed, input, signal } from '@angular/core';
import type { Takes } from '@core/navigation/page';
import { json, num } from '@core/navigation/page-params';
import type { ViewWillEnter } from '@ionic/angular';
import { CostResumeModal } from '../costs/cost-resume.modal';
import type { COST_RESUME } from '../step-pages';

/** The costs as a page; they are asked for at each visit. */
@Component({
  selector: 'app-cost-resume',
  imports: [CostResumeModal],
  template: `
    @for (visit of visit(); track visit) {
      <app-cost-resume-modal
        class="contents"
        [pageTitle]="pageTitle()"
        [operationId]="operationId()"
        [operationName]="operationName()"
        [originName]="originName()"
        [vaultName]="vaultName()"
        [pocketId]="pocketId()"
        [amount]="amount()"
        [customProps]="customProps()"
      />
    }
  `,
})
export class CostResumePage implements Takes<typeof COST_RESUME>, ViewWillEnter {
  readonly opening = input(undefined, { transform: num });
  readonly pageTitle = input('');
  readonly operationId = input(0, { transform: (text?: string) => num(text) ?? 0 });
  readonly operationName = input('');
  readonly originName = input('');
  readonly vaultName = input<string>();
  readonly pocketId = input<string>();
  readonly amount = input(0, { transform: (text?: string) => num(text) ?? 0 });
  readonly customProps = input(undefined, { transform: json<Record<string, unknown>> });

  private readonly visits = signal(0);
  protected readonly visit = computed(() => (this.visits() ? [`${this.opening()} ${this.visits()}`] : []));

  ionViewWillEnter(): void {
    this.visits.update((visits) => visits + 1);
  }
}
