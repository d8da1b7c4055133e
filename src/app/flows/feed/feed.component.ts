import { Component, computed, inject, input, output } from '@angular/core';
import { type DateInput, formatDate } from '@core/format/dates';
import { moneyText } from '@core/format/money';
import { ContactQueries } from '@core/query/contact.queries';
import { injectQuery } from '@core/query/query';
import { environment } from '@environment';
import gift from '@phosphor-icons/core/bold/gift-bold.svg' with { loader: 'text' };
import plus from '@phosphor-icons/core/bold/plus-bold.svg' with { loader: 'text' };
import loop from '@phosphor-icons/core/regular/arrows-clockwise.svg' with { loader: 'text' };
import { CircleProgressBarComponent } from '@ui/circle-progress-bar/circle-progress-bar.component';
import { ContactComponent } from '@ui/contact/contact.component';
import { IconComponent } from '@ui/icon/icon.component';
import { PointsBadgeComponent } from '@ui/points-badge/points-badge.component';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';
import { feedDate, newsDate } from './feed-date';
import { type FeedRecord, lineOf, pictureOf, pointsOf } from './feed-record';
import { type FeedSet, templateOf } from './feed-templates';

/** A withdrawal in cash, which also tells its fee. */
const CASH = 12;

/** What a tap on an entry asks its host for, with the field of that name. */
type FeedTap = Readonly<Record<string, unknown>> & { action: 'popup' | 'page'; where?: string };

/**
 * One entry of a list whose look follows from its kind, such as a mission:
 * `<app-feed select="missions" [id]="…" [description]="mission.description" [data]="mission" (ok)="change(mission)" />`
 */
@Component({
  selector: 'app-feed',
  imports: [
    CircleProgressBarComponent,
    ContactComponent,
    IconComponent,
    PointsBadgeComponent,
    SafeHtmlDirective,
  ],
  templateUrl: './feed.component.html',
  host: {
    class: 'row',
    '[class.bg-canvas]': 'action()',
    '[attr.id]': 'null',
    '(click)': 'tap()',
  },
})
export class FeedComponent {
  private readonly contacts = inject(ContactQueries);

  readonly select = input<FeedSet>('home');
  readonly type = input(0);
  readonly data = input<FeedRecord>({});
  /** In place of a line that the record does not have. */
  readonly description = input('');
  readonly date = input<DateInput>(new Date());
  /** The entry waits for an answer. */
  readonly action = input(false);
  readonly id = input<number | string>();
  readonly ok = output<Event | FeedTap>();
  readonly canceled = output<Event>();

  protected readonly loop = loop;
  protected readonly template = computed(() => templateOf(this.select(), this.type()));
  protected readonly isNews = computed(() => this.select() === 'news');
  private readonly record = computed<FeedRecord>(() => ({
    ...this.data(),
    value: moneyText(this.data()['value'] as string),
    date: this.isNews() ? newsDate(this.date()) : feedDate(this.date()),
    month: formatDate(this.date(), environment.date.month),
  }));
  protected readonly title = computed(() =>
    lineOf(this.record(), this.template()?.title, this.description()),
  );
  protected readonly text = computed(() => lineOf(this.record(), this.template()?.description));

  /** Of the other customer. */
  protected readonly phone = computed(() => {
    const { user, title = '' } = this.template() ?? {};
    return user ? String(this.data()[title] ?? '') : '';
  });
  protected readonly place = computed(() => this.data()[this.template()?.place ?? ''] as string | undefined);
  private readonly contact = injectQuery(() => ({
    ...this.contacts.contactByPhone(this.phone()),
    enabled: !!this.phone(),
  }));
  protected readonly image = computed(
    () => this.contact().data?.contactImageUrl || pictureOf(this.data(), this.template()?.image),
  );
  protected readonly percentage = computed(() => {
    const { porcent = '', max = 0 } = this.template() ?? {};
    return Math.min(Math.max(Number(this.data()[porcent]) || max, 0), 100);
  });

  protected readonly points = computed(() =>
    this.isNews() || this.template()?.dontShowPts ? undefined : pointsOf(this.data()),
  );
  protected readonly pointsIcon = computed(() => (this.data()['status'] === 2 ? gift : plus));
  protected readonly subject = computed(() => !this.template()?.no_subject && this.data()['subject']);
  protected readonly isCash = computed(() => this.select() === 'home' && this.type() === CASH);

  protected tap(): void {
    const { action, where } = this.template() ?? {};
    if (!action || this.action()) return;
    const named = [action, where].filter((name) => name && name in this.data()) as string[];
    const fields = Object.fromEntries(named.map((name) => [name, this.data()[name]]));
    this.ok.emit({ action, ...(where && { where }), ...fields });
  }
}
