import { Component, computed, inject, input } from '@angular/core';
import type { GoalRecord, VaultRecord } from '@core/backend/savings/pocket.types';
import type { Takes } from '@core/navigation/page';
import { id, json } from '@core/navigation/page-params';
import type { GOAL_COSTS } from '@core/navigation/pages/savings';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NoteComponent } from '@ui/page/note.component';
import { PurchaseRoad } from '../../purchase/purchase-road';
import { GoalWays } from '../goal-ways';

/** What the customer and the partner pay of a product, before it is bought. */
@Component({
  selector: 'app-goal-costs',
  imports: [ContentComponent, FooterComponent, MoneyComponent, NoteComponent, TavloHeaderV2Component],
  template: `
    <tavlo-header-v2
      secondButtonType=""
      title="CONFIRMACIÓN"
      headerImage="assets/icon/dashboard/menu-bottom/comprar.svg"
      (back)="leave()"
    />
    <app-content>
      <h1 class="text-center text-h1 text-balance">RESUMEN DE META CON CO-AHORRO</h1>
      <app-note class="mt-4">
        Haz logrado lo que te propusiste y estas a punto de disfrutar una de tus metas con co-ahorro, recuerda
        que parte del monto lo pones tu, y la otra parte la pone
        {{ community()?.name_vault || 'tu comunidad' }}.
      </app-note>
      @if (goal()) {
        <dl class="mt-6 divide-y divide-line card px-5">
          <div class="flex items-center justify-between gap-4 py-4">
            <dt class="text-ink-soft">Dinero por parte tuya</dt>
            <dd class="text-label" [appMoney]="valueGoal()" [brief]="true"></dd>
          </div>
          <div class="flex items-center justify-between gap-4 py-4">
            <dt class="text-ink-soft">Dinero de coahorro</dt>
            <dd class="text-label" [appMoney]="valueCoahorro()" [brief]="true"></dd>
          </div>
        </dl>
      }
    </app-content>
    <app-footer>
      <button class="btn btn-main" [disabled]="!goal()" (click)="next()">CONTINUAR</button>
    </app-footer>
  `,
})
export class GoalCostPage implements Takes<typeof GOAL_COSTS> {
  private readonly purchase = inject(PurchaseRoad);
  private readonly ways = inject(GoalWays);

  readonly goal = input(undefined, { transform: json<GoalRecord> });
  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly id_address = input(undefined, { transform: id });

  private readonly partnerPart = computed(() => {
    const { value, savings_value } = this.goal()!;
    return (value * (savings_value ?? 0)) / 100;
  });
  protected readonly valueCoahorro = computed(() => Math.round(this.partnerPart()));
  protected readonly valueGoal = computed(() => Math.round(this.goal()!.value - this.partnerPart()));

  protected next = oneAtATime(() => this.purchase.pay(this.goal()!, this.id_address()!, this.community()));

  protected leave = () => this.ways.toGoals(this.community());
}
