import { inject, Injectable } from '@angular/core';
import type { CorrespondentRecord } from '@core/backend/money/correspondents.provider';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { StateService } from '@flows/steps/state.service';

/** What the pages of a withdrawal have settled so far: who pays out, then which pocket pays. */
@Injectable({ providedIn: 'root' })
export class WithdrawalSteps {
  private readonly state = inject(StateService);

  get correspondent(): CorrespondentRecord | undefined {
    return this.state.getDat().at(0)?.correspondent;
  }

  get pocket(): PocketBalance | undefined {
    return this.state.getDat().at(1)?.pocket;
  }

  begin(correspondent: CorrespondentRecord): void {
    this.clear();
    this.state.setData({ correspondent });
  }

  choose(pocket: PocketBalance): void {
    this.forgetPocket();
    this.state.setData({ pocket });
  }

  forgetPocket = (): void => this.state.delectData(1);
  clear = (): void => this.state.delectData();
}
