import { Component, computed, inject, input, output } from '@angular/core';
import spinner from '@phosphor-icons/core/bold/circle-notch-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { type BreBKey, KeyStatus } from '../backend/bre-b.types';
import { KeyChanges } from './changes/key-changes';
import { KeyFaceComponent } from './key-face.component';

/** A key that the customer can have, with the button that takes it. */
@Component({
  selector: 'app-key-registration',
  imports: [IconComponent, KeyFaceComponent],
  template: `
    <app-key-face class="short:[&>.plate]:hidden" [key]="key()" [class.opacity-60]="isAssigned()" />
    <button
      class="hit btn min-h-9 w-auto px-4 py-1.5 text-note btn-soft short:px-3"
      [disabled]="isAssigned() || isChanging()"
      (click)="take.emit()"
    >
      @if (isChanging()) {
        <app-icon class="size-5 animate-spin" [svg]="spinner" />
      } @else {
        <ng-content />
      }
    </button>
  `,
  host: { class: 'row flex-wrap justify-end card px-4 short:gap-x-2', 'animate.leave': 'animate-fold' },
})
export class KeyRegistrationComponent {
  readonly key = input.required<BreBKey>();
  readonly take = output();

  private readonly changes = inject(KeyChanges);
  protected readonly isChanging = computed(() => this.changes.isChanging(this.key()));
  protected readonly isAssigned = computed(() => this.key().key_status_id === KeyStatus.ASSIGNED);
  protected readonly spinner = spinner;
}
