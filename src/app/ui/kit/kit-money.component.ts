import { Component } from '@angular/core';
import { CAROUSEL } from '../carousel/carousel-wrapper.directive';
import { FloatSmallPipe } from '../money/float-small.pipe';
import { MoneyComponent } from '../money/money.component';
import { KitSectionComponent } from './kit-section.component';

@Component({
  selector: 'app-kit-money',
  imports: [CAROUSEL, FloatSmallPipe, KitSectionComponent, MoneyComponent],
  host: { class: 'contents' },
  template: `
    <app-kit-section title="Montos">
      <div class="space-y-3 card p-5">
        <p class="text-display" [appMoney]="1250000.5"></p>
        <p class="text-h2" [appMoney]="1250000"></p>
        <p class="money" [innerHTML]="1234567.5 | floatsmall: 32 : 22"></p>
        <p class="money" [innerHTML]="1234.5 | floatsmall: 14 : 10 : true : 'gray'"></p>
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
