/*
 * Shows a lock icon beside the words "Transferencia segura"; it takes no inputs and keeps no
 * state.
 */
import { Component } from '@angular/core';
import lock from '@phosphor-icons/core/bold/lock-simple-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/** The last line of every step. */
@Component({
  selector: 'app-safe-transfer',
  imports: [IconComponent],
  template: `<app-icon class="size-4" [svg]="lock" />Transferencia segura`,
  host: { class: 'flex items-center justify-center gap-1.5 text-caption text-ink-faint' },
})
export class SafeTransferComponent {
  /**
   * A template reads members of its class, not imports, hence this field.
   */
  protected readonly lock = lock;
}
