import type { Route } from '@/container/route'

/**
 * Whether a hosted page leads back to one of the pages that say what became of a payment. Its word alone counts for
 * nothing: the server is asked first.
 */
export const isResultPage = ({ path }: Route) => /\/member\/pay\/(success2?|failed)$/.test(path)
