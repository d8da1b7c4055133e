import { Component, input, output } from '@angular/core';
import { TavloHeaderComponent } from '../header/header.component';
import { ContentComponent } from './content.component';
import { FooterComponent } from './footer.component';

/**
 * How something stands that the customer cannot hurry, or how it ended:
 * `<app-status-page title="CAMBIO DE CUENTA" picture="assets/…" heading="¡Ya falta poco!" (understood)="…">Estamos …`.
 * Points stand in it as `<ul><li>`.
 */
@Component({
  selector: 'app-status-page',
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent],
  template: `
    <tavlo-header
      [title]="title()"
      [withBackButton]="withBackButton()"
      [secondButtonType]="withBackButton() ? undefined : 'close'"
      (back)="understood.emit()"
      (secondAction)="understood.emit()"
    />
    <app-content>
      @if (heading()) {
        <img
          [src]="picture()"
          alt=""
          class="mx-auto mt-6 h-48 animate-pop object-contain short:mt-0 short:h-32"
        />
        <h2 class="mt-6 text-center text-h1 text-balance">{{ heading() }}</h2>
      }
      <div
        class="mx-auto mt-3 max-w-84 text-ink-soft has-[ul]:text-start [&_li+li]:mt-3 [&_ul]:list-disc [&_ul]:ps-5 [&:not(:has(ul))]:text-center [&:not(:has(ul))]:text-balance"
      >
        <ng-content />
      </div>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="understood.emit()">ENTENDIDO</button>
    </app-footer>
  `,
  host: { class: 'contents', '[attr.title]': 'null' },
})
export class StatusPageComponent {
  readonly title = input.required<string>();
  readonly picture = input.required<string>();
  readonly heading = input.required<string>();
  /** An arrow at the left in place of the cross at the right. */
  readonly withBackButton = input(false);
  readonly understood = output();
}
