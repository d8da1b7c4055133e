import { Component, computed, inject, input } from '@angular/core';
import { FacadeDevice } from '@core/device/facade-device';
import { Moves } from '@core/navigation/moves';
import { environment } from '@environment';
import { PopoverController } from '@ionic/angular/popover-controller';
import { PIN_RECOVERY } from '../pages';

/** A title, and what its choice does or hands back to the page. */
type Entry = [title: string, choice: (() => unknown) | 'terminos-cofre' | 'faq-cofre' | 'abandonar-cofre'];

/** The menu of PIN entry; the owner of a vault gets another one. */
@Component({
  selector: 'app-popover',
  template: `
    <div class="divide-y divide-line px-4">
      @for (entry of entries(); track $index) {
        <button class="block min-h-12 w-full text-start text-label" (click)="choose(entry)">
          {{ entry[0] }}
        </button>
      }
    </div>
  `,
})
export class PinInsertPopover {
  private readonly popovers = inject(PopoverController);
  private readonly device = inject(FacadeDevice);
  private readonly moves = inject(Moves);

  readonly phone_number = input<string>();
  readonly type = input<'login' | 'cofre-activo'>('login');
  readonly ally = input(false);
  readonly personal = input(false);

  protected readonly entries = computed<Entry[]>(() =>
    this.type() === 'login'
      ? [
          ['¿Lo olvidaste?', this.recoverPin],
          ['Cambiar usuario', this.changeUser],
          ['Ayuda', () => this.device.utilsProvider.openBrowser(environment.pages.help)],
        ]
      : [...(this.ally() ? VAULT : []), ...(this.personal() ? VAULT.slice(-1) : [])],
  );

  protected async choose([, choice]: Entry): Promise<void> {
    const action = typeof choice === 'string' ? choice : undefined;
    await this.popovers.dismiss(action && { action });
    if (typeof choice === 'function') choice();
  }

  private readonly recoverPin = () =>
    this.moves.open(PIN_RECOVERY, { phone_number: this.phone_number(), type: this.type() });

  private readonly changeUser = async () => {
    await this.device.storageProvider.clear();
    await this.moves.toCarousel('forward');
  };
}

const VAULT: Entry[] = [
  ['Términos y condiciones', 'terminos-cofre'],
  ['FAQS', 'faq-cofre'],
  ['Abandonar cofre', 'abandonar-cofre'],
];
