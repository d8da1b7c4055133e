import { Component } from '@angular/core';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { GoalSectionsComponent } from './goal-sections.component';
import { GoalsOverview } from './goals-overview';

/** What the customer saves for outside pockets and communities. */
@Component({
  selector: 'app-goal-list',
  imports: [GoalSectionsComponent, IonContent, MenuBottomComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="MIS METAS" (back)="leave()" />
    <ion-content>
      <img
        src="assets/images/goal/banner-goals-list.png"
        alt=""
        class="aspect-3/1 w-full bg-hero object-cover object-bottom"
      />
      <app-goal-sections />
    </ion-content>
    <app-menu-bottom />
  `,
})
export class GoalListPage extends GoalsOverview {}
