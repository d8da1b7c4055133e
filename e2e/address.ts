import { params } from '../src/app/core/navigation/page-params.ts';

/** A page with its parameters, as the application hands them on: records as JSON text. */
export const address = (page: string, values: Record<string, unknown>): string =>
  `${page}?${new URLSearchParams(params(values))}`;
