import { Component, inject, input, type OnInit, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { COMMUNITIES, type COMMUNITY_ANSWERS } from '@core/navigation/pages/communities';
import plus from '@phosphor-icons/core/bold/plus-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { CommunityHeadingComponent } from '../community-heading.component';
import { byCategory } from './answers';

/** What members ask about a community; each answer lies folded under its question. */
@Component({
  selector: 'app-community-faq',
  imports: [
    CommunityHeadingComponent,
    ContentComponent,
    FailureStateComponent,
    IconComponent,
    SkeletonComponent,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header title="COMUNIDADES" (back)="moves.back(list)" />
    @if (community(); as community) {
      <app-content>
        <app-community-heading [community]="community">FAQS COMUNIDAD</app-community-heading>
        @if (groups(); as groups) {
          @for (group of groups; track group.category_id) {
            <h3 class="mt-8 text-title">{{ group.category_name }}</h3>
            @for (item of group.questions; track $index) {
              <details class="group mt-3 card px-5 open:pb-4">
                <summary class="row cursor-pointer list-none text-label">
                  <span class="min-w-0 flex-1">{{ item.Question }}</span>
                  <app-icon
                    class="size-5 flex-none text-brand transition-transform group-open:rotate-45"
                    [svg]="plus"
                  />
                </summary>
                <p class="text-note whitespace-pre-line text-ink-soft">{{ item.answer }}</p>
              </details>
            }
          }
        } @else if (hasFailed()) {
          <app-failure-state class="mt-6" text="No pudimos cargar las preguntas." (retry)="load()" />
        } @else {
          <app-skeleton class="mt-6" />
        }
      </app-content>
    }
  `,
})
export class CommunityFaqPage implements Takes<typeof COMMUNITY_ANSWERS>, OnInit {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  protected readonly moves = inject(Moves);

  readonly community = input(undefined, { transform: json<VaultRecord> });

  protected readonly list = COMMUNITIES;
  protected readonly plus = plus;
  protected readonly groups = signal<ReturnType<typeof byCategory> | undefined>(undefined);
  protected readonly hasFailed = signal(false);

  ngOnInit(): void {
    if (this.community()) void this.load();
    else void this.moves.toRoot(COMMUNITIES, {}, 'back');
  }

  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    try {
      this.groups.set(byCategory(await this.pockets.getFAQCofre(this.community()!)));
    } catch (failure) {
      this.hasFailed.set(!(failure instanceof SessionEnded));
    }
  }
}
