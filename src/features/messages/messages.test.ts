/*
 * Checks how the server's statuses are merged into the starting channels, and which page a message
 * leads to. The language is set before the tests are declared, because the expected names and tips
 * are the English ones.
 */
import { expect, test } from 'vitest'
import { setLanguage } from '@/common/i18n'
import { channelsAtStart, withStatus } from './channels'
import { subjectOf } from './useMessages'

await setLanguage('en')

test('each channel follows what the server says of it; those that it leaves out stay as they were', () => {
  // The statuses with the types '' and '1' must change nothing: withStatus skips the chat's empty
  // type, and the notices have the number 1, not a text.
  const channels = withStatus(channelsAtStart(), [
    { messageType: 'ANNOUNCEMENT', hasUnread: true, latestTitle: 'New markets' },
    { messageType: 'ORDER_PROGRESS', hasUnread: false, latestTitle: 'Bought' },
    { messageType: '', hasUnread: false, latestTitle: 'Not the chat' },
    { messageType: '1', hasUnread: true, latestTitle: 'Not the notices' },
    { messageType: 'LEAVE_MESSAGE', hasUnread: true, latestTitle: 'An answer' },
  ])
  // A channel without a dot shows false here in place of its tip, so the title 'Bought' isn't
  // compared.
  expect(channels.map(({ type, name, isDot, tip, page }) => [type, name, isDot && tip, page])).toEqual([
    ['ANNOUNCEMENT', 'Announcement', 'New markets', undefined],
    ['', 'Vorni Online', 'Your customer service has written to you', '/member/home/kefu'],
    ['ORDER_PROGRESS', 'Order Progress', false, undefined],
    [
      'PACKAGE_TRACKING',
      'Package Tracking',
      'Shipping, consolidation and anything unusual in the warehouse',
      undefined,
    ],
    [
      'SUBSCRIPTION_REMINDER',
      'Subscription Reminder',
      'There is news on your keywords and new goods',
      undefined,
    ],
    [
      'AUCTION_NOTIFICATION',
      'Auction Notification',
      'Your bids, refunds and other news of the auctions',
      undefined,
    ],
    [1, 'Announcement', false, undefined],
    ['LEAVE_MESSAGE', 'Message Ticket', 'An answer', '/dedidi/pages/leave-message/index'],
  ])
})

const details = '/dedidi/pages/order/orderDetails'
// With both ids, sourceId wins; an empty one falls through to sourceId2. Without either, or with a
// type other than 2, there is no subject.
test.each([
  [{ type: 2, sourceId: '740', sourceId2: 5 }, [`${details}/orderDetails`, '740']],
  [{ type: 2, sourceId: '', sourceId2: 5 }, [`${details}/orderDetails2`, 5]],
  [{ type: 2, sourceId: '' }, undefined],
  [{ type: 1, sourceId: '740' }, undefined],
])('a message with %o leads to %o', (message, subject) => {
  expect(subjectOf(message)).toEqual(subject)
})
