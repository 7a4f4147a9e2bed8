import { expect, test } from 'vitest'
import { tabOf } from './useOrderList'

/**
 * Two tabs share status 6: the supplement tab is found by its flag, and without the flag the last
 * match wins, so "sent" has to come after it.
 */
const tabs = [
  { name: 'all', statuses: [] },
  { name: 'supplement', statuses: ['6'], isReplenished: true },
  { name: 'sent soon', statuses: ['3', '4', '5'] },
  { name: 'sent', statuses: ['6'] },
]

test.each([
  [{ id: '3,4,5' }, 'sent soon'],
  [{ id: '6' }, 'sent'],
  [{ id: '6', isReplenished: '1' }, 'supplement'],
  [{ isReplenished: '1' }, 'supplement'],
  [{ id: '0', isReplenished: '0' }, 'all'],
  [{ id: '4' }, 'all'],
  [{}, 'all'],
])('%o opens the tab "%s"', (query, name) => {
  expect(tabs[tabOf(tabs, query)]!.name).toBe(name)
})
