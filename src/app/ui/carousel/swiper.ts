import { register, type SwiperContainer } from 'swiper/element';
import { Autoplay, FreeMode, Pagination } from 'swiper/modules';
import type { SwiperOptions } from 'swiper/types';

register();

/** Drawn in the theme. */
const BULLETS = {
  bulletClass: 'sliders-bullet',
  bulletActiveClass: 'slider-active-bullet',
  horizontalClass: 'slider-bullets-horiontal',
};

export function startCarousel(element: SwiperContainer, config: SwiperOptions): void {
  const pagination = typeof config.pagination === 'object' && { ...BULLETS, ...config.pagination };
  Object.assign(element, { modules: [Autoplay, FreeMode, Pagination], ...config, pagination });
  element.initialize();
}
