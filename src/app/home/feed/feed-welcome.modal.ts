import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** Tells new customers what their feed will hold. */
@Component({
  selector: 'app-feed-welcome',
  imports: [IonContent],
  template: `
    <ion-content class="night [--background:var(--color-brand)]">
      <div
        class="px-screen pt-[calc(var(--ion-safe-area-top)+0.75rem)] pb-[calc(var(--ion-safe-area-bottom)+2rem)] text-ink"
      >
        <button
          class="ms-auto -me-2 grid size-11 place-items-center"
          aria-label="Cerrar"
          (click)="overlay.dismiss()"
        >
          <img src="assets/images/feed-welcome/Close.svg" alt="" class="size-6" />
        </button>
        <h1 class="text-h1">CONOCE TU FEED</h1>
        <p class="mt-3 border-b border-line pb-6 text-ink-soft">
          En tu feed encontrarás toda tu actividad, así como retos nuevos, y puntos ganados por ser un buen
          ahorrador.
        </p>
        <ul class="mt-4 space-y-2">
          @for (item of samples; track item.picture) {
            <li class="row items-start">
              <img
                [src]="'assets/images/feed-welcome/' + item.picture + '.svg'"
                alt=""
                class="size-16 flex-none"
              />
              <span class="min-w-0">
                <b class="block text-label">{{ item.title }}</b>
                <span class="text-note text-ink-soft">
                  {{ item.text }}
                  @if (item.amount) {
                    <b class="text-hero-mark">{{ item.amount }}</b> hoy a las 11:20
                    <span class="mt-1 block"
                      >“Ahí te va lo que me prestaste, mil<br />gracias me salvaste la vida”</span
                    >
                  }
                </span>
              </span>
            </li>
          }
        </ul>
      </div>
    </ion-content>
  `,
  hostDirectives: [OwnModalDirective],
  host: { class: 'ion-page' },
})
export class FeedWelcomeComponent {
  protected readonly overlay = inject(OwnModalDirective);
  protected readonly samples: readonly { picture: string; title: string; text: string; amount?: string }[] = [
    { picture: 'Usuario_Tavlo', title: 'Mariana P.', text: 'te envío', amount: '$50.000' },
    { picture: 'Quib', title: 'Quib C. Andino', text: 'depositaste $950 ayer a las 15:16' },
    {
      picture: 'Mision_cumplida',
      title: '¡Felicitaciones, misión cumplida',
      text: 'Ahorra $50.000 en un mes',
    },
    { picture: 'Level_up', title: '¡Felicitaciones! Subiste de nivel', text: 'Llegaste a nivel 36' },
    { picture: 'Nuevo_Quib', title: 'Nuevo Quib disponible', text: 'Centro Andino plazoleta principal' },
  ];
}
