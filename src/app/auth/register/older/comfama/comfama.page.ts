import { Component, inject, input } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import { id } from '@core/navigation/page-params';
import { COMMUNITY_TERMS } from '@core/navigation/pages/communities';
import { HOME } from '@core/navigation/pages/roots';
import { Busy } from '@core/overlays/busy';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';

/** Offers a new customer the savings community of a partner fund. */
@Component({
  selector: 'app-comfama',
  imports: [ContentComponent, FooterComponent],
  template: `
    <app-content>
      <div class="flex flex-col items-center gap-8 pt-(--ion-safe-area-top) text-center">
        <img src="assets/images/comfama_logo.png" alt="Comfama" class="h-12 object-contain" />
        <img src="assets/images/comfama_ahorra.png" alt="" class="max-h-[calc(50vh-8rem)] object-contain" />
        <p class="text-title text-balance">Y descubre los beneficios que tenemos para tí.</p>
      </div>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="activarComfama()">ACTÍVALO</button>
      <button class="btn btn-quiet" (click)="noComfama()">
        <span class="underline underline-offset-2">No quiero mejorar mi ahorro por el momento</span>
      </button>
    </app-footer>
  `,
})
export class ComfamaPage {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly texts = inject(AlertService);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  readonly vault_id = input.required({ transform: id });

  protected activarComfama = () =>
    this.busy.run(async () => {
      const vault_id = this.vault_id()!;
      try {
        const vault = await this.pockets.getDetalleDeCofre({ vault_id, user_id: null });
        const community = { ...vault, logo: vault.image_vault ?? undefined };
        await this.moves.open(COMMUNITY_TERMS, {
          community,
          isRegister: true,
          action: 'NO_TIENE_COFRES',
          vault_id,
        });
      } catch (failure) {
        if (failure instanceof SessionEnded) return;
        await this.texts.show('error:cofres:default');
      }
    });

  protected noComfama = () => this.moves.toRoot(HOME, { validateEmail: false });
}
