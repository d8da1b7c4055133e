import { Component, inject, input } from '@angular/core';
import { writtenAddress } from '@core/format/written-address';
import { MessageLinks } from '@core/messages/message-links';
import { Moves } from '@core/navigation/moves';
import { BREB } from '@core/navigation/pages/breb';
import { environment } from '@environment';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import type { injectKeys } from './inject-keys';

/** The frame of every page about keys; its rows stand in it, and what follows them as `<app-note>`. */
@Component({
  selector: 'app-key-page',
  imports: [ContentComponent, EmptyStateComponent, SkeletonComponent, TavloHeaderComponent],
  templateUrl: './key-page.component.html',
  host: { class: 'contents' },
})
export class KeyPageComponent {
  readonly heading = input.required<string>();
  readonly message = input.required<string>();
  readonly listTitle = input('Llaves registradas');
  readonly keys = input.required<ReturnType<typeof injectKeys>>();

  protected readonly moves = inject(Moves);
  protected readonly links = inject(MessageLinks);
  protected readonly zone = BREB;
  protected readonly help = environment.pages.help;
  protected readonly helpAddress = writtenAddress(this.help);
}
