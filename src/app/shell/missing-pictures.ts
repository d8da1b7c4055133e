import { BLANK } from '@core/format/blank';

/** A picture that does not come leaves its place empty; one with an `alt` leaves that. */
export function leaveMissingPicturesOut(): void {
  const leaveOut = ({ target }: Event): void => {
    if (target instanceof HTMLImageElement && !target.alt && target.src !== BLANK) target.src = BLANK;
  };
  document.addEventListener('error', leaveOut, { capture: true });
}
