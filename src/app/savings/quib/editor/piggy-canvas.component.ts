import { Component, type ElementRef, inject, viewChild } from '@angular/core';
import type { QuibAccessory } from '@core/backend/savings/quib.types';
import { UtilsProvider } from '@core/device/utils.provider';
import { PORTRAIT } from '../portrait';
import { tintOf } from './look';

/** The piggy as it is dressed, as sharp as the screen is long. */
@Component({
  selector: 'app-piggy-canvas',
  template: `
    <canvas
      #canvas
      role="img"
      aria-label="Tu marrano"
      class="absolute inset-x-0 top-0 h-[calc(100%-2.5rem)] w-full object-contain object-bottom"
      [width]="size.imgWidth"
      [height]="size.imgHeight"
    ></canvas>
  `,
  host: { class: 'relative block min-h-0 flex-1' },
})
export class PiggyCanvasComponent {
  private readonly utils = inject(UtilsProvider);
  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');

  protected readonly size = sizeOn(innerWidth * this.utils.Ratio);

  /** All pictures first: no look is seen half dressed. */
  async draw(layers: QuibAccessory[]): Promise<void> {
    const { imgWidth: width, imgHeight: height } = this.size;
    const pictures = await Promise.all(
      layers.map((layer) => this.utils.getImage(layer.accessory_hash, tintOf(layer), { width, height })),
    );
    const context = this.canvas().nativeElement.getContext('2d')!;
    context.clearRect(0, 0, width, height);
    for (const picture of pictures) context.drawImage(picture, 0, 0, width, height);
  }

  /** A data address. */
  portrait = (background?: string): Promise<string> =>
    this.utils.transparentTo(this.canvas().nativeElement.toDataURL(), background, {
      ...PORTRAIT,
      ...this.size,
    });
}

function sizeOn(length: number) {
  return {
    imgWidth: Math.round(length),
    imgHeight: Math.round((length * PORTRAIT.height) / PORTRAIT.width),
  };
}
