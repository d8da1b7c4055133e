import type { Type } from '@angular/core';

/** One pill of the home, and what stands below the pills while it is the chosen one. */
export interface HomeSection {
  /** The label, which is also the pill's element id. */
  name: string;
  /** The address of the icon, dark green. */
  url: string;
  /** Loads what it shows. */
  component: Type<unknown>;
  /** What analytics calls a tap on the pill. */
  event: string;
}

/** In the order of the pills; the first one is chosen at the start. */
export const HOME_SECTIONS: readonly HomeSection[] = [];
