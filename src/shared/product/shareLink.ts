import { type QueryValues, writeRoute } from '@/container/route'

/** More letters don't fit into a code. */
const MOST = 2953

/** The address at which anybody's browser opens a page of the app. */
export function shareLink(path: string, query: QueryValues): string {
  const link = `${import.meta.env.VITE_WEB_HOST || location.origin}/h5/newApp/#${writeRoute(path, query)}`
  return link.length > MOST ? shorter(link) : link
}

/** Japanese letters in a shop's address were encoded before. Encoded only once they take little more than half the space. */
function shorter(link: string): string {
  const once = link.replace(/%25(?=[89A-F][\dA-F])/gi, '%')
  try {
    decodeURIComponent(once)
    return once
  } catch {
    return link // the shop doesn't encode as others do
  }
}
