import { Component, computed, inject, input } from '@angular/core';
import { backendWords } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { SocialEventsProvider } from '@core/device/social-events.provider';
import { AlertService } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import { type POCKET_CONFIRMATION, type PocketImageChoice, POCKETS } from '@core/navigation/pages/savings';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';

/** The new pocket as it will look, and the button that makes it. */
@Component({
  selector: 'app-pocket-seleccion-imagen-confirmacion',
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="COFRES" (back)="moves.back()" />
    <app-content>
      <div class="relative mx-auto mt-12 w-fit short:mt-2">
        <img
          alt=""
          class="size-40 animate-pop rounded-card bg-sunken object-cover shadow-raised"
          [src]="picture()"
        />
        <img src="assets/images/cofres/Monedas-izq.png" alt="" class="absolute -bottom-3 -left-8 h-14" />
        <img src="assets/images/cofres/Monedas-der.png" alt="" class="absolute -right-8 -bottom-3 h-14" />
      </div>
      <b class="mt-8 block text-center text-h1 text-balance">{{ vault_name() }}</b>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="create()">CREAR COFRE</button>
    </app-footer>
  `,
})
export class PocketSeleccionImagenConfirmacionPage implements Takes<typeof POCKET_CONFIRMATION> {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly social = inject(SocialEventsProvider);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(Changes);
  protected readonly moves = inject(Moves);

  readonly vault_name = input.required<string>();
  readonly selected_avatar = input.required({ transform: (text: string) => json<PocketImageChoice>(text)! });
  readonly type = input(false, { transform: flag });

  protected readonly picture = computed(() => {
    const { avatar, imagen_name } = this.selected_avatar();
    return this.type() ? `data:image/png;base64,${imagen_name}` : avatar;
  });

  protected async create(): Promise<void> {
    const created = await this.changes.make(
      () =>
        this.pockets.activarCofre({
          vault_id: null,
          accept_terms_vault: true,
          accept_terms_data: true,
          name_vault: this.vault_name(),
          image_vault: this.selected_avatar().imagen_name,
        }),
      {
        where: 'PocketSeleccionImagenConfirmacionPage.create',
        advice: 'Mira si ya está entre tus cofres antes de crearlo de nuevo.',
        refused: this.tellRefusal,
        look: () => this.moves.toRoot(POCKETS),
      },
    );
    if (!created) return;
    void this.social.logEvent('Coffer created');
    await this.moves.toRoot(POCKETS);
  }

  private tellRefusal = (failure: unknown): Promise<void> => {
    const [header, message] = backendWords(failure)?.split('|') ?? [];
    return this.texts.show('error:create-vault', {
      header: header || undefined,
      message: message || undefined,
    });
  };
}
