import { Directive, inject } from '@angular/core';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { QUERY_CLIENT } from '@core/query/query';
import { QueryKeys, refresh } from '@core/query/query-keys';
import type { ViewWillEnter } from '@ionic/angular';

/** What the pages with goals have in common, wherever these lie. */
@Directive()
export abstract class GoalsOverview implements ViewWillEnter {
  private readonly queries = inject(QUERY_CLIENT);
  private readonly moves = inject(Moves);

  constructor() {
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    void refresh(this.queries, QueryKeys.Goals);
  }

  protected leave = () => this.moves.back();
}
