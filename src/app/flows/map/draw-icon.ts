import { imageFile } from './point-image.pipe';

/** In pixels of the screen, which has two for each of the page. */
const SIZE = 72;
const RING = 4;
const SHADOW = 12;

/** The icon of a point in a white ring. */
export async function drawIcon(name: string): Promise<ImageData> {
  const image = new Image(SIZE, SIZE);
  image.src = imageFile(name);
  await image.decode();

  const edge = RING + SHADOW;
  const side = SIZE + 2 * edge;
  const canvas = new OffscreenCanvas(side, side).getContext('2d')!;
  Object.assign(canvas, { fillStyle: 'white', shadowColor: 'rgb(0 43 36 / 0.2)', shadowBlur: SHADOW });
  canvas.arc(side / 2, side / 2, SIZE / 2 + RING, 0, 2 * Math.PI);
  canvas.fill();
  canvas.shadowBlur = 0;
  canvas.drawImage(image, edge, edge, SIZE, SIZE);
  return canvas.getImageData(0, 0, side, side);
}
