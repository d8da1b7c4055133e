/*
 * Introduces goals in a short carousel and sends the customer on to the first goal form. The form
 * is opened either for a new goal or to update the one whose id this page was given. Going back
 * leads home, from the header as well as from the device.
 */
import { Component, inject, input } from '@angular/core';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { FIRST_GOAL_FORM, type FIRST_GOAL } from '@core/navigation/pages/savings';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloButtonComponent } from '@ui/button/button.component';
import { CAROUSEL } from '@ui/carousel/carousel-wrapper.directive';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { FooterComponent } from '@ui/page/footer.component';

const SLIDES = [
  {
    title: 'LLEGARON LAS NUEVAS METAS A TAVLO',
    text: 'Ahora cuando crees una meta, podrás enviar parte de tus ahorros directamente a tu meta para que así quede protegido el dinero de tus gastos cotidianos.',
  },
  {
    title: 'TÚ CONTROLAS TODO SIN COSTO',
    text: 'Puedes meter y sacar dinero de tu meta a tu antojo sin tener que preocuparte por penalidades o costos de ningún tipo. Así, si necesitas sacar dinero por una emergencia, hazlo con toda tranquilidad y lo repones cuando puedas.',
  },
];

/** What goals are, for who has none yet, or one of the older kind. */
@Component({
  selector: 'app-goals',
  imports: [CAROUSEL, FooterComponent, IonContent, TavloButtonComponent, TavloHeaderComponent],
  templateUrl: './goals.page.html',
})
export class GoalsPage implements Takes<typeof FIRST_GOAL> {
  private readonly moves = inject(Moves);

  readonly action = input<'create' | 'update'>();
  readonly goal_id = input<string>();

  protected readonly slides = SLIDES;
  /**
   * A selector for the element that holds the bullets; the id in the template has to stay the same
   * as this one.
   */
  protected readonly config = { pagination: { el: '#GoalsBullets' } };

  constructor() {
    // Fields are initialised before the constructor body, so `back` exists here. As an arrow it
    // keeps its `this` when handed over; a plain method would lose it.
    onPageBack(this.back);
  }

  /**
   * Only the id travels along, so the form has to fetch the goal itself.
   */
  protected goToUpdateGoal = () =>
    this.moves.open(FIRST_GOAL_FORM, { action: 'update', goal_id: this.goal_id() });
  /**
   * A new goal has no id to hand over yet.
   */
  protected goToCreateGoal = () => this.moves.open(FIRST_GOAL_FORM, { action: 'create', goal_id: '' });
  /**
   * Goes home and not one step back, whatever page came before.
   */
  protected back = () => this.moves.goHome('back');
}
