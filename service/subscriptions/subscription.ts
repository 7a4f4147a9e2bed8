/*
 * Lets members order, see, annotate, close and remove their subscriptions, and read what these
 * found. Ordering only opens a payment and notes it as `order`; the status and the term change
 * later, when `pay` in the steps handles that payment. Handlers reach existing subscriptions
 * through `own` and `find`, which keep to the calling member and leave out what was never paid.
 * Refusals are thrown in three languages.
 */
import { PayType, SubscriptionStatus } from '../../src/api/codes'
import type { PageQuery } from '../../src/api/paged'
import type {
  SubscribedTerm,
  SubscriptionConfig,
  SubscriptionMatch,
  SubscriptionRecord,
  SubscriptionRequest,
} from '../../src/api/subscription'
import type { Id } from '../../src/api/wrapper'
import { type Caller, type Family, Refusal } from '../frame'
import { goodById, smallPictureOf } from '../goods/index'
import { logoOf, siteById } from '../goods/sites'
import { newId, newNumber } from '../numbers'
import { listPage } from '../pages'
import { closePayment, openPayment, paymentOf } from '../payments/rules'
import { move } from '../progress/move'
import { begin, begunAt } from '../progress/thing'
import type { State } from '../state'
import { wordsIn } from '../texts'
import { beijingTime } from '../time'
import { byKeyword, byLink, bySeller, freeUsesLeft, planOf, plans, type Subscription } from './rules'

export function subscription(state: State): Family {
  /** One that was never paid is in no list. */
  const own = (member: number) =>
    state.subscriptions.filter(
      ({ owner, status }) => owner === member && status !== SubscriptionStatus.unpaid,
    )

  // Gives the stored object itself, so callers change the state by writing to it. A subscription
  // that is unpaid or belongs to someone else is refused just like an unknown id.
  function find(member: number, isMeant: (subscription: Subscription) => boolean): Subscription {
    const subscription = own(member).find(isMeant)
    if (!subscription)
      throw new Refusal(['This subscription is gone', '该订阅不存在', '登録が見つかりません'])
    return subscription
  }

  const recordOf = (one: Subscription, { language }: Caller): SubscriptionRecord => {
    // Each stored plan code has to stay in `plans`: if one were taken out, the records of
    // subscriptions that have it would fail here.
    const { comboCode, comboDay, comboPrice } = planOf(one.plan)!
    const { search } = one
    // The order of the fields counts: `siteId` and `subscribeType` come after `...search`, so that
    // numbers replace what the form sent, perhaps as text. Where `from` or `until` is missing, the
    // time at which the subscription began stands in.
    return {
      id: one.id,
      subscribeNo: one.sn,
      subscribeStatus: one.status,
      ...search,
      siteId: Number(search.siteId),
      siteName: wordsIn(language, siteById(Number(search.siteId))!.name),
      siteIcon: logoOf(Number(search.siteId)),
      subscribeType: Number(search.subscribeType),
      remark: one.remark,
      comboId: comboCode,
      comboDay,
      comboPrice,
      pushCount: one.found.length,
      subEffectiveTime: beijingTime(one.from ?? begunAt(one)),
      subExpirationTime: beijingTime(one.until ?? begunAt(one)),
    }
  }

  return {
    'GET /app/member/subscribe/getComboInfo': (_, { account: { member } }): SubscriptionConfig => ({
      comboConfig: plans,
      keywordFreeNum: freeUsesLeft(state, member.id, byKeyword),
      sellerFreeNum: freeUsesLeft(state, member.id, bySeller),
      baseConfig: [1, 2, 3, 125],
    }),

    /** A new one is asked for with its search, the others with their whole record. */
    'POST /app/member/subscribe/submit'(request: SubscriptionRequest, { account: { member } }) {
      // The plan and the free uses are checked before a payment is opened, so a request refused
      // for either leaves nothing behind.
      const plan = planOf(request.comboCode)
      if (!plan) throw new Refusal(['Please choose a plan', '请选择订阅套餐', 'プランを選択してください'])
      const kind = Number(request.subscribeType)
      // Links have no free plan at all. Words and sellers have three free uses each, counted
      // apart, and the third paid one leaves 0.
      if (!plan.comboPrice && (kind === byLink || !freeUsesLeft(state, member.id, kind)))
        throw new Refusal([
          'You have no free subscriptions left. Please choose another plan',
          '免费订阅次数已用完，请选择其他套餐',
          '無料登録の回数を使い切りました。別のプランをお選びください',
        ])
      // A free plan gets a payment as well, of 0 yen: activation and the count of free uses both
      // hang on its being paid.
      const { sn: payment } = openPayment(state, { type: PayType.subscription, owner: member.id })
      // The chosen plan waits here. A known subscription keeps its old `plan` until the payment is
      // made, so giving up changes nothing about it.
      const order = { payment, plan: plan.comboCode }
      if (request.subscribeMode === 0) {
        // The fields are picked by name, so whatever else the request carries doesn't get into the
        // stored search.
        const { subscribeType, siteId, keywords, sellerName, sellerId, proUrl } = request
        const { blockedWords, minPrice, maxPrice, remark } = request
        // Stored without `from` and `until`, which come with the payment. Until then the status
        // keeps it out of `own`, and so out of all lists.
        state.subscriptions.push({
          ...begin('subscription', newNumber(state), member.id, SubscriptionStatus.unpaid),
          id: newId(state),
          search: {
            subscribeType,
            siteId,
            keywords,
            sellerName,
            sellerId,
            proUrl,
            blockedWords,
            minPrice,
            maxPrice,
          },
          remark,
          plan: plan.comboCode,
          found: [],
          order,
        })
      } else {
        // Renewing and reviving both come here. Which of the two it is doesn't depend on the mode:
        // `pay` decides by the status at the time of payment.
        const known = find(member.id, ({ id }) => id === Number(request.id))
        // A subscription has one order at most. An earlier one that is still unpaid is closed
        // first; otherwise its payment would stay open with no subscription pointing to it.
        if (known.order) closePayment(state, paymentOf(state, known.order.payment))
        known.order = order
        // An empty remark keeps the old one; `modifyRemark` is the way to clear it.
        known.remark = request.remark || known.remark
      }
      return { payOrderSn: payment, orderSumPrice: plan.comboPrice }
    },

    'POST /app/member/subscribe/subscribeInfoPage': (query: PageQuery, caller) => {
      // `map` has made a new array, so reversing it puts the latest first without turning round
      // the state.
      const records = own(caller.account.member.id).map(one => recordOf(one, caller))
      return listPage(records.reverse(), query)
    },

    'GET /app/member/subscribe/detail': ({ id }: { id: string }, caller) =>
      recordOf(
        find(caller.account.member.id, one => one.id === Number(id)),
        caller,
      ),

    'POST /app/member/subscribe/modifyRemark'(
      { subscribeNo, remark }: { subscribeNo: string; remark: string },
      { account },
    ) {
      // Taken as sent, so an empty text does clear the remark here.
      find(account.member.id, ({ sn }) => sn === subscribeNo).remark = remark
    },

    'GET /app/member/subscribe/closeSubscribe'({ subscribeNo }: { subscribeNo: string }, { account }) {
      const one = find(account.member.id, ({ sn }) => sn === subscribeNo)
      // Closing one that has already ended does nothing. `until` stays as it was, but days that
      // were left don't count later: a revived subscription starts from its payment.
      if (one.status === SubscriptionStatus.active) move(state, one, SubscriptionStatus.ended)
    },

    'GET /app/member/subscribe/remove'({ id }: { id: string }, { account }) {
      const gone = find(account.member.id, one => one.id === Number(id))
      // Closed before the subscription goes, since afterwards nothing would lead from it to the
      // payment. Its free use stays counted in `freeSubscriptions`.
      if (gone.order) closePayment(state, paymentOf(state, gone.order.payment))
      // This puts a new array in the state, so code that holds on to the old one would still see
      // the removed subscription.
      state.subscriptions = state.subscriptions.filter(one => one !== gone)
    },

    /** The goods that were found, the newest first. */
    'POST /app/member/subscribe/list'(
      query: PageQuery & { keyword?: string; subscribeType: Id },
      { account },
    ) {
      // Without a keyword the term is empty, and every text includes that, so all subscriptions of
      // the wanted type match.
      const term = query.keyword ?? ''
      // The term is compared with what the subscription looks for, not with the names of the
      // goods. Finds of all matching subscriptions are then mixed and sorted by time, so a good
      // that two of them found appears twice.
      const matches = own(account.member.id)
        .filter(
          ({ search }) =>
            (!query.subscribeType || Number(search.subscribeType) === Number(query.subscribeType)) &&
            [search.keywords, search.sellerName, search.proUrl].some(text => text.includes(term)),
        )
        .flatMap(({ search, found }) => found.map(match => ({ ...match, search })))
        .sort((one, other) => other.at - one.at)
        .map(({ goodId, at, search }): SubscriptionMatch => {
          // Only the id is stored with a find, so name and price are those the good has now. The
          // good must still be in the state.
          const good = goodById(state.goods, goodId)!
          return {
            proUrl: good.url,
            proImage: smallPictureOf(good),
            proName: good.title[2],
            keywords: Number(search.subscribeType) === byLink ? search.proUrl : search.keywords,
            sellerName: search.sellerName,
            proPrice: good.yen,
            createTime: beijingTime(at),
            siteIcon: logoOf(good.site),
          }
        })
      return listPage(matches, query)
    },

    'GET /app/member/subscribe/getSubscribeSearch': (
      { subscribeType }: { subscribeType: string },
      { account },
    ): SubscribedTerm[] =>
      own(account.member.id)
        .filter(({ search }) => Number(search.subscribeType) === Number(subscribeType))
        .map(({ search: { keywords, sellerName, proUrl } }) => ({ keyword: keywords, sellerName, proUrl })),
  }
}
