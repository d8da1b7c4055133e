import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, contentChild, effect, ElementRef, inject, viewChild } from '@angular/core';
import { focusOn } from '@core/overlays/keep-focus';
import { FailureStateComponent } from '../page/failure-state.component';
import { SkeletonComponent } from '../page/skeleton.component';
import { rowGroups } from './row-groups';
import { RowDirective } from './row.directive';

/**
 * A list that can be long: `<app-long-list><app-movement *row="let movement of movements" … /></app-long-list>`.
 * The next page comes when less than a screen is left, and what is far outside the screen is not laid out.
 * Space between the rows is the `gap` of the list.
 */
@Component({
  selector: 'app-long-list',
  imports: [FailureStateComponent, NgTemplateOutlet, SkeletonComponent],
  template: `
    @for (group of groups(); track $index) {
      @if (group.heading) {
        <h2 class="mt-3 text-title first:mt-0">{{ group.heading }}</h2>
      }
      <div class="grid grid-cols-1 gap-[inherit] far">
        @for (item of group.items; track $index) {
          <ng-container
            *ngTemplateOutlet="row().template; context: { $implicit: item, index: group.start + $index }"
          />
        }
      </div>
    }
    <div #end class="far" [hidden]="list().isComplete()">
      @if (list().failure() && !list().items()) {
        <app-failure-state
          class="in-[.card]:*:shadow-none"
          text="No pudimos cargar esta lista."
          (retry)="retry()"
        />
      } @else if (list().failure()) {
        <p class="flex flex-wrap items-center justify-center py-2 text-note text-ink-soft" role="alert">
          No pudimos cargar más.
          <button class="btn btn-quiet" (click)="retry()">Volver a intentar</button>
        </p>
      } @else {
        <app-skeleton />
      }
    </div>
  `,
  host: { class: 'grid grid-cols-1' },
})
export class LongListComponent {
  protected readonly row = contentChild.required<RowDirective<unknown>>(RowDirective);
  protected readonly list = computed(() => this.row().rowOf());
  protected readonly groups = computed(() => rowGroups(this.list().items() ?? [], this.row().rowHeading()));
  private readonly end = viewChild.required<ElementRef<HTMLElement>>('end');
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    effect((onCleanup) => {
      const list = this.list();
      list.items();
      if (list.isComplete() || list.failure()) return;
      // A new observer reports at once: a page that does not fill the screen brings the next.
      const observer = new IntersectionObserver(
        (entries) => {
          // The first page may have failed before the report: then it is the customer who asks again.
          if (entries.some(({ isIntersecting }) => isIntersecting) && !list.failure()) list.more();
        },
        { scrollMargin: '100%' },
      );
      observer.observe(this.end().nativeElement);
      onCleanup(() => observer.disconnect());
    });
  }

  /** What comes follows the last row, where a screen reader goes on. */
  protected retry(): void {
    const lastRows = this.end().nativeElement.previousElementSibling;
    focusOn((lastRows?.lastElementChild as HTMLElement | null) ?? this.host);
    this.list().more();
  }
}
