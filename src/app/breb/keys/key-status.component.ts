import { Component, computed, input } from '@angular/core';
import { KeyStatus } from '../backend/bre-b.types';

const off = { text: 'text-ink-soft', dot: 'bg-ink-faint' };
const locked = { text: 'text-danger', dot: 'bg-danger-mark' };

const LOOKS: Record<KeyStatus, { label: string; text: string; dot: string } | undefined> = {
  [KeyStatus.ACTIVE]: { label: 'Activa', text: 'text-success', dot: 'bg-success' },
  [KeyStatus.INACTIVE]: { label: 'Inactiva', ...off },
  [KeyStatus.ASSIGNED]: { label: 'Asignado', ...off },
  [KeyStatus.UNASSIGNED]: { label: 'Sin asignar', ...off },
  [KeyStatus.LOCK_BY_PARTICIPANT]: { label: 'Bloqueada por el banco', ...locked },
  [KeyStatus.LOCK_BY_USER]: { label: 'Bloqueada por el usuario', ...locked },
};

@Component({
  selector: 'app-key-status',
  template: `
    @if (look(); as look) {
      <i class="size-2 flex-none rounded-full" [class]="look.dot"></i>{{ look.label }}
    }
  `,
  host: { class: 'inline-flex items-center gap-1.5 font-semibold', '[class]': 'look()?.text' },
})
export class KeyStatusComponent {
  readonly of = input.required<KeyStatus>();
  protected readonly look = computed(() => LOOKS[this.of()]);
}
