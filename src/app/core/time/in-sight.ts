/** Resolves once the page or modal around an element has been drawn: what can wait does not hold it back. */
export async function inSight(element: Element): Promise<void> {
  do await new Promise(requestAnimationFrame);
  while (element.isConnected && element.closest('.ion-page-invisible, .overlay-hidden'));
  await new Promise((resolve) => setTimeout(resolve));
}
