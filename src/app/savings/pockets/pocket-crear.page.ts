import { Component, inject, signal } from '@angular/core';
import { form, FormField, pattern } from '@angular/forms/signals';
import { NoLeadingSpacePattern } from '@core/forms/no-leading-space';
import { plainName } from '@core/forms/plain-name';
import { Moves } from '@core/navigation/moves';
import { POCKET_PICTURE } from '@core/navigation/pages/savings';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';

/** What the new pocket is called. */
@Component({
  selector: 'app-pocket-crear',
  imports: [ContentComponent, FooterComponent, FormField, TavloHeaderComponent, TavloInputComponent],
  template: `
    <tavlo-header title="COFRES" (back)="moves.back()" />
    <form class="contents" (submit)="next($event)">
      <app-content>
        <div class="flex items-center justify-between gap-4">
          <h2 class="caps text-ink-soft">NUEVO COFRE PERSONAL</h2>
          <img
            src="assets/images/cofres/Cofrecortado.png"
            alt=""
            class="-mr-screen h-40 object-contain transition-opacity duration-300 short:h-28"
            [class.opacity-30]="field.focused()"
          />
        </div>
        <tavlo-input
          #field
          class="mt-4"
          maxlength="50"
          label="Nombre de tu cofre"
          whenWrong="El nombre de tu cofre no puede contener caracteres especiales o emojis."
          [formField]="form.vault_name"
        />
      </app-content>
      <app-footer>
        <button class="btn btn-main" [disabled]="form().invalid()">CONTINUAR</button>
      </app-footer>
    </form>
  `,
})
export class PocketCrearPage {
  protected readonly moves = inject(Moves);

  private readonly entry = signal({ vault_name: '' });
  protected readonly form = form(this.entry, (path) => {
    plainName(path.vault_name, 50);
    pattern(path.vault_name, NoLeadingSpacePattern);
  });

  protected next(event: Event): void {
    event.preventDefault();
    if (this.form().valid()) void this.moves.open(POCKET_PICTURE, this.entry());
  }
}
