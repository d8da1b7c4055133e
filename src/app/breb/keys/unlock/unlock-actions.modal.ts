import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import caret from '@phosphor-icons/core/bold/caret-right-bold.svg' with { loader: 'text' };
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import spinner from '@phosphor-icons/core/bold/circle-notch-bold.svg' with { loader: 'text' };
import clock from '@phosphor-icons/core/bold/clock-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SheetComponent } from '@ui/page/sheet.component';
import { countBusinessDays } from './business-days';
import { Holidays } from './holidays';

export type UnlockAction = 'reactivate' | 'extend';

/** Business days that a block lasts, and after which it can be made longer. */
const BLOCK = 30;

/** What can be done with a blocked key; closes with the chosen action. */
@Component({
  selector: 'app-unlock-actions',
  hostDirectives: [OwnModalDirective],
  imports: [IconComponent, SheetComponent],
  templateUrl: './unlock-actions.modal.html',
})
export class UnlockActionsModal implements OnInit {
  private readonly overlay = inject(OwnModalDirective);
  private readonly source = inject(Holidays);

  /** When the key was blocked. */
  readonly since = input<string | null>();

  private readonly holidays = signal<string[] | undefined>(undefined);
  protected readonly isLoading = computed(() => !!this.since() && !this.holidays());
  /** Business days until the block can be made longer; nothing when that is not known. */
  protected readonly left = computed(() => {
    const [since, holidays] = [this.since(), this.holidays()];
    return since && holidays ? Math.max(0, BLOCK - countBusinessDays(since, holidays)) : undefined;
  });

  protected readonly icons = { caret, check, clock, spinner };

  async ngOnInit(): Promise<void> {
    const since = this.since();
    if (since) this.holidays.set(await this.source.since(since));
  }

  protected choose = (action: UnlockAction) => this.overlay.dismiss(action);
}
