import type { Route } from '@/container/route'

/**
 * Whether a link of a hosted payment page opens one of our result pages. We don't trust the link: the server is asked
 * first.
 */
export const isResultPage = ({ path }: Route) => /\/member\/pay\/(success2?|failed)$/.test(path)
