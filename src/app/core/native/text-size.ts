import { isNative } from './platform';

/** What the system's own font measures at the usual text size. */
const USUAL = 17;

/** An iPhone tells its text size only through this font; Android gives it to the web view by itself. */
export function followTextSize(): void {
  if (!isNative || !CSS.supports('font', '-apple-system-body')) return;
  const sample = document.head.appendChild(document.createElement('i'));
  sample.style.font = '-apple-system-body';
  const follow = (): void => {
    const size = parseFloat(getComputedStyle(sample).fontSize);
    document.documentElement.style.setProperty('--text-size', `${(100 * size) / USUAL}%`);
  };
  follow();
  // It may have changed meanwhile.
  document.addEventListener('visibilitychange', follow);
}
