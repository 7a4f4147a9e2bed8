import type { Family } from '../frame'
import { filterEntries } from './filters'

/** What belongs to a search beside the goods. */
export const search: Family = {
  /** The service only counts what is searched for. */
  'POST /app/search/keyword/submit': () => null,
  'GET /app/dictBiz/list': filterEntries,
}
