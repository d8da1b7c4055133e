/**
 * A PNG of an element as it would stand without its parts `data-on-screen-only`, as a data URL.
 * WebKit blurs what has a filter there, and puts shadows beside their place: rings are outlines.
 */
export async function pictureOf(element: HTMLElement): Promise<string> {
  const { toPng } = await import('html-to-image');
  const copy = element.cloneNode(true) as HTMLElement;
  for (const part of copy.querySelectorAll('[data-on-screen-only]')) part.remove();
  const beside = document.createElement('div');
  beside.ariaHidden = 'true';
  beside.style.cssText = `position: fixed; left: 100vw; width: ${element.clientWidth}px`;
  beside.append(copy);
  element.after(beside);
  for (const animation of beside.getAnimations({ subtree: true })) animation.cancel();
  try {
    return await toPng(copy, {
      pixelRatio: 3,
      backgroundColor: '#ffffff',
      cacheBust: true,
      style: { margin: '0', filter: 'none' },
    });
  } finally {
    beside.remove();
  }
}
