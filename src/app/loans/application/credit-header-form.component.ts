import { Component, input } from '@angular/core';
import type { DynamicFormModule } from '@flows/loans/form/dynamic-form';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/** How far the application is. */
@Component({
  selector: 'app-credit-header-form',
  imports: [IconComponent],
  template: `
    <img src="assets/images/credit/logo-zudu-hz.svg" alt="zudu" class="mx-auto h-7 short:hidden" />
    <ol class="mt-3 flex short:mt-0">
      @for (module of modules(); track $index) {
        @let isDone = $index < actualStep();
        @let isCurrent = $index === actualStep();
        <li
          class="relative flex flex-1 flex-col items-center gap-1 before:absolute before:top-3.5 before:right-[calc(50%+1.25rem)] before:left-[calc(-50%+1.25rem)] before:h-px before:bg-line-strong first:before:hidden"
          [attr.aria-current]="isCurrent ? 'step' : null"
        >
          <span
            class="grid size-7 place-items-center rounded-full text-note font-bold"
            [class]="
              isCurrent
                ? 'bg-brand text-white'
                : isDone
                  ? 'bg-success-soft text-success'
                  : 'bg-sunken text-ink-faint'
            "
          >
            @if (isDone) {
              <app-icon class="size-4" [svg]="check" />
            } @else {
              {{ $index + 1 }}
            }
          </span>
          <span class="text-caption" [class]="isCurrent ? 'font-semibold text-brand' : 'text-ink-faint'">
            {{ module.name }}
          </span>
        </li>
      }
    </ol>
  `,
  host: { class: 'block px-screen pt-4' },
})
export class CreditHeaderFormComponent {
  readonly modules = input<DynamicFormModule[]>([]);
  /** From 0. */
  readonly actualStep = input(0);

  protected readonly check = check;
}
