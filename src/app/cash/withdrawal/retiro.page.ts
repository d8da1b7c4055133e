import { Component, inject, type OnInit } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { CorrespondentRecord } from '@core/backend/money/correspondents.provider';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { POINT_CODE } from '@core/navigation/pages/cash';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { ModalProvider } from '@core/overlays/modal.provider';
import { Loaded } from '@core/query/loaded';
import right from '@phosphor-icons/core/regular/caret-right.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { WithdrawalSteps } from './withdrawal-steps';

/** Who pays out the cash: some with a code of the application, others with a code of their own. */
@Component({
  selector: 'app-retiro',
  imports: [ContentComponent, FailureStateComponent, IconComponent, SkeletonComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="RETIRAR" (back)="back()" />
    <app-content>
      <h1 class="text-h1">Retira en corresponsales</h1>
      <p class="mt-1 text-ink-soft">Selecciona el corresponsal desde el cual harás tu retiro.</p>
      <div class="mt-6 space-y-3">
        @for (one of correspondents.value(); track one.third_party_id) {
          <button
            type="button"
            class="flex w-full items-center gap-4 card p-4 text-start"
            (click)="one.new_flow ? openModal(one) : retirarOld(one)"
          >
            <img class="h-12 w-20 flex-none object-contain" alt="" [src]="one.img" />
            <b class="min-w-0 flex-1 text-label">{{ one.third_party_name }}</b>
            <app-icon class="size-5 text-ink-faint" [svg]="right" />
          </button>
        } @empty {
          @if (correspondents.failure() || correspondents.value()) {
            <app-failure-state text="No pudimos cargar los corresponsales." (retry)="correspondents.load()" />
          } @else {
            <app-skeleton class="card px-4" [rows]="2" />
          }
        }
      </div>
    </app-content>
  `,
})
export class RetiroPage implements OnInit {
  private readonly provider = inject(FacadeApi).Correspondents;
  private readonly loading = inject(LoadingProvider);
  private readonly modals = inject(ModalProvider);
  private readonly steps = inject(WithdrawalSteps);
  private readonly moves = inject(Moves);

  protected readonly correspondents = new Loaded('RetiroPage.correspondents', () =>
    this.loading.during(async () => (await this.provider.getCorrespondents()).correspondents ?? []),
  );
  protected readonly right = right;

  constructor() {
    onPageBack(() => this.back());
  }

  ngOnInit(): void {
    void this.correspondents.load();
  }

  protected async openModal(correspondent: CorrespondentRecord): Promise<void> {
    this.steps.begin(correspondent);
    const { RetiroOnboardingModal: component } = await import('./guide/retiro-onboarding.modal');
    await this.modals.present({ component });
  }

  protected retirarOld({ third_party_id: correspondentId }: CorrespondentRecord): void {
    void this.moves.open(POINT_CODE, { reference: 'withdrawals', correspondentId });
  }

  protected back(): void {
    this.steps.clear();
    void this.moves.goHome('back');
  }
}
