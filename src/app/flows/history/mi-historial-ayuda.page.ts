import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';

/** How to read the history. */
@Component({
  selector: 'app-mi-historial-ayuda',
  imports: [ContentComponent, TavloHeaderComponent],
  templateUrl: './mi-historial-ayuda.page.html',
})
export class MiHistorialAyudaPage {
  protected readonly moves = inject(Moves);

  protected readonly balances = [
    { name: 'total', text: 'la suma de todo el dinero que hay en tu cuenta.' },
    { name: 'disponible', text: 'el dinero que puedes usar porque no está en una meta ni en una comunidad.' },
    {
      name: 'saldo de la comunidad',
      text: 'el dinero que tienes en cada comunidad, para usarlo como ella lo permite.',
    },
    { name: 'saldo de meta', text: 'el dinero que llevas ahorrado para esa meta.' },
  ];
  protected readonly symbols = [
    {
      icon: 'assets/images/historial/Entradadinero.svg',
      text: 'Hace referencia a una transacción que ingresó dinero a tu cuenta Tavlo.',
    },
    {
      icon: 'assets/images/historial/Salidadinero.svg',
      text: 'Hace referencia a una transacción que retiró dinero de tu cuenta Tavlo.',
    },
  ];
}
