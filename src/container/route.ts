/** The values behind a route's "?", as a page's load hook gets them. */
export type Query = Record<string, string>

/** The values that a caller gives; what is undefined stays out of the route. */
export type QueryValues = Record<string, string | number | boolean | null | undefined>

/**
 * The one place that writes a route. Each value is percent-encoded here, once; neither the caller nor the
 * opened page encodes or decodes anything.
 */
export function writeRoute<const Path extends string>(
  path: Path,
  query: QueryValues = {},
): Path | `${Path}?${string}` {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
  return pairs.length ? `${path}?${pairs.join('&')}` : path
}

export interface Route {
  path: string
  query: Query
}

/** The one place that reads a route, our own and those that come from outside. */
export function readRoute(route: string): Route {
  const [path = '', ...rest] = route.split('?')
  const query: Query = {}
  for (const pair of rest.join('?').split('&')) {
    const at = pair.indexOf('=')
    const name = at < 0 ? pair : pair.slice(0, at)
    if (name) query[decode(name)] = at < 0 ? '' : decode(pair.slice(at + 1))
  }
  return { path: path.startsWith('/') || !path ? path : `/${path}`, query }
}

/** A text that can't be decoded stays as it is. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
