import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { form } from '@angular/forms/signals';
import { backendError } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { GoalType, type VaultRecord } from '@core/backend/savings/pocket.types';
import { fieldDate, inBogota } from '@core/format/dates';
import { AlertService } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { IdleProvider } from '@core/session/idle.provider';
import { goalEntry, goalForm, goalRules } from '@flows/goals/goal-entry';
import { GoalFieldsComponent } from '@flows/goals/goal-fields.component';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { isCheaper, isSaving, type MarketplaceOrderMessage, termsOf } from './order-message';
import { askToStay } from './stay-marketplace.component';

const TOO_LATE =
  'La oferta de este producto termina hoy, y una meta necesita al menos un día. Por favor elige otro producto.';

/** A goal for what was ordered in a marketplace, whose name and price stand already. */
@Component({
  selector: 'app-community-goal-create',
  imports: [
    ContentComponent,
    FooterComponent,
    GoalFieldsComponent,
    TavloHeaderComponent,
    VaultColoursDirective,
  ],
  hostDirectives: [OwnModalDirective],
  template: `
    <tavlo-header title="CREAR META" (back)="overlay.dismiss()" />
    <app-content>
      <img src="assets/images/goal/MetasCrearMeta.png" alt="" class="mx-auto w-full max-w-88 short:hidden" />
      <app-goal-fields class="mt-4" page="CommunityGoalCreate" [fields]="form" />
    </app-content>
    <app-footer>
      <button
        class="btn btn-vault"
        [vaultColours]="community()"
        [disabled]="form().invalid()"
        (click)="next()"
      >
        CREAR META
      </button>
    </app-footer>
  `,
})
export class CommunityGoalCreateComponent implements OnInit {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly changes = inject(Changes);
  private readonly modals = inject(ModalProvider);
  private readonly idle = inject(IdleProvider);
  private readonly texts = inject(AlertService);
  protected readonly overlay = inject(OwnModalDirective);

  readonly data = input.required<MarketplaceOrderMessage>();
  readonly community = input<VaultRecord>();

  private readonly product = computed(() => ({
    name_goal: this.data().productName,
    value: this.data().price,
    limit_date: this.endOfDeal(),
    type_goal: this.typeOfGoal(),
  }));
  private readonly entry = signal(goalEntry());
  protected readonly form = form(this.entry, (path) => goalRules(path, () => this.product().type_goal));

  ngOnInit(): void {
    const { type_goal } = this.product();
    if (type_goal) this.entry.set(goalEntry(type_goal === GoalType.DEAL ? 'edit' : 'create', this.product()));
  }

  /** The terms of an unknown deal are the customer's to type. */
  private typeOfGoal(): number | undefined {
    const order = this.data();
    if (!order.deal) return GoalType.PRODUCT;
    if (!isSaving(order) && !isCheaper(order)) return undefined;
    return this.endOfDeal() ? GoalType.DEAL : GoalType.PRODUCT;
  }

  /** Nothing when the order page names no day: then the customer chooses one. */
  private endOfDeal(): string | undefined {
    const seconds = Number(this.data().deal?.expiration);
    return seconds > 0 ? fieldDate(seconds * 1000) : undefined;
  }

  protected readonly next = oneAtATime(async () => {
    const order = this.data();
    const order_id = order.data.pickupPlace?.id;
    if (order_id === undefined) return this.texts.show('error:generico');
    const goal = goalForm(this.entry(), this.product());
    const created = await this.changes.make(
      async () =>
        this.pockets.createGoalCommunity({
          ...goal,
          ...termsOf(order, goal.goal_limit_date),
          goal_id: null,
          pocket_id: this.community()?.vault_id ?? null,
          goal_user_id: await this.queries.ensureQueryData(this.account.userId()),
          order_id,
        }),
      {
        where: 'CommunityGoalCreateComponent.next',
        advice: 'Mira en las metas de tu comunidad si ya está antes de intentarlo de nuevo.',
        refused: (failure) => this.idle.expireIfRefused(failure) ?? this.tell(failure),
        look: () => this.overlay.dismiss(),
      },
    );
    void moneyMoved(this.queries);
    if (!created) return;
    await this.overlay.dismiss();
    await askToStay(this.modals);
  });

  private tell(failure: unknown): Promise<void> {
    if (backendError(failure).code !== 'CONFLICT') return this.texts.show('error:generico');
    const endsInTime = inBogota(this.entry().limit).isAfter(inBogota(), 'day');
    return this.texts.show('error:create-goal-limit', { message: endsInTime ? undefined : TOO_LATE });
  }
}
