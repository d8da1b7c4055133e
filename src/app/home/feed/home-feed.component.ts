import { Component, computed, effect, inject, untracked } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { PagedList } from '@core/query/paged-list';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { QueryKeys } from '@core/query/query-keys';
import { SavingsQueries } from '@core/query/savings.queries';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { renewWhenBack } from '@ui/long-list/renew-when-back';
import { RowDirective } from '@ui/long-list/row.directive';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import type { FeedItem } from './feed-item';
import { FeedV2Component } from './feed-v2.component';

/** Up to this level of the piggy an empty feed is explained. */
const NEWCOMER = 3;

/** What has happened in the customer's account, down to its first day. */
@Component({
  selector: 'app-home-feed',
  imports: [EmptyStateComponent, FeedV2Component, LongListComponent, RowDirective],
  template: `
    <h2 class="text-h2">Feed</h2>
    @if (showFeedWelcome()) {
      <button class="mt-3 row w-full items-start card px-4" (click)="openFeedWelcome()">
        <img src="assets/images/BienvenidaQuib.svg" alt="" class="size-16 flex-none object-contain" />
        <span class="min-w-0">
          <b class="block text-label">BIENVENIDO A TU FEED</b>
          <span class="block text-note text-ink-soft">
            Acá encontraras la información más importante para ti: misiones, transacciones, accesorios para tu
            marrano, solicitudes, nuevos Quibs disponibles, etc
          </span>
        </span>
      </button>
    } @else if (isEmpty() && level()) {
      <app-empty-state
        class="mt-3"
        picture="assets/images/BienvenidaQuib.svg"
        text="Aquí verás tus movimientos, retos y solicitudes."
      />
    } @else {
      <app-long-list class="mt-3 overflow-hidden card [&_app-skeleton]:px-4">
        <app-feed-v2
          *row="let item of list; let i = index"
          [class]="i ? '[&>.row]:border-t' : ''"
          [data]="item"
          (canceled)="actionRequest(item)"
        />
      </app-long-list>
    }
  `,
  host: { class: 'block' },
})
export class HomeFeedComponent {
  private readonly api = inject(FacadeApi);
  private readonly modals = inject(ModalProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(Changes);
  private readonly queries = inject(QUERY_CLIENT);

  private readonly quib = injectQuery(inject(SavingsQueries).quibInfo);
  /** Of the customer's piggy; until it is known the one of last time, if any. */
  protected readonly level = computed(
    () => this.quib().data?.level ?? (Number(localStorage.getItem('userLvl')) || undefined),
  );

  protected readonly list = new PagedList(
    'HomeFeedComponent.list',
    (page) => this.api.constansProvider.getHome<FeedItem>(page),
    { isLasting: true },
  );
  protected readonly isEmpty = computed(() => this.list.items()?.length === 0);
  protected readonly showFeedWelcome = computed(
    () => (this.level() ?? Infinity) <= NEWCOMER && this.isEmpty(),
  );

  /** The list begins anew when the feed is renewed by its key, and after a failure when the connection is back. */
  private readonly renewal = injectQuery(() => ({
    queryKey: [QueryKeys.HomeFeed],
    queryFn: async () => {
      await this.list.reload();
      if (this.list.failure()) throw this.list.failure();
      return null;
    },
  }));

  constructor() {
    renewWhenBack(() => this.renewal().refetch({ cancelRefetch: false }));
    effect(() => {
      if (this.level()) localStorage.setItem('userLvl', String(this.level()));
    });
    // Read by hand after a failure, of which the cache does not know.
    effect(() => {
      if (this.list.items() && untracked(this.renewal).isError)
        this.queries.setQueryData([QueryKeys.HomeFeed], null);
    });
    // The cache forgets the feed once money has moved, or may have: its entries say nothing of that, and go too.
    effect(() => {
      if (this.renewal().data === undefined) this.list.items.set(undefined);
    });
  }

  protected async openFeedWelcome(): Promise<void> {
    const { FeedWelcomeComponent: component } = await import('./feed-welcome.modal');
    await this.modals.present({ component });
  }

  /** Only a request that the customer made can be taken back. */
  protected actionRequest(item: FeedItem): void {
    const role = item.actions?.buttons?.buttonCancel?.role;
    const requestId = item.dataContactOrigin?.requestId;
    if (requestId && (role === 'delete' || role === 'cancel')) void this.deleteRequest(item, requestId);
  }

  private readonly deleteRequest = oneAtATime(async (item: FeedItem, requestId: string) => {
    const { actionName } = await this.alerts.confirm({
      title: 'Eliminar solicitud',
      message:
        'Estas a punto de ##eliminar## esta solicitud, también quedará eliminada en la cuenta del ##destinatario##.',
      actions: [{ title: 'Cancelar' }, { title: 'Eliminar', type: 'error' }],
    });
    if (actionName !== 'Eliminar') return;
    const advice = 'Mira en tu feed si la solicitud sigue ahí antes de intentarlo de nuevo.';
    const refused = () => this.texts.show('error:generico');
    const end = await this.changes.make(() => this.api.moneyProvider.deleteRequest(requestId), {
      where: 'HomeFeedComponent.deleteRequest',
      advice,
      refused,
    });
    if (end?.answer) this.list.remove(item);
    else if (end) return void (await refused());
    await this.renewal().refetch();
  });
}
