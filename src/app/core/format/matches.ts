/** Without accents and capitals: "Perú" becomes "peru". */
const bare = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Whether a text, or any text of a record, holds what the customer searches for. */
export const matches = (value: unknown, search: string): boolean =>
  value !== null && typeof value === 'object'
    ? Object.values(value).some((inner) => matches(inner, search))
    : bare(String(value ?? '')).includes(bare(search.trim()));
