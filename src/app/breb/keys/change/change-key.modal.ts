import { Component, effect, inject, input } from '@angular/core';
import plus from '@phosphor-icons/core/bold/plus-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { RetryComponent } from '@ui/page/retry.component';
import { SheetComponent } from '@ui/page/sheet.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { BreBService } from '../../backend/bre-b.service';
import { type BreBKey, KeyStatus } from '../../backend/bre-b.types';
import { KeyChanges } from '../changes/key-changes';
import { injectKeys } from '../inject-keys';
import { KeyRegistrationComponent } from '../key-registration.component';

/** What can take the place of a key. After a failure the choice stays. */
@Component({
  selector: 'app-change-key',
  hostDirectives: [OwnModalDirective],
  imports: [
    EmptyStateComponent,
    IconComponent,
    KeyRegistrationComponent,
    RetryComponent,
    SheetComponent,
    SkeletonComponent,
  ],
  template: `
    <app-sheet>
      <h2 class="text-h2">Elige la llave que quieres usar ahora</h2>
      <p class="mt-1 text-ink-soft">Selecciona una nueva llave.</p>
      <div class="mt-4 flex flex-col gap-3 pb-2">
        @for (free of keys.listed(); track free.alias_type_id) {
          <app-key-registration class="bg-canvas shadow-none" [key]="free" (take)="replaceBy(free)">
            <app-icon class="size-5" [svg]="plus" /><span class="sr-only">Usar esta llave</span>
          </app-key-registration>
        } @empty {
          @if (keys.listed()) {
            <app-empty-state
              picture="assets/images/bre-b/key.svg"
              heading="No hay llaves disponibles"
              text="No tienes llaves disponibles para realizar la modificación."
            />
          } @else if (keys.isFailed()) {
            <app-retry text="No pudimos cargar tus llaves." (retry)="keys.reload()" />
          } @else {
            <app-skeleton [rows]="1" />
          }
        }
      </div>
    </app-sheet>
  `,
})
export class ChangeKeyModal {
  private readonly overlay = inject(OwnModalDirective);
  private readonly service = inject(BreBService);
  private readonly changes = inject(KeyChanges);

  readonly key = input.required<BreBKey>();

  protected readonly plus = plus;
  protected readonly keys = injectKeys(KeyStatus.UNASSIGNED);

  constructor() {
    effect(() => {
      // Free itself: a change whose answer was lost has been made.
      const isReplaced = this.keys.listed()?.some((free) => free.alias_type_id === this.key().alias_type_id);
      if (isReplaced) void this.overlay.dismiss();
    });
  }

  protected async replaceBy(free: BreBKey): Promise<void> {
    const isMade = await this.changes.make({
      key: free,
      replaced: this.key(),
      status: KeyStatus.ACTIVE,
      send: () => this.service.replace(this.key(), free),
      title: '¡Listo! Tu llave ha sido cambiada',
      message:
        'Tu llave anterior fue reemplazada por una nueva. Ahora puedes compartir esta nueva llave con quien quieras para que te sigan enviando plata sin complicaciones.',
      operation: 'modificación',
      isDated: true,
    });
    if (isMade) await this.overlay.dismiss();
  }
}
