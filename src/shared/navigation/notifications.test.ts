/*
 * Checks that the page link is found in a tapped notification and in the launch arguments, and
 * that unreadable input yields none.
 */
import { expect, test } from 'vitest'
import { pageOfLaunch, pageOfTap } from './notifications'

test.each([
  ['dedidi/pages/order/orderList?status=8', 'dedidi/pages/order/orderList?status=8'],
  ['', undefined],
])('a notification for "%s" names %s', (page, link) => {
  const content = JSON.stringify({ page })
  expect(pageOfTap({ customContent: content })).toBe(link)
  expect(pageOfTap({ msg: { custom: content.replaceAll('"', '\\"') } })).toBe(link)
  // The slice drops the opening brace, so the page becomes a second key, after a value with a
  // comma in it.
  const clicked = `[XGPushClickedResult title = Sent, customContent = {"a":"1, 2",${content.slice(1)}, type = 1]`
  expect(pageOfLaunch(JSON.stringify({ 'tag.tpush.NOTIFIC': clicked }))).toBe(link)
})

test.each(['', 'selvane://pages', '{"startFrom":"x"}', '{"tag.tpush.NOTIFIC":"[]"}', 'null'])(
  'the app started with %s opens no further page',
  launch => {
    expect(pageOfLaunch(launch)).toBeUndefined()
  },
)
