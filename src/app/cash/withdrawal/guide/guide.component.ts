import { Component, inject, input } from '@angular/core';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { OriginSelectController } from '@flows/steps/step.controllers';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { WithdrawalOriginStrategy } from '../withdrawal-origin.strategy';
import { WithdrawalSteps } from '../withdrawal-steps';

/** Explains a withdrawal, and begins it. Stands in a modal that has `OwnModalDirective`. */
@Component({
  selector: 'app-guide',
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent],
  template: `
    <tavlo-header
      class="[--header-background:transparent] [--shadow:none]"
      secondButtonType="close"
      [withBackButton]="false"
      (secondAction)="cancel()"
    />
    <app-content class="[--content-top:0.5rem]"><ng-content /></app-content>
    @if (isStart()) {
      <app-footer>
        <button type="button" class="btn btn-main" (click)="go()">COMENZAR</button>
        <ng-content select="[below]" />
      </app-footer>
    }
  `,
  host: { class: 'contents' },
})
export class GuideComponent {
  private readonly overlay = inject(OwnModalDirective);
  private readonly origins = inject(OriginSelectController);
  private readonly steps = inject(WithdrawalSteps);

  /** The withdrawal begins from here. */
  readonly isStart = input(true);

  protected cancel(): void {
    this.steps.clear();
    void this.overlay.dismiss();
  }

  protected go = oneAtATime(() =>
    Promise.all([
      this.overlay.dismiss(),
      this.origins.openPage({
        pageTitle: 'RETIRAR',
        description: 'Selecciona el origen del retiro',
        strategy: WithdrawalOriginStrategy,
      }),
    ]),
  );
}
