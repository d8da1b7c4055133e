import { Component, computed, inject, input, type Signal, signal } from '@angular/core';
import { TapticEngine } from '@core/device/taptic-engine';
import { matches } from '@core/format/matches';
import check from '@phosphor-icons/core/fill/check-circle-fill.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';
import { OwnModalDirective } from '../page/own-modal.directive';
import { SheetComponent } from '../page/sheet.component';
import { TavloSearchComponent } from '../search/search.component';
import type { SelectOption } from './select-option';

/** The sheet with the options; it closes with `{ selection }`, or with nothing. */
@Component({
  selector: 'app-modal-select',
  imports: [IconComponent, TavloSearchComponent, SheetComponent],
  hostDirectives: [OwnModalDirective],
  host: {
    '[attr.title]': 'null',
    '[class]': 'keyboardOpen() ? "" : "max-h-[75vh]"',
    '(window:keyboardWillShow)': 'keyboardOpen.set(true)',
    '(window:keyboardWillHide)': 'keyboardOpen.set(false)',
  },
  templateUrl: './modal-select.component.html',
})
export class ModalSelectComponent {
  private readonly taptic = inject(TapticEngine);
  private readonly overlay = inject(OwnModalDirective);

  readonly title = input('');
  /** As the field has them: they may arrive while the sheet is open. */
  readonly options = input.required<Signal<SelectOption[]>>();
  readonly selected = input<SelectOption['value']>();
  readonly withSearch = input(false);
  readonly searchFunction = input((text: string, { title, helper }: SelectOption) =>
    matches([title, helper], text),
  );

  protected readonly check = check;
  protected readonly search = signal('');
  protected readonly shown = computed(() => {
    const [options, text, accepts] = [this.options()(), this.search(), this.searchFunction()];
    return text ? options.filter((option) => accepts(text, option)) : options;
  });

  protected readonly keyboardOpen = signal(false);
  /** A searched list keeps its height while it grows shorter. */
  protected readonly height = computed(() => {
    if (this.keyboardOpen()) return 'min-h-[calc(100vh-3rem-var(--ion-safe-area-top,0px))]';
    return this.withSearch() ? 'min-h-[75vh]' : '';
  });

  protected choose({ value }: SelectOption): void {
    void this.taptic.selection();
    this.close({ selection: value });
  }

  protected close(data?: { selection: SelectOption['value'] }): void {
    void this.overlay.dismiss(data);
  }
}
