import { numero } from './money';

/** Shows a text from outside as it is, whatever markup it holds; nothing when there is none. */
export const escapeMarkup = (text: unknown): string =>
  String(text ?? '').replace(/[&<>"']/g, (mark) => `&#${mark.charCodeAt(0)};`);

/** "Hola %name%": a placeholder without a value stays; numbers are written the Colombian way. */
export const fillPlaceholders = (
  text: string | null | undefined,
  values: Record<string, unknown>,
  write: (value: unknown) => string = String,
  writeNumber: (value: number) => string = numero,
): string =>
  (text ?? '').replace(/%([\w|]+)%/g, (placeholder, name: string) => {
    const value = values[name];
    return value ? write(typeof value === 'number' ? writeNumber(value) : value) : placeholder;
  });
