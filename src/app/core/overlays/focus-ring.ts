/**
 * From a tap until the next Tab key nothing has the ring that shows where the keyboard is. An iPhone gives a tapped
 * button no focus, and takes one that it gets later from `keepFocus` for the keyboard's.
 */
export function hideFocusRing(): void {
  const { classList } = document.documentElement;
  document.addEventListener('pointerdown', () => classList.add('by-touch'), { capture: true });
  document.addEventListener('keydown', ({ key }) => key === 'Tab' && classList.remove('by-touch'));
}
