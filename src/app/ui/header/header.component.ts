import { Component, computed, input, output } from '@angular/core';

const SECOND_BUTTONS: Record<string, { icon: string; label: string } | undefined> = {
  menu: { icon: 'assets/icon/tavlo-ui/menu-vertical.svg', label: 'Más opciones' },
  close: { icon: 'assets/icon/onboarding/close-rounded.svg', label: 'Cerrar' },
  edit: { icon: 'assets/icon/pencil-edit-button.svg', label: 'Editar' },
  delete: { icon: 'assets/images/metas/rubbish-bin-delete-button.svg', label: 'Eliminar' },
  help: { icon: 'assets/icon/tavlo-ui/help-circle.svg', label: 'Ayuda' },
};

/**
 * The header of a page: `<tavlo-header title="Mis cofres" (back)="moves.back()" />`.
 * A page may restyle it with --header-background, --shadow and --title-color.
 */
@Component({
  selector: 'tavlo-header',
  templateUrl: './header.component.html',
  host: { class: 'relative z-10 block w-full', '[attr.title]': 'null' },
})
export class TavloHeaderComponent {
  readonly title = input('');
  /** A picture in place of the title. */
  readonly imageTitle = input('');
  readonly withBackButton = input(true);
  readonly secondButtonType = input<string>();
  /** Element ids of the buttons at the left and at the right. */
  readonly backId = input('HeaderDivBack');
  readonly secondId = input('HeaderDivClose');

  readonly back = output();
  readonly secondAction = output<Event>();

  protected readonly second = computed(() => SECOND_BUTTONS[this.secondButtonType() ?? '']);
}
