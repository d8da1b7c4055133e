import { Component, computed, effect, inject, input, type OnInit, signal, untracked } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { PocketBalance, VaultId } from '@core/backend/savings/pocket.types';
import { captureException } from '@core/native/error-tracking';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { whenBack } from '@core/query/when-back';
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { answersTo } from '../answers-to';
import type { OriginStrategy } from '../operation-strategy';
import { OriginSelectController } from '../step.controllers';
import { PocketSelectComponent } from './pocket-select.component';

/** Lets the customer choose the pocket that pays, or that gets the money, for the pending strategy. */
@Component({
  selector: 'app-origin-selection-modal',
  hostDirectives: [OwnModalDirective],
  imports: [
    ContentComponent,
    FailureStateComponent,
    FooterComponent,
    PocketSelectComponent,
    TavloHeaderV2Component,
  ],
  template: `
    <tavlo-header-v2
      [title]="pageTitle()"
      [headerImage]="headerImage() ?? 'assets/images/public-services/sacar-retirar.svg'"
      (back)="answer('onBack')"
      (secondAction)="answer('onCancel')"
    />
    <app-content>
      <h1 class="pt-2 pb-6 text-center text-h2 text-balance short:pb-4 short:text-title">
        {{ description() }}
      </h1>
      @if (hasFailed()) {
        <app-failure-state text="No pudimos cargar tus saldos." (retry)="load()" />
      } @else {
        <app-pocket-select
          [label]="description()"
          [pokets]="pokets()"
          [disabledFunc]="isDisabled"
          [value]="chosenId()"
          (valueChange)="choose($event)"
        />
      }
    </app-content>
    <app-footer>
      <button
        type="button"
        id="OriginSelectionBtnContinue"
        class="btn btn-main"
        [disabled]="!chosen()"
        (click)="answer('onContinue', chosen())"
      >
        CONTINUAR
      </button>
    </app-footer>
  `,
})
export class OriginSelectionModal implements OnInit {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly loading = inject(LoadingProvider);
  private readonly strategy: OriginStrategy = inject(OriginSelectController).getStrategy()!;
  protected readonly answer = answersTo(this.strategy);

  readonly pageTitle = input('');
  readonly description = input('');
  readonly headerImage = input<string>();
  readonly amount = input<number>();
  readonly operationId = input<number>();
  readonly customProps = input<Record<string, unknown>>();

  protected readonly pokets = signal<PocketBalance[]>([]);
  protected readonly hasFailed = signal(false);
  protected readonly chosenId = signal<VaultId | null | undefined>(undefined);
  protected readonly chosen = computed(() =>
    this.pokets().find((pocket) => pocket.pocket_id === this.chosenId() && !this.isDisabled(pocket)),
  );

  protected readonly isDisabled = (pocket: PocketBalance): boolean => {
    const amount = this.amount();
    return this.strategy.setDsiabled?.(pocket, amount) ?? (!!amount && amount > pocket.balance);
  };

  constructor() {
    effect(() => {
      this.strategy.returns?.();
      untracked(() => void this.load());
    });
    whenBack(() => this.renew());
  }

  /** Before the pockets are loaded. */
  ngOnInit(): void {
    const props = this.customProps();
    if (props) this.strategy.getCustomProps?.(props);
  }

  protected load = () =>
    this.loading.during(async () => {
      this.hasFailed.set(false);
      try {
        await this.strategy.beforLoad?.();
        const pockets = await this.ask();
        this.pokets.set(pockets ?? []);
        // Everybody has the main balance at least.
        this.hasFailed.set(!pockets?.length);
        void this.strategy.afterLoad?.(this.pokets(), this.amount());
      } catch (failure) {
        captureException('origin-selection.page.ngOnInit', failure);
        this.hasFailed.set(true);
      }
    });

  private ask = () =>
    this.strategy.getPockets?.() ?? this.pockets.getPocketsOriginV2({ operation: this.operationId() });

  /** What does not come leaves the balances as they were. */
  private async renew(): Promise<void> {
    const pockets = await this.ask().catch(() => undefined);
    if (!pockets?.length) return;
    this.pokets.set(pockets);
    this.hasFailed.set(false);
  }

  protected choose(id: VaultId | null | undefined): void {
    this.chosenId.set(id);
    const pocket = this.chosen();
    if (pocket) this.strategy.onPocketSelected?.(pocket);
  }
}
