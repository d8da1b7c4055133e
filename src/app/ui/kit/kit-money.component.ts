import { Component } from '@angular/core';
import { CAROUSEL } from '../carousel/carousel-wrapper.directive';
import { MoneyComponent } from '../money/money.component';
import { KitSectionComponent } from './kit-section.component';

@Component({
  selector: 'app-kit-money',
  imports: [CAROUSEL, KitSectionComponent, MoneyComponent],
  host: { class: 'contents' },
  template: `
    <app-kit-section title="Montos">
      <div class="space-y-3 card p-5">
        <p class="text-display" [appMoney]="1250000.5"></p>
        <p class="text-h2" [appMoney]="1250000"></p>
      </div>
    </app-kit-section>

    <app-kit-section title="Carrusel">
      <swiper-container appCarouselWrapper [config]="{ pagination: { el: '#KitBullets' }, spaceBetween: 12 }">
        @for (slide of ['Ahorra', 'Paga', 'Envía']; track slide) {
          <swiper-slide
            ><p class="card p-5 text-center text-title">{{ slide }}</p></swiper-slide
          >
        }
      </swiper-container>
      <div id="KitBullets" class="mt-3"></div>
    </app-kit-section>
  `,
})
export class KitMoneyComponent {}
