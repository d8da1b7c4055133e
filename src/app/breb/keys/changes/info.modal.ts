import { Component, computed, inject, input } from '@angular/core';
import { Sharing } from '@core/device/sharing';
import { formatDate } from '@core/format/dates';
import { Moves } from '@core/navigation/moves';
import share from '@phosphor-icons/core/regular/share-network.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import type { BreBKey } from '../../backend/bre-b.types';
import { ACTIVE_KEYS } from '../../pages';
import { RegisteredKeyComponent } from '../registered-key.component';

/** A change of a key that was made. */
@Component({
  selector: 'app-info-modal',
  hostDirectives: [OwnModalDirective],
  imports: [ContentComponent, FooterComponent, IconComponent, RegisteredKeyComponent],
  template: `
    <app-content>
      <img
        src="/assets/images/bre-b/Ilustraciones-info-modal.svg"
        alt=""
        class="mx-auto mt-(--ion-safe-area-top) h-52 animate-pop short:h-32"
      />
      <div class="animate-rise">
        <h1 class="mt-6 text-center text-h1 text-balance">{{ title() }}</h1>
        <p class="mx-auto mt-2 max-w-84 text-center text-ink-soft">{{ message() }}</p>
        <app-registered-key class="mt-8" [key]="key()" (tap)="share()">
          <app-icon class="text-brand" [svg]="icon" />
        </app-registered-key>
        @if (date(); as date) {
          <p class="mt-3 text-center text-note text-ink-faint">Fecha de {{ operation() }}: {{ date }}</p>
        }
      </div>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="overlay.dismiss()">Continuar</button>
      <button class="btn btn-quiet" (click)="seeKeys()">VER MIS LLAVES</button>
    </app-footer>
  `,
  host: { '[attr.title]': 'null' },
})
export class InfoModalComponent {
  protected readonly overlay = inject(OwnModalDirective);
  private readonly sharing = inject(Sharing);
  private readonly moves = inject(Moves);

  readonly title = input.required<string>();
  readonly message = input.required<string>();
  readonly key = input.required<BreBKey>();
  readonly operation = input('operación');

  protected readonly icon = share;
  protected readonly date = computed(() => formatDate(this.key().creation_date, 'D [de] MMMM [de] YYYY'));

  protected share = () => this.sharing.shareText(this.key().alias ?? '');

  protected async seeKeys(): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.replace(ACTIVE_KEYS);
  }
}
