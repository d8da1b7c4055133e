/*
 * Shows the entry page of the Bre-B zone: a header, a short introduction and a menu of buttons
 * grouped under headings. The menu is plain data from ZONE_MENU, and a tap hands the page of its
 * entry straight to Moves. While the customer is still choosing, the list of keys is already being
 * fetched into the query cache.
 */
import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { QUERY_CLIENT } from '@core/query/query';
import caret from '@phosphor-icons/core/bold/caret-right-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { BreBQueries } from '../backend/bre-b.queries';
import { ZONE_MENU } from './zone-menu';

/** Where everything about keys begins. */
@Component({
  selector: 'app-bre-b-zone',
  imports: [ContentComponent, IconComponent, TavloHeaderComponent],
  template: `
    <tavlo-header imageTitle="/assets/images/bre-b/bre-b-minisite.png" (back)="moves.back()" />
    <app-content>
      <section
        class="night rounded-card bg-brand bg-[url(/assets/images/bre-b/bre-v-bg.svg)] bg-cover bg-right p-5 pe-32 shadow-card short:bg-none short:pe-5"
      >
        <h1 class="text-h1">Zona Bre-B</h1>
        <p class="mt-1 text-note text-ink-soft">
          Registra o edita tus llaves para recibir al instante desde otros bancos.
        </p>
      </section>
      @for (group of menu; track group.title) {
        <h2 class="mt-8 text-label text-ink-soft">{{ group.title }}</h2>
        <div class="mt-3 divide-y divide-line card px-4">
          @for (entry of group.entries; track entry.title) {
            <button class="row w-full" (click)="moves.open(entry.page)">
              <span class="plate"><app-icon [svg]="entry.icon" /></span>
              <span class="min-w-0 flex-1">
                <b class="block text-label">{{ entry.title }}</b>
                <span class="block text-note text-ink-soft">{{ entry.description }}</span>
              </span>
              <app-icon class="size-5 text-ink-faint" [svg]="caret" />
            </button>
          }
        </div>
      }
    </app-content>
  `,
})
export class BreBZoneComponent {
  protected readonly moves = inject(Moves);

  /**
   * A new entry needs no change here, since the template draws whatever groups and entries the
   * data holds.
   */
  protected readonly menu = ZONE_MENU;
  protected readonly caret = caret;

  /**
   * inject works only while the component is being constructed, so both calls stand here and not
   * in a later handler. Nothing waits for the fetch: the menu can be used at once, and
   * prefetchQuery does not throw when the request fails, so the page needs no error handling for
   * it.
   */
  constructor() {
    // The next page shows them.
    void inject(QUERY_CLIENT).prefetchQuery(inject(BreBQueries).keys());
  }
}
