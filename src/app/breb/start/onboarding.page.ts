import { Component, type ElementRef, inject, signal, viewChild } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { BREB } from '@core/navigation/pages/breb';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { TavloButtonComponent } from '@ui/button/button.component';
import { CAROUSEL } from '@ui/carousel/carousel-wrapper.directive';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import type { SwiperContainer } from 'swiper/element';
import { BreBPreferencesStore } from '../backend/bre-b-preferences.store';

const SLIDES = [
  {
    image: 'assets/images/bre-b/bre-b.png',
    title: '¿Qué es Bre-B?',
    text: 'Es el nuevo sistema de pagos inmediatos del Banco de la República, disponible 24/7.',
  },
  {
    image: 'assets/images/bre-b/clock-key.svg',
    title: 'Pagos en segundos',
    text: 'Envía y recibe dinero entre bancos o billeteras al instante, sin importar la entidad.',
  },
  {
    image: 'assets/images/bre-b/changed-key.svg',
    title: 'Usa llaves digitales',
    text: 'Identifica tu cuenta con tu cédula, celular, correo o un alias único.',
  },
  {
    image: 'assets/images/bre-b/cancelled-key.svg',
    title: 'Menos costos',
    text: 'Reduce costos al permitir transferencias inmediatas desde tu app bancaria.',
  },
];

/** What Bre-B is, for who comes for the first time. */
@Component({
  selector: 'app-init-bre-b',
  imports: [CAROUSEL, ContentComponent, FooterComponent, TavloButtonComponent, TavloHeaderComponent],
  templateUrl: './onboarding.page.html',
  host: { class: '[--color-canvas:var(--color-surface)] [--ion-background-color:var(--color-surface)]' },
})
export class OnboardingComponent {
  private readonly preferences = inject(BreBPreferencesStore);
  protected readonly moves = inject(Moves);

  protected readonly slides = SLIDES;
  protected readonly step = signal(0);
  private readonly carousel = viewChild.required<ElementRef<SwiperContainer>>('carousel');

  protected next = oneAtATime(async () => {
    if (this.step() < SLIDES.length - 1) return void this.carousel().nativeElement.swiper?.slideNext();
    // The guard of the next page reads it.
    await this.preferences.setFirstTime().catch(() => undefined);
    await this.moves.replace(BREB);
  });
}
