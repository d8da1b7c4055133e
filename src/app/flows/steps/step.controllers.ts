import { inject, Injectable, Injector, type Type } from '@angular/core';
import { params } from '@core/navigation/page-params';
import { ModalProvider } from '@core/overlays/modal.provider';
import { NavController } from '@ionic/angular/nav-controller';
import type {
  ConfirmationPinOptions,
  CostResumeOptions,
  CostStrategy,
  OriginSelectOptions,
  OriginStrategy,
  PinStrategy,
} from './operation-strategy';

/** Opens one shared money step; what belongs to the operation enters it as a strategy. */
abstract class StepController<Strategy, Options extends { strategy: Type<Strategy> }> {
  protected abstract readonly path: string;
  private readonly injector = inject(Injector);
  private readonly nav = inject(NavController);
  private readonly modals = inject(ModalProvider);
  private pending?: Type<Strategy>;

  /** The strategy of the step opened last; a host asks for it each time it is opened. */
  getStrategy = (): Strategy | undefined => this.pending && this.injector.get(this.pending);

  openPage({ strategy, ...options }: Options): Promise<boolean> {
    this.pending = strategy;
    return this.nav.navigateForward(this.path, { queryParams: params(options) });
  }

  /** The answer with which the strategy closed the step; nothing when somebody else closed it. */
  protected async present<Answer>(
    component: Type<unknown>,
    { strategy, ...componentProps }: Options,
  ): Promise<Answer | undefined> {
    this.pending = strategy;
    const modal = await this.modals.present({ component, componentProps });
    // The next step comes while this one leaves, so that the page below does not flash up.
    const { data } = await modal.onWillDismiss<(Answer & { deeplink?: boolean }) | undefined>();
    return data?.deeplink ? undefined : data;
  }
}

@Injectable({ providedIn: 'root' })
export class OriginSelectController extends StepController<OriginStrategy, OriginSelectOptions> {
  protected readonly path = 'common/origin-selection';
}

@Injectable({ providedIn: 'root' })
export class CostResumeController extends StepController<CostStrategy, CostResumeOptions> {
  protected readonly path = 'common/cost-resume';

  /** `if (await this.costs.openModal({ … })) …`: true, or what the strategy answers, once the costs are accepted. */
  openModal = async <Answer = boolean>(options: CostResumeOptions): Promise<Answer | undefined> =>
    this.present((await import('./cost-resume.modal')).CostResumeModal, options);
}

@Injectable({ providedIn: 'root' })
export class ConfirmationPinController extends StepController<PinStrategy, ConfirmationPinOptions> {
  protected readonly path = 'common/confirmation-pin';
}
