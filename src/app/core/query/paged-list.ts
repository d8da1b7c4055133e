import { signal } from '@angular/core';

/** A list that grows page by page until an empty one comes. */
export class PagedList<Item> {
  /** Absent until the first answer. */
  readonly items = signal<Item[] | undefined>(undefined);
  readonly isComplete = signal(false);

  private page = 0;
  private loading?: Promise<void>;

  constructor(private readonly fetchPage: (page: number) => Promise<Item[]>) {}

  /** Starts again at the first page; what is shown stays until the new answer is there. */
  reload(): Promise<void> {
    this.page = 0;
    this.isComplete.set(false);
    return this.load();
  }

  /** The next page; a failed one is asked for again the next time. */
  more(): Promise<void> {
    return this.isComplete() ? Promise.resolve() : (this.loading ?? this.load());
  }

  private load(): Promise<void> {
    const page = this.page + 1;
    const current = this.fetchPage(page)
      .then((items) => {
        // A reload has begun meanwhile: this answer belongs to the list of before.
        if (this.loading !== current) return;
        this.page = page;
        this.isComplete.set(!items.length);
        this.items.update((shown = []) => (page === 1 ? items : [...shown, ...items]));
      })
      .finally(() => {
        if (this.loading === current) this.loading = undefined;
      });
    return (this.loading = current);
  }
}
