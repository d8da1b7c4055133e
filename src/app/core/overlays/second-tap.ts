/**
 * The second tap of two counts for nothing: neither on the same button, nor on what the first tap has
 * brought under the finger. Only the digits of a keypad are struck as quickly as the customer likes.
 */
export function ignoreSecondTaps(): void {
  const shield = document.createElement('div');
  shield.className = 'tap-shield';
  // A tap elsewhere would take the keyboard from the field that has it.
  shield.addEventListener('mousedown', (event) => event.preventDefault());
  document.body.append(shield);
  const cover = ({ target, detail, clientX, clientY }: MouseEvent): void => {
    const isTap = detail > 0; // the keyboard clicks too
    if (!isTap || !(target as Element).closest('button:not([padKey=""]), a')) return;
    shield.style.translate = `${clientX}px ${clientY}px`;
    shield.animate({ pointerEvents: ['auto', 'auto'] }, 300);
  };
  document.addEventListener('click', cover, { capture: true });
}
