import { inject, Injectable } from '@angular/core';
import { Operation } from '@core/backend/money/operation';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { sessionSignal } from '@core/session/session-signal';
import { MONEY_PIN } from '@flows/pin/money-pin';
import { ConfirmCostStrategy } from '@flows/steps/confirm-cost.strategy';
import type { CostResumeOptions } from '@flows/steps/operation-strategy';
import { PageOriginStrategy } from '@flows/steps/page-origin.strategy';
import { CostResumeController } from '@flows/steps/step.controllers';
import type { PointReference, PointRequest } from './point-requests';
import { WithdrawalCodeCostStrategy } from './withdrawal-code-cost.strategy';

interface Props {
  data: PointRequest;
  reference: PointReference;
}

type Quoted = Pick<
  CostResumeOptions,
  'pageTitle' | 'operationId' | 'operationName' | 'customProps' | 'strategy'
>;

/** The chosen pocket pays what a point asks for, once its costs are accepted, with the PIN. */
abstract class PointOriginStrategy extends PageOriginStrategy {
  private readonly costs = inject(CostResumeController);
  private readonly props = sessionSignal<Props | undefined>(() => undefined);

  protected abstract quoted(data: PointRequest): Quoted;

  getCustomProps = (props: object): void => this.props.set(props as Props);

  async onContinue(pocket: PocketBalance): Promise<void> {
    const { data, reference } = this.props()!;
    const isAccepted = await this.costs.openModal({
      ...this.quoted(data),
      amount: Number(data.amount),
      pocketId: pocket.pocket_id,
      originName: pocket.vault_name,
      vaultName: pocket.vault_name,
    });
    if (isAccepted === true) await this.moves.open(MONEY_PIN, { data, reference, pocket: [pocket] });
  }
}

@Injectable({ providedIn: 'root' })
export class WithdrawalCodeOriginStrategy extends PointOriginStrategy {
  protected quoted = ({ correspondent_id }: PointRequest): Quoted => ({
    pageTitle: 'RETIRAR',
    operationId: Operation.WITHDRAWAL_CNP,
    operationName: 'retirar',
    customProps: { correspondentId: correspondent_id },
    strategy: WithdrawalCodeCostStrategy,
  });
}

@Injectable({ providedIn: 'root' })
export class RetipagoOriginStrategy extends PointOriginStrategy {
  protected quoted = ({ operation_id }: PointRequest): Quoted => ({
    pageTitle: 'PAGAR',
    operationId: operation_id!,
    operationName: 'pagar',
    strategy: ConfirmCostStrategy,
  });
}
