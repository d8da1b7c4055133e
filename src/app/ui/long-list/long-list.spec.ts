import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { LongListComponent } from './long-list.component';
import { RowDirective } from './row.directive';

const list = { items: signal(undefined), isComplete: signal(false), failure: signal(''), more: vi.fn() };

@Component({
  imports: [LongListComponent, RowDirective],
  template: `<app-long-list
    ><p *row="let item of list">{{ item }}</p></app-long-list
  >`,
})
class Page {
  protected readonly list = list;
}

it('asks for the first page by itself, but not again when that failed before the observer reports', async () => {
  let report!: (entries: { isIntersecting: boolean }[]) => void;
  class Observer {
    observe = vi.fn();
    disconnect = vi.fn();
    constructor(callback: typeof report) {
      report = callback;
    }
  }
  vi.stubGlobal('IntersectionObserver', Observer);
  await TestBed.createComponent(Page).whenStable();
  report([{ isIntersecting: true }]);
  list.failure.set('offline');
  report([{ isIntersecting: true }]);
  expect(list.more).toHaveBeenCalledTimes(1);
  vi.unstubAllGlobals();
});
