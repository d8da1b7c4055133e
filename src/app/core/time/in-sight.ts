/** Resolves once the page around an element has been drawn: what can wait does not hold it back. */
export async function inSight(element: Element): Promise<void> {
  do await new Promise(requestAnimationFrame);
  while (element.closest('.ion-page-invisible'));
  await new Promise((resolve) => setTimeout(resolve));
}
