import { Component, computed, inject, output } from '@angular/core';
import { injectQuery } from '@core/query/query';
import { SavingsQueries } from '@core/query/savings.queries';
import pencil from '@phosphor-icons/core/regular/pencil-simple.svg' with { loader: 'text' };
import share from '@phosphor-icons/core/regular/share-network.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { QuibImageComponent } from '@ui/quib-image/quib-image.component';

/**
 * The piggy below the arch of its level, which fills on the way to the next one. It stands directly below a
 * header without a ground of its own.
 */
@Component({
  selector: 'app-ring',
  imports: [IconComponent, QuibImageComponent],
  templateUrl: './ring.component.html',
  host: { class: 'relative flex h-78 items-end justify-center gap-2 pb-20 text-hero-ink' },
})
export class RingComponent {
  private readonly query = injectQuery(inject(SavingsQueries).quibInfo);

  /** The customer wants to dress the piggy. */
  readonly onLeft = output();
  /** … or to share its picture. */
  readonly onRight = output();

  protected readonly icons = { pencil, share };
  protected readonly isKnown = computed(() => !!this.query().data);
  protected readonly level = computed(() => this.query().data?.level ?? 0);
  /** In percent. */
  protected readonly progress = computed(() =>
    Math.min(Math.max(this.query().data?.level_progress ?? 0, 0), 100),
  );
}
