import { Component, inject, input } from '@angular/core';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SheetComponent } from '@ui/page/sheet.component';

export interface CommunityOption<Action extends string = string> {
  title: string;
  action: Action;
  /** Says why not; the sheet stays. */
  refuse?: () => unknown;
}

/** What else can be done with a community or pocket; it closes with `{ action }`, or with nothing. */
@Component({
  selector: 'app-popover-community',
  imports: [SheetComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <app-sheet>
      <h2 class="mb-2 line-clamp-2 text-center text-title">{{ nameCommunity() }}</h2>
      <div class="divide-y divide-line">
        @for (option of options(); track option.action) {
          <button class="row w-full text-label" (click)="choose(option)">{{ option.title }}</button>
        }
      </div>
      <button class="mx-auto mt-2 btn btn-quiet" (click)="overlay.dismiss()">Cerrar</button>
    </app-sheet>
  `,
})
export class PopoverCommunityComponent {
  protected readonly overlay = inject(OwnModalDirective);

  readonly nameCommunity = input.required<string>();
  readonly options = input.required<CommunityOption[]>();

  protected choose = ({ action, refuse }: CommunityOption) =>
    refuse ? refuse() : this.overlay.dismiss({ action });
}
