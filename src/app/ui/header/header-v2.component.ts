/*
 * Wraps the plain page header in a coloured block and, unless switched off, adds a strip beneath
 * it that carries the operation's icon. Title, ids and the back button's flag go straight to the
 * inner header, whose two events are emitted again from here. Colours, second button and picture
 * are derived from the inputs first.
 */
import { Component, computed, input, output } from '@angular/core';
import { HeaderTransparentComponent } from './header-transparent.component';
import { TavloHeaderComponent } from './header.component';

/**
 * Maps a `headerType` to the file name of its icon, which may differ: `transferencia` leads to
 * `tranfe.svg`. A type without an entry gets no icon.
 */
const OPERATION_ICONS: Record<string, string | undefined> = {
  pin: 'pin',
  meter: 'meter',
  sacar: 'sacar',
  pagar: 'pagar',
  enviar: 'enviar',
  retirar: 'retirar',
  solicitar: 'solicitar',
  transferencia: 'tranfe',
  recargar: 'recargar',
};

/**
 * The header of the money steps, with the round icon of the operation on its edge:
 * `<tavlo-header-v2 title="ENVIAR" headerType="enviar" />`.
 */
@Component({
  selector: 'tavlo-header-v2',
  imports: [HeaderTransparentComponent, TavloHeaderComponent],
  template: `
    <div
      tavlo-header
      [class.night]="colorHeader() === 'secondary'"
      [style.--title-color]="colorOf(colorTitle())"
      [style.background]="colorOf(colorHeader())"
    >
      <tavlo-header
        [title]="title()"
        [withBackButton]="withBackButton()"
        [secondButtonType]="second()"
        [backId]="backId()"
        [secondId]="secondId()"
        (back)="back.emit()"
        (secondAction)="secondAction.emit($event)"
      />
      @if (withSubHeader()) {
        <div class="h-8 bg-brand">
          @if (icon(); as icon) {
            <img
              [src]="icon"
              alt="image"
              aria-hidden="true"
              class="absolute -bottom-9 left-1/2 size-18 -translate-x-1/2 object-contain short:-bottom-7 short:size-14"
            />
          }
        </div>
      }
    </div>
  `,
  host: {
    class: 'relative z-10 block w-full',
    // The content begins below the icon.
    '[class]': "withSubHeader() ? '[&~*]:[--content-top:3.5rem] short:[&~*]:[--content-top:2.75rem]' : ''",
    '[attr.title]': 'null',
  },
})
export class TavloHeaderV2Component {
  readonly title = input('');
  /** Names of Ionic's palette. */
  readonly colorTitle = input('primary');
  /**
   * Besides the ground, the exact name `secondary` switches on the `night` class; another dark
   * colour would not.
   */
  readonly colorHeader = input('secondary');
  readonly withBackButton = input(true);
  readonly secondButtonType = input('close');
  readonly headerType = input<string>();
  /** A picture in place of the icon that `headerType` names. */
  readonly headerImage = input<string>();
  /**
   * Without the strip the icon goes too, even if `headerImage` is set, and the content gets no
   * extra distance from the top.
   */
  readonly withSubHeader = input(true);
  readonly backId = input('HeaderDivBack');
  readonly secondId = input('HeaderDivClose');

  readonly back = output();
  readonly secondAction = output<Event>();

  /** Both crosses are one: on dark ground it turns white. */
  protected readonly second = computed(() => {
    const type = this.secondButtonType();
    // `closeSecond` becomes `close`, and `help` becomes undefined, although the inner header has
    // an entry for it. Other names pass unchanged.
    return type === 'closeSecond' ? 'close' : type === 'help' ? undefined : type;
  });
  protected readonly icon = computed(() => {
    const name = OPERATION_ICONS[this.headerType() ?? ''];
    // Only a missing `headerImage` gives way to the icon. With neither of them the result is
    // falsy, and the template leaves the image out.
    return this.headerImage() ?? (name && `assets/icon/tavlo-ui/${name}.svg`);
  });
  /**
   * `primary` becomes `var(--ion-color-primary, primary)`, so a plain CSS colour such as `white`
   * works as well: where no palette variable bears its name, the fallback applies.
   */
  protected readonly colorOf = (name?: string) => name && `var(--ion-color-${name}, ${name})`;
}
