import { Component, computed, inject, linkedSignal } from '@angular/core';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery } from '@core/query/query';

/** The customer's piggy. Until its picture has arrived, and when there is none, a silhouette stands there. */
@Component({
  selector: 'app-quib-image',
  template: `
    @if (!isLoaded()) {
      <img
        src="assets/images/quib-shadow.svg"
        alt=""
        class="size-full in-[.night]:opacity-40"
        [class.animate-shimmer]="isComing()"
      />
    }
    @if (address(); as address) {
      <img
        id="main__quib"
        alt="Quib image"
        class="absolute inset-0 size-full object-contain transition duration-400"
        [class]="isLoaded() ? '' : 'scale-90 opacity-0'"
        [src]="address"
        (load)="isLoaded.set(true)"
        (error)="isLoaded.set(false)"
      />
    }
  `,
  host: { class: 'relative block' },
})
export class QuibImageComponent {
  private readonly query = injectQuery(inject(HomeQueries).quibImage);

  protected readonly address = computed(() => this.query().data);
  /** One picture takes the place of another without the silhouette between them. */
  protected readonly isLoaded = linkedSignal<unknown, boolean>({
    source: this.address,
    computation: (address, before) => !!address && !!before?.value,
  });
  protected readonly isComing = computed(() => this.query().isPending);
}
