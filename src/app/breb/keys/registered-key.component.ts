import { Component, computed, inject, input, output } from '@angular/core';
import spinner from '@phosphor-icons/core/bold/circle-notch-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import type { BreBKey } from '../backend/bre-b.types';
import { KeyChanges } from './changes/key-changes';
import { KeyFaceComponent } from './key-face.component';
import { KeyStatusComponent } from './key-status.component';

/** A key that one tap acts on; what stands in it at the end tells how. */
@Component({
  selector: 'app-registered-key',
  imports: [IconComponent, KeyFaceComponent, KeyStatusComponent],
  template: `
    <button
      class="group row w-full flex-wrap justify-end card px-4 disabled:bg-surface/60 disabled:shadow-none"
      [disabled]="disabled()"
      (click)="tap.emit()"
    >
      <app-key-face [key]="key()"><app-key-status [of]="key().key_status_id" /></app-key-face>
      @if (isChanging()) {
        <app-icon class="animate-spin text-ink-faint" [svg]="spinner" />
      } @else {
        <ng-content />
      }
    </button>
  `,
  host: { class: 'block', 'animate.leave': 'animate-fold' },
})
export class RegisteredKeyComponent {
  readonly key = input.required<BreBKey>();
  readonly disabled = input(false);
  readonly tap = output();

  private readonly changes = inject(KeyChanges);
  protected readonly isChanging = computed(() => this.changes.isChanging(this.key()));
  protected readonly spinner = spinner;
}
