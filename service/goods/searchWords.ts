import type { Family } from '../frame'

export const search: Family = {
  /** The service only counts what is searched for. */
  'POST /app/search/keyword/submit': () => null,
}
