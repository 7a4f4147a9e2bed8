/*
 * Checks which ways offeredWays lets through and in what order, by changing a few flags of an
 * order that allows everything.
 */
import { expect, test } from 'vitest'
import { offeredWays, Way } from './ways'

const all = {
  CanWeixinPay: 1,
  CanAlipayPay: 1,
  CanUnionPay: 1,
  CanCardPay: 1,
  CanBalancePay: 1,
  IsUseBalance: 1,
  CanPayPal: 1,
}
const phone = { hasBalance: true, isFirst: false, hasApps: true }

// Without apps WeChat goes but Alipay stays. A missing flag closes a way just as 0 does.
test.each([
  [{}, {}, [Way.weChat, Way.alipay, Way.unionPay, Way.card, Way.balance, Way.payPal]],
  [{}, { hasApps: false, isFirst: true }, [Way.alipay, Way.unionPay, Way.newCard, Way.balance, Way.payPal]],
  [{}, { hasBalance: false }, [Way.weChat, Way.alipay, Way.unionPay, Way.card]],
  [{ IsUseBalance: 0, CanCardPay: 0, CanAlipayPay: undefined }, {}, [Way.weChat, Way.unionPay, Way.payPal]],
])('with %j on %j these ways are offered: %j', (flags, where, ways) => {
  // Compares the codes as a list, so a changed order of the rows fails too.
  expect(offeredWays({ ...all, ...flags }, { ...phone, ...where }).map(({ keyValue }) => keyValue)).toEqual(
    ways,
  )
})
