import { inject, Injectable, Injector, type Type } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import type { Page } from '@core/navigation/page';
import { ModalProvider } from '@core/overlays/modal.provider';
import type {
  ConfirmationPinOptions,
  CostResumeOptions,
  CostStrategy,
  OriginSelectOptions,
  OriginStrategy,
  PinStrategy,
} from './operation-strategy';
import { CONFIRMATION_PIN, COST_RESUME, type OpenedWith, ORIGIN_SELECTION } from './step-pages';

/** Opens one shared money step; what belongs to the operation enters it as a strategy. */
abstract class StepController<Strategy, Options extends { strategy: Type<Strategy> }> {
  protected abstract readonly page: Page<OpenedWith<Options>>;
  protected abstract readonly component: () => Promise<Type<unknown>>;
  private readonly injector = inject(Injector);
  private readonly moves = inject(Moves);
  private readonly modals = inject(ModalProvider);
  private pending?: Type<Strategy>;
  private openings = 0;

  /** The strategy of the step opened last; a host asks for it each time it is opened. */
  getStrategy = (): Strategy | undefined => this.pending && this.injector.get(this.pending);

  openPage({ strategy, ...options }: Options): Promise<boolean> {
    this.pending = strategy;
    return this.moves.open(this.page, { ...options, opening: ++this.openings });
  }

  /** `if (await this.costs.openModal({ … })) …`: what the strategy answers; nothing when somebody else closed the step. */
  async openModal<Answer = boolean>({ strategy, ...componentProps }: Options): Promise<Answer | undefined> {
    this.pending = strategy;
    const modal = await this.modals.present({ component: await this.component(), componentProps });
    // The next step comes while this one leaves, so that the page below does not flash up.
    return (await modal.onWillDismiss<Answer | undefined>()).data;
  }
}

@Injectable({ providedIn: 'root' })
export class OriginSelectController extends StepController<OriginStrategy, OriginSelectOptions> {
  protected readonly page = ORIGIN_SELECTION;
  protected readonly component = async () =>
    (await import('./origin/origin-selection.modal')).OriginSelectionModal;
}

@Injectable({ providedIn: 'root' })
export class CostResumeController extends StepController<CostStrategy, CostResumeOptions> {
  protected readonly page = COST_RESUME;
  protected readonly component = async () => (await import('./costs/cost-resume.modal')).CostResumeModal;
}

@Injectable({ providedIn: 'root' })
export class ConfirmationPinController extends StepController<PinStrategy, ConfirmationPinOptions> {
  protected readonly page = CONFIRMATION_PIN;
  protected readonly component = async () =>
    (await import('./older/confirmation-pin.modal')).ConfirmationPinModal;
}
