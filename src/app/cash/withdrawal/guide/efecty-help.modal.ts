import { Component, input } from '@angular/core';
import list from '@phosphor-icons/core/duotone/list-bullets-duotone.svg' with { loader: 'text' };
import storefront from '@phosphor-icons/core/duotone/storefront-duotone.svg' with { loader: 'text' };
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { GuideStepComponent } from './guide-step.component';
import { GuideComponent } from './guide.component';

/** What to tell a cashier who does not know how to pay out. */
@Component({
  selector: 'app-onboarding-efecty',
  hostDirectives: [OwnModalDirective],
  imports: [GuideComponent, GuideStepComponent],
  template: `
    <app-guide [isStart]="!codigo()">
      <h1 class="text-h1 text-balance">Ayuda a tu corresponsal efecty</h1>
      <p class="mt-1 text-ink-soft">Indica este paso a paso al cajero de efecty en caso de ser necesario.</p>
      <div class="mt-4 divide-y divide-line" role="list">
        <app-guide-step heading="Recuérdale que es un servicio de corresponsalía" [icon]="icons.storefront">
          Indícale seleccionar <b>corresponsal bancario</b> en el <b>menú principal</b> del sistema de efecty.
          <img
            src="assets/icon/retiro/onboarding/corresponsal_efecty.svg"
            alt=""
            class="mt-4 w-full max-w-75"
          />
        </app-guide-step>
        <app-guide-step heading="Indícale seleccionar Tavlo" [icon]="icons.list">
          En la opción de <b>Corresponsal Bancario</b> debe seleccionar la opción <b>Tavlo</b> y seguir las
          instrucciones.
        </app-guide-step>
      </div>
    </app-guide>
  `,
})
export class EfectyHelpModal {
  /** The customer has the code already. */
  readonly codigo = input(false);

  protected readonly icons = { list, storefront };
}
