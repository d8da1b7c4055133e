import { Component, computed, inject, input } from '@angular/core';
import type { SurveyRef, VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { DIAGNOSIS, FIRST_DIAGNOSIS } from '@core/navigation/pages/communities';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';

const LABELS: Record<number, string | undefined> = {
  1: 'Hacer diagnóstico',
  2: 'Ver diagnóstico',
  3: 'Ver diagnóstico',
};

/** The way to a community's questions about the customer's finances. */
@Component({
  selector: 'app-diagnosis-card',
  template: `
    <div class="min-w-0 flex-1">
      <h3 class="text-title">{{ survey().survey_title }}</h3>
      <p class="mt-1 text-note text-ink-soft">{{ survey().short_description }}</p>
      <button class="hit-card mt-3 btn min-h-11 w-auto px-5 py-2 btn-soft" (click)="open()">
        {{ label() }}
      </button>
    </div>
    <img alt="" class="w-22 max-w-1/4 flex-none" [src]="survey().survey_imagen" />
  `,
  host: { class: 'relative card flex items-center gap-4 p-5' },
})
export class DiagnosisCardComponent {
  private readonly storage = inject(StorageProvider);
  private readonly moves = inject(Moves);

  readonly vault = input.required<VaultRecord>();
  readonly survey = input.required<SurveyRef>();

  protected readonly label = computed(() => LABELS[this.survey().survey_status_user_id] ?? 'No disponible');

  /** A second tap on the way would find the explanation seen. */
  protected readonly open = oneAtATime(async () => {
    const survey = this.survey();
    if (survey.tooltip) await this.storage.set(StorageKeys.DiagnosisHelp, survey.tooltip);
    const isSeen = await this.storage.get(StorageKeys.DiagnosisSeen).catch(() => undefined);
    await this.moves.open(isSeen ? DIAGNOSIS : FIRST_DIAGNOSIS, { params: { cofre: this.vault(), survey } });
    if (!isSeen) await this.storage.set(StorageKeys.DiagnosisSeen, true);
  });
}
