import { Component, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { CommunityFaqItem, VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { COMMUNITIES, type COMMUNITY_ANSWERS } from '@core/navigation/pages/communities';
import { wholeList } from '@core/query/paged-list';
import plus from '@phosphor-icons/core/bold/plus-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';
import { CommunityHeadingComponent } from '../community-heading.component';
import { byCategory } from './answers';

/** What members ask about a community; each answer lies folded under its question. */
@Component({
  selector: 'app-community-faq',
  imports: [
    CommunityHeadingComponent,
    ContentComponent,
    IconComponent,
    LongListComponent,
    RowDirective,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header title="COMUNIDADES" (back)="moves.back(communities)" />
    @if (community(); as community) {
      <app-content>
        <app-community-heading [community]="community">FAQS COMUNIDAD</app-community-heading>
        <app-long-list class="mt-6 gap-3">
          <details *row="let item of answers; heading: categoryOf" class="group card px-5 open:pb-4">
            <summary class="row cursor-pointer list-none text-label">
              <span class="min-w-0 flex-1">{{ item.Question }}</span>
              <app-icon
                class="size-5 flex-none text-brand transition-transform group-open:rotate-45"
                [svg]="plus"
              />
            </summary>
            <p class="text-note whitespace-pre-line text-ink-soft">{{ item.answer }}</p>
          </details>
        </app-long-list>
        @if (answers.items()?.length === 0) {
          <p class="mt-6 text-center text-balance text-ink-soft">
            Esta comunidad todavía no tiene preguntas frecuentes.
          </p>
        }
      </app-content>
    }
  `,
})
export class CommunityFaqPage implements Takes<typeof COMMUNITY_ANSWERS> {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  protected readonly moves = inject(Moves);

  readonly community = input(undefined, { transform: json<VaultRecord> });

  protected readonly communities = COMMUNITIES;
  protected readonly plus = plus;
  protected readonly answers = wholeList('CommunityFaqPage.answers', async () =>
    byCategory(await this.pockets.getFAQCofre(this.community()!)),
  );
  protected categoryOf = ({ category_name }: CommunityFaqItem) => category_name;
}
