import { Component, computed, input, output } from '@angular/core';
import loop from '@phosphor-icons/core/regular/arrows-clockwise.svg' with { loader: 'text' };
import { CircleProgressBarComponent } from '@ui/circle-progress-bar/circle-progress-bar.component';
import { IconComponent } from '@ui/icon/icon.component';
import { PointsBadgeComponent } from '@ui/points-badge/points-badge.component';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';
import { type FeedRecord, lineOf, pictureOf, pointsOf } from './feed-record';
import { type FeedSet, templateOf } from './feed-templates';

/**
 * One entry of a list whose look follows from its kind, such as a mission:
 * `<app-feed select="missions" [id]="…" [description]="mission.description" [data]="mission" (ok)="change(mission)" />`
 */
@Component({
  selector: 'app-feed',
  imports: [CircleProgressBarComponent, IconComponent, PointsBadgeComponent, SafeHtmlDirective],
  templateUrl: './feed.component.html',
  host: { class: 'row', '[attr.id]': 'null' },
})
export class FeedComponent {
  readonly select = input<FeedSet>('home');
  readonly type = input(0);
  readonly data = input<FeedRecord>({});
  /** In place of a line that the record does not have. */
  readonly description = input('');
  readonly id = input<number | string>();
  readonly ok = output<unknown>();

  protected readonly loop = loop;
  protected readonly template = computed(() => templateOf(this.select(), this.type()));
  protected readonly title = computed(() => this.line(this.template()?.title));
  protected readonly text = computed(() => this.line(this.template()?.description));
  protected readonly image = computed(() => pictureOf(this.data(), this.template()?.image));
  protected readonly points = computed(() => pointsOf(this.data()));
  protected readonly percentage = computed(() => {
    const { porcent = '', max = 0 } = this.template() ?? {};
    return Math.min(Math.max(Number(this.data()[porcent]) || max, 0), 100);
  });

  private line = (name?: string): string => lineOf(this.data(), name, this.description());
}
