import { type Id, post } from './wrapper'

/** Tells the server which search has found something. */
export const saveSearch = post<unknown, { searchKeyword: string; siteId: Id }>('/app/search/keyword/submit')
