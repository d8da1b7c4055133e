/*
 * Shows the goals of one vault below a banner with its logo. The vault and its type are passed
 * down to the sections, which present the goals, while `leave` comes from the base class shared
 * with the general list. Whether the vault is a bazar affects just the banner here: the fixed
 * brand colour and a plain logo replace the vault's own colour and the round frame.
 */
import { Component, input } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import type { GoalPlace, VAULT_GOALS } from '@core/navigation/pages/savings';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { GoalSectionsComponent } from './goal-sections.component';
import { GoalsOverview } from './goals-overview';

/** The goals in a pocket or community. */
@Component({
  selector: 'app-goal-list-community',
  imports: [
    GoalSectionsComponent,
    IonContent,
    MenuBottomComponent,
    TavloHeaderComponent,
    VaultColoursDirective,
  ],
  template: `
    <tavlo-header title="MIS METAS" (back)="leave()" />
    <ion-content>
      <div
        class="grid h-36 place-items-center"
        [class]="isBazar() ? 'bg-brand' : 'bg-(--first,var(--color-brand))'"
        [vaultColours]="community()"
      >
        <img
          alt=""
          [class]="isBazar() ? '' : 'size-24 rounded-full bg-surface object-cover'"
          [src]="community()?.logo"
        />
      </div>
      <app-goal-sections [community]="community()" [type_vault]="type_vault()" />
    </ion-content>
    <app-menu-bottom />
  `,
})
export class GoalListCommunityPage extends GoalsOverview implements Takes<typeof VAULT_GOALS> {
  /**
   * May be undefined, which is why the template reads the logo with `?.`.
   */
  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly type_vault = input<GoalPlace['type_vault']>();
  /**
   * Falls back to false when the page is opened without it; `GoalWays.toGoals` works it out from
   * the type of the vault.
   */
  readonly isBazar = input(false, { transform: flag });
}
