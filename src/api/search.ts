import { type Id, post } from './wrapper'

/** Tells the server what was searched for with success. */
export const saveSearch = post<unknown, { searchKeyword: string; siteId: Id }>('/app/search/keyword/submit')
