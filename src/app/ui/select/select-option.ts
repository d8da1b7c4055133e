export interface SelectOption<Value extends string | number = string | number> {
  value: Value;
  title: string;
  /** Of the element, where each option stands on the page. */
  id?: string;
  /** A small round picture: the flag of a country. */
  image?: string;
  /** Stands at the end of the row and is searched as well: the calling code of a country. */
  helper?: string;
}
