import { type QueryValues, writeRoute } from '@/container/route'

/** The address at which anybody's browser opens a page of the app. */
export const shareLink = (path: string, query: QueryValues) =>
  `${import.meta.env.VITE_WEB_HOST || location.origin}/h5/newApp/#${writeRoute(path, query)}`
