import { Component, input } from '@angular/core';

export interface InfopigData {
  /** Empty for none. */
  title: string;
  desc: { normal: string; bold: string; other?: string };
  /** Below "assets/". */
  img: string;
}

/** What a page of the older registration is about, with a picture. */
@Component({
  selector: 'app-infopig',
  template: `
    <img [src]="'assets/' + dataSubHeader().img" alt="" class="w-1/3 object-contain" />
    <div class="flex-1">
      @if (dataSubHeader().title; as title) {
        <h2 class="text-title">{{ title }}</h2>
      }
      @let desc = dataSubHeader().desc;
      <p class="text-note text-ink-soft">
        {{ desc.normal }} <b>{{ desc.bold }}</b> {{ desc.other }}
      </p>
    </div>
  `,
  host: { class: 'flex items-center gap-4 card p-5' },
})
export class InfopigComponent {
  readonly dataSubHeader = input.required<InfopigData>();
}
