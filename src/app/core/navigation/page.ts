import type { Signal } from '@angular/core';

/** A page that others open: its address is written once, and both sides are held to what it is given. */
export interface Page<Given extends object = object> {
  /** Without a slash in front. */
  readonly address: string;
  readonly given?: Given;
}

export const page = <Given extends object = Record<never, never>>(address: string): Page<Given> => ({
  address,
});

/** A page of the signed-in area. */
export const homePage = <Given extends object = Record<never, never>>(path: string): Page<Given> =>
  page(`dashboard-menu/home/${path}`);

/** What the component of a page declares: one input for each thing handed to it. */
export type Takes<Of> =
  Of extends Page<infer Given>
    ? { readonly [Name in keyof Given]-?: Signal<Given[Name] | undefined> }
    : never;

/** Nothing needs to be said of a page that needs nothing. */
export type Handed<Given extends object> =
  Record<never, never> extends Given ? [given?: Given] : [given: Given];

/** A page with what it is given, for tables: `...to(MAPS, { QUIB: true })` */
export const to = <Given extends object>(
  page: Page<Given>,
  ...[given]: Handed<Given>
): { page: Page; given?: object } => ({ page, given });
