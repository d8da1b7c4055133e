import { computed, linkedSignal, type Signal, signal } from '@angular/core';
import { refusedBy, SessionEnded } from '../backend/client/failure';
import { stayWhenLost } from '../backend/client/stay-when-lost';
import { captureException } from '../native/error-tracking';

/** A list that is shown page by page; `app-long-list` asks for the next one before its place is scrolled to. */
export interface GrowingList<Item = unknown> {
  /** Absent until the first page is there. */
  readonly items: Signal<Item[] | undefined>;
  readonly isComplete: Signal<boolean>;
  /** Why the last page did not come; it is asked for again the next time. */
  readonly failure: Signal<unknown>;
  more(): unknown;
}

/** A list that is at hand. When other rows take their place, it begins with its first page again. */
export function inPages<Item>(all: Signal<Item[] | undefined>, size = 30): GrowingList<Item> {
  const shown = linkedSignal({ source: all, computation: () => size });
  return {
    items: computed(() => all()?.slice(0, shown())),
    isComplete: computed(() => shown() >= (all()?.length ?? 0)),
    failure: signal(undefined),
    more: () => shown.update((count) => count + size),
  };
}

export interface ListPage<Item> {
  items: Item[];
  /** How many all pages hold together; without it an empty page is the last. */
  total?: number;
}

const idOf = (item: unknown): unknown => (item as { id?: unknown } | null)?.id ?? item;

/** What is not there yet: entries move on to the next page when newer ones arrive before them. */
function newTo<Item>(shown: Item[], items: Item[]): Item[] {
  const known = new Set(shown.map(idOf));
  return items.filter((item) => !known.has(idOf(item)));
}

/** An answer that does not name its items is a refusal; without any they may be null. */
function withItems<Item>(page: ListPage<Item>): Required<ListPage<Item>> {
  const items = page?.items === null ? [] : page?.items;
  if (!Array.isArray(items)) throw refusedBy(page);
  return { items, total: page.total ?? Infinity };
}

interface ListOptions {
  /** What is shown stays while it is read again, and when that fails. */
  isLasting?: boolean;
}

/** A list whose pages come from the backend, the first with the number 1. */
export class PagedList<Item> implements GrowingList<Item> {
  readonly items = signal<Item[] | undefined>(undefined);
  readonly isComplete = signal(false);
  readonly failure = signal<unknown>(undefined);
  /** Known to hold nothing. */
  readonly isEmpty = computed(() => this.isComplete() && !this.items()?.length);

  /** Rows of before that stay, so that nothing shrinks on screen, until the next page takes their place. */
  private outdated: Item[] = [];
  private page = 0;
  private wasEmpty = false;
  private loading?: Promise<void>;

  /** `where` names a failure where errors are reported: "CreditListPage.getLoans". */
  constructor(
    private readonly where: string,
    private readonly fetchPage: (page: number) => Promise<ListPage<Item>>,
    private readonly options: ListOptions = {},
  ) {}

  /** Starts again at the first page; what is shown stays until the new answer is there, or until none comes. */
  reload(): Promise<void> {
    this.page = 0;
    this.wasEmpty = false;
    this.isComplete.set(false);
    return this.load();
  }

  /** For a page that is entered: a first page that is on its way is new enough. */
  renew = (): Promise<void> => (this.items() ? this.reload() : this.more());

  more(): Promise<void> {
    return this.isComplete() ? Promise.resolve() : (this.loading ?? this.load());
  }

  /** For what the backend no longer has. The last page is asked for again: an entry has moved up to it. */
  remove(item: Item): void {
    this.page = Math.max(0, this.page - 1);
    this.replace(item);
  }

  /** For what was changed on another page, or is gone. */
  replace(item: Item, ...by: Item[]): void {
    this.items.update((items) => items?.flatMap((one) => (idOf(one) === idOf(item) ? by : [one])));
    // The page on its way may be from before, and says nothing of what has moved.
    if (this.loading) void this.load();
  }

  private load(): Promise<void> {
    const page = this.page + 1;
    const fetch = () => this.fetchPage(page);
    // Only the first read may end the session.
    const answer = (this.items() || this.failure() ? stayWhenLost(fetch) : fetch()).then(withItems);
    this.failure.set(undefined);
    const current = answer.then(
      ({ items, total }) => {
        // A reload has begun meanwhile: this answer belongs to the list of before.
        if (this.loading !== current) return;
        this.loading = undefined;
        this.page = page;
        const before = this.items() ?? [];
        const shown = page === 1 ? [] : before.filter((item) => !this.outdated.includes(item));
        const all = [...shown, ...newTo(shown, items)];
        const isEmpty = !items.length;
        // Where the backend counts more, one empty page may lie between others; two are the end.
        this.isComplete.set(all.length >= total || (isEmpty && (total === Infinity || this.wasEmpty)));
        this.wasEmpty = isEmpty;
        const stays = this.options.isLasting && page === 1 && !this.isComplete();
        this.outdated = stays ? newTo(all, before.slice(all.length, 2 * all.length)) : [];
        this.items.set([...all, ...this.outdated]);
        if (this.outdated.length) void this.load();
      },
      (failure) => {
        if (this.loading !== current) return;
        this.loading = undefined;
        if (failure instanceof SessionEnded) return;
        // Nobody knows what still holds of the rows that were there.
        if (page === 1 && !this.options.isLasting) this.items.set(undefined);
        this.failure.set(failure);
        captureException(this.where, failure, { page });
      },
    );
    return (this.loading = current);
  }
}

/** A list that the backend gives in one piece: `wholeList('AccountsPage.list', () => ach.getListACH())` */
export const wholeList = <Item>(where: string, fetchAll: () => Promise<Item[]>): PagedList<Item> =>
  new PagedList(where, async () => {
    const items = await fetchAll();
    return { items, total: items.length };
  });
