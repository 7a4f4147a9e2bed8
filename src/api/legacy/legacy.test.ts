/*
 * Checks the older API calls against a faked `fetch`: what each one sends, and what its caller and
 * the member get back. Most calls are rows of one table, and each row is run with three reply
 * codes in turn. `reply` queues an answer with a message of its own, `outcome` makes the call and
 * sums up the result in a few words, and `sent` reads the last request back from the mock. These
 * helpers share the mock, the message counter, the list of dialogs and the page's DOM, so calls
 * have to run one after another. Behaviour that doesn't fit the table has its own tests below it.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { questions } from '@/container/dialogs'
import { pages } from '@/container/pages'
import { HandledReply, UntoldFailure } from '@/request/failures'
import { NetworkFailure } from '@/request/httpClient'
import * as addresses from './addresses'
import * as delivery from './delivery'
import * as favourites from './favourites'
import * as member from './member'
import * as notices from './notices'
import * as orders from './orders'
import * as payment from './payment'
import * as products from './products'
import * as sites from './sites'
import { FastAdd } from './tempCartHelper'
import { aliyunTranslateApi } from './translation'
import * as wallet from './wallet'

/**
 * Stands in for `fetch`, so no test reaches a network. Its recorded calls are what `sent` reads.
 */
const server = vi.fn<(address: string, request: RequestInit) => Promise<Response>>()
/**
 * Never reset between tests: a toast left in the DOM by an earlier call then can't be mistaken for
 * the one under test.
 */
let lastMessage = 0

/** Sets the server's next reply, with a message of its own. Answers the message. */
function reply(fields: object): string {
  // The counter goes up before it is used, so the first text is `message 1`.
  const msg = `message ${++lastMessage}`
  // Queued for one request only. `fields` is spread last, so a test could replace `msg`, but the
  // answered text would then no longer match.
  server.mockResolvedValueOnce(Response.json({ msg, ...fields }))
  return msg
}

/** Method, path and fields of the last request, without those that every request carries. */
function sent() {
  // Only the latest request is seen, so call this right after the request in question. The `!`
  // relies on at least one request having been made.
  const [address, { method, body }] = server.mock.lastCall!
  // The base serves only to let `URL` parse an address without a host; it never shows up in the
  // result.
  const { pathname, searchParams } = new URL(address, 'http://server')
  // Some commands are named by the parameter `t`, the others by their path. This has to be read
  // before `t` is deleted below, because for a GET `fields` is the same object as `searchParams`.
  const command = searchParams.get('t')
  // A POST carries its fields form-encoded in the body, while its command may still stand in the
  // address.
  const fields = method === 'POST' ? new URLSearchParams(String(body)) : searchParams
  // `membertoken` stays in, so the expectations have to name it.
  for (const common of ['t', 'lang']) fields.delete(common)
  // Gives the spelling of the table: `?t=AddressDel` for a command, or `Purchasing/WxPay` for a
  // path without its leading slash.
  const path = command ? `?t=${command}` : pathname.slice(1)
  return { call: `${method} ${path}`, fields: Object.fromEntries(fields) }
}

/**
 * Compares the whole text, not a part of it: `message 1` must not be found in a toast that says
 * `message 12`.
 */
const isShown = (text: string) =>
  [...document.querySelectorAll('.van-toast__text')].some(toast => toast.textContent === text)

/** What the caller gets, in the words of the table below. */
async function outcome(call: () => Promise<unknown>, code: number): Promise<string> {
  // The dialogs module keeps this list for the whole run, so it is emptied in place before each
  // call.
  questions.length = 0
  // `datas` is a recognisable string, so that a call which unwraps the list can be told from one
  // that answers the whole reply.
  const msg = reply({ code, datas: 'the list' })
  const result = await call().then(
    value => {
      // `undefined` becomes `done`, the unwrapped string `list`.
      if (value === undefined || value === 'the list') return value ? 'list' : 'done'
      // The faked reply has `code`, `msg` and `datas` but no `data`; a value with `data` is
      // therefore the response around it.
      return (value as { data?: unknown }).data ? 'response' : 'reply'
    },
    (failure: Error) => {
      // However a call rejects, the server's message has to survive in the error. A mismatch
      // throws here and fails the test instead of becoming an outcome.
      expect(failure.message).toBe(msg)
      return failure instanceof HandledReply
        ? 'stop'
        : failure instanceof UntoldFailure
          ? 'refusal'
          : 'failure'
    },
  )
  // Vue renders a new toast only on its next update; without this wait the DOM would be searched
  // too early.
  await nextTick()
  // Parts that don't apply are `false` and drop out. A handled refusal with a toast but no dialog
  // gives `stop+toast`, a plain success just `reply`.
  return [result, isShown(msg) && 'toast', questions.some(({ asked }) => asked.text === msg) && 'dialog']
    .filter(Boolean)
    .join('+')
}

// Runs before every test, so each starts with one known member and no leftovers.
beforeEach(() => {
  // Clears whatever an earlier test or the code under test has stored, before the token is put
  // back.
  localStorage.clear()
  // The token is stored as JSON, hence the inner quotes; the requests carry it without them.
  localStorage.setItem('membertoken', '"token"')
  // Drops unused replies and lasting behaviour, such as the permanent rejection that one of the
  // tests below sets up.
  server.mockReset()
  vi.stubGlobal('fetch', server)
})

// What a reply with the codes 1, 5 (the call's own) and 0 (a common one) leads to.
const silent = 'reply stop stop+dialog'
/**
 * `stop` is a `HandledReply`: the member has been told or nothing needs saying, and the caller
 * should simply end.
 */
const told = 'reply stop+toast stop+dialog'
/**
 * `refusal` is an `UntoldFailure`: no toast has appeared, so telling the member is left to the
 * caller.
 */
const refused = 'reply refusal stop+dialog'
/**
 * Unchecked calls give code 0 no dialog of its own; it ends exactly like code 5.
 */
const toldUnchecked = 'reply stop+toast stop+toast'
const silentUnchecked = 'reply stop stop'
const any = 'reply reply reply'
/**
 * The caller gets every code except the common one, which still opens the dialog.
 */
const anyChecked = 'reply reply stop+dialog'
/**
 * Success hands over the response, with the reply under `data`.
 */
const response = 'response stop+toast stop+dialog'
/**
 * The message is shown on success too. Rows that match none of these constants write their three
 * outcomes out.
 */
const alwaysTold = 'response+toast stop+toast stop+dialog'

/**
 * Paging defaults that several lists share. Field strings are parsed before they are compared, so
 * the order of their parts doesn't matter.
 */
const page = 'curr=1&limit=10'
/**
 * The five fields that the older and the newer delivery choice have in common; rows for the older
 * one append `isjiagu`.
 */
const express = 'ids=&expressid=0&shenbaotype=0&useinte=0&adsid=0'
const express2 = `${express}&usecoupon=0&couponstr=[]&optional=0&opids=&declarestr=`
/**
 * Made-up input for two wallet calls that rename it differently: `password` goes out as `PassWord`
 * in one and as `AccountPassword` in the other.
 */
const secret = { email: 'a@b.c', code: '12', password: 'p', password1: 'q' }

/** The contract with the server: each request with its fields, what becomes of the replies, and its call. */
// prettier-ignore
const contract: [request: string, fields: string, outcomes: string, call: () => Promise<unknown>][] = [
  ['POST Purchasing/SetPurchaseBrowseRecord2', 'itemID=7&itemname=n&picture=p&url=&minprice=&siteicon=&platform=', 'done done done+dialog', () => favourites.addBrowseRecord(7, 'n', 'p')],
  ['GET Purchasing/DeletePurchaseBrowseRecord', 'recordID=&alldel=1', told, () => favourites.delBrowseRecord()],
  ['POST Purchasing/SetPurchaseCollection2', 'itemid=7,8&itemname=&site=&url=&minprice=&siteicon=&picture=&iscollection=0', alwaysTold, () => favourites.updateCollect({ itemid: '7,8', iscollection: 0 })],
  ['POST Purchasing/SetPurchaseMemberCollection', 'iscollection=0&goodnumber=0&badnumber=0&successnumber=0&salerid=&name=&picture=&site=', silent, () => favourites.getSetPurchaseMemberCollectionApi({})],
  ['GET Purchasing/GetMemberCollectionList', `${page}&orderby=0&site=&search=k`, silent, () => favourites.getGetMemberCollectionListApi({ keyword: 'k' })],
  ['GET Elasticsearch/GetPurchaseBrowseList2', page, silent, () => favourites.getPurchaseBrowseListApi({})],

  ['POST ?t=AddressDel', 'id=7', 'reply+toast stop+toast stop+dialog', () => addresses.deleteAddress(7)],

  ['GET Purchasing/GetPurchaseSiteDetails', 'id=7', silent, () => sites.getSiteDetail(7)],
  ['GET Purchasing/GetAllPurchaseSite', '', 'list stop stop+dialog', () => sites.getSiteList()],
  ['GET Purchasing/GetSiteClassList', 'type=site', toldUnchecked, () => sites.getSiteClassList({})],

  ['GET Purchasing/ChooeseExpressMoreInit', `${express}&isjiagu=1`, silent, () => delivery.chooeseExpressInit({ isjiagu: 1 })],
  ['GET Purchasing/ChooeseExpressMore', `${express}&isjiagu=0`, silent, () => delivery.submitExpressMore({})],
  ['GET Purchasing/ChooeseExpressMoreInit3', express2, refused, () => delivery.chooeseExpressMoreInit2({})],
  ['GET Purchasing/ChooeseExpressMore3', express2, told, () => delivery.submitExpressMore2({})],
  ['GET Purchasing/QueryHscodeDatas', '', response, () => delivery.QueryHscodeDatasApi()],
  ['GET Purchasing/QueryHscodeDatas2', '', response, () => delivery.QueryHscodeDatas2Api()],
  ['GET Purchasing/GetShipmentTrackingInfo', 'PackageNo=P1', told, () => delivery.getShipmentTrackingInfo('P1')],
  ['GET Purchasing/ShippingCalculator', 'cry=9&weight=2', told, () => delivery.shippingCalculator({ cry: 9, weight: 2 })],
  ['GET Purchasing/JudgeCommodityPrice', 'packagenos=', any, () => delivery.judgeCommodityPrice({})],

  ['GET Purchasing/WxPay', 'id=7', told, () => payment.wxPay(7)],
  ['GET Purchasing/AliPay', 'id=7', told, () => payment.alipay(7)],
  ['GET Purchasing/GetPayHandleLastMore', 'ids=7,8', toldUnchecked, () => payment.getPayHandleLastMore('7,8')],
  ['GET Purchasing/GetPayHandleLastMore2', 'id=7', toldUnchecked, () => payment.getPayHandleLastMore2(7)],
  ['GET Purchasing/GetPayHandleContinue', 'orderid=', response, () => payment.GetPayHandleContinueApi({})],
  ['GET Purchasing/GetPurchasePayCoupon', 'oids=0&expressid=0&count=1&carttype=1', refused, () => payment.getPurchasePayCoupon({ oids: 'a', expressid: 3 })],
  ['GET Purchasing/GetPurchasePayCoupon', 'oids=a&expressid=&count=2&carttype=1', refused, () => payment.getPurchasePayCoupon({ oids: 'a', count: 2 })],
  ['POST ?t=UpdateWxResponse', 'id=7&BGinitalResponse=raw', silent, () => payment.updateWxResponse(7, 'raw')],
  ['POST ?t=H5Pay', 'id=7', told, () => payment.H5Pay(7)],
  ['POST ?t=MinWxPay1', 'id=7', told, () => payment.MinWxPay(7)],
  ['POST ?t=CheckBalancePay', 'id=7', any, () => payment.CheckBalancePay(7)],
  ['POST ?t=BalancePay', 'id=7', anyChecked, () => payment.BalancePay(7)],

  ['POST ?t=WxReg', 'openId=U1', 'refusal refusal stop+dialog', () => member.signInByLine({ openId: 'U1' })],
  ['GET Purchasing/PurchaseSignIn', '', refused, () => member.purchaseSignIn()],
  ['GET Purchasing/GetPurchaseCouponList', 'curr=1&limit=5&type=2', refused, () => member.getPurchaseCouponList({ curr: 1, limit: 5, type: 2 })],
  ['GET Purchasing/GetPurchaseCouponStateCount', '', refused, () => member.getPurchaseCouponStateCount()],
  ['GET Purchasing/GetPurchasePointLog', `${page}&type=3`, refused, () => member.getPurchasePointLog({ type: 3 })],
  ['GET Purchasing/PurchaseMemberCenterInfo', '', refused, () => member.getMemberCenterInfo()],
  ['GET Purchasing/GetPurchaseMemberSignInRecord', 'month=5', refused, () => member.getPurchaseMemberSignInRecord({ month: 5 })],
  ['GET Purchasing/GetRedemption', 'code=C', any, () => member.getRedemption('C')],
  ['GET Purchasing/GetRedemptionRecord', '', told, () => member.getRedemptionRecord()],
  ['GET Purchasing/GetInvitation', '', told, () => member.getInvitation()],
  ['GET Purchasing/GetMember', '', silent, () => member.getMemberApi()],

  ['POST ?t=FastAdd', 'id=7&attid=0&num=2&back=1', anyChecked, () => FastAdd({ id: 7, attid: 0, num: 2 })],

  ['GET Purchasing/OrderList', 'curr=1&limit=10&typeid=0', told, () => orders.getOrderList({})],
  ['GET Purchasing/OrderInfo2', 'id=7', told, () => orders.getOrderDetail({ id: 7 })],
  ['GET Purchasing/OrderInfo', '', silent, () => orders.getOrderInfoApi()],
  ['GET Purchasing/OrderInfo3', 'id=7', silent, () => orders.getOrderInfo3Api({ id: 7 })],
  ['GET Purchasing/OrderList2', 'a=1', silent, () => orders.getOrderList2Api({ a: 1, membertoken: 'another' })],
  ['GET Purchasing/OrderList3', '', silent, () => orders.getOrderList3Api()],
  ['GET Purchasing/DealProductStatus', 'opid=7&status=', response, () => orders.DealProductStatusApi({ opid: 7 })],
  ['GET Purchasing/OrderDownMoreOrdersContinue', 'opid=', told, () => orders.OrderDownMoreOrdersContinueApi({})],
  ['GET Purchasing/GetOutStockHandling', '', told, () => orders.getOutStockHandling()],
  ['GET Purchasing/QueryPhotoProductList', 'oid=', toldUnchecked, () => orders.getQueryPhotoProductListApi({})],
  ['GET Purchasing/ExecPhotoProduct', 'opids=', alwaysTold, () => orders.ExecPhotoProductApi({})],

  ['GET ?t=GetNoticeList', `cid=0&${page}`, silent, () => notices.getNoticeListApi({})],
  ['GET ?t=SetNoticeRead', 'cid=3', silent, () => notices.setNoticeReadApi({ cid: 3 })],
  ['GET Purchasing/GetRuleContent', 'ids=', told, () => notices.GetRuleContentApi({})],
  ['GET Purchasing/GetNoticeTypeList', '', told, () => notices.getMessageList()],
  ['GET Purchasing/GetNoticeList', `${page}&type=0`, told, () => notices.getMessageListByType({})],
  ['GET Purchasing/ReadNoticeByID', 'id=7', toldUnchecked, () => notices.setReadNoticeByID({ id: 7 })],
  ['GET Purchasing/ReadNoticeByType', 'type=0', toldUnchecked, () => notices.setReadNoticeByType({ type: 0 })],
  ['GET Purchasing/DeleteNoticeByIds', 'ids=7', told, () => notices.deleteNoticeByIds({ ids: '7' })],
  ['GET Purchasing/QueryPurchaseBulletinList', 'curr=2&limit=10', toldUnchecked, () => notices.getNoteListApi({ curr: 2, type: 5 } as object)],
  ['GET ?t=GetSingle1', 'id=7', toldUnchecked, () => notices.getRich(7)],
  ['GET ?t=QueryAboutInfo', '', silent, () => notices.getQueryAboutInfoApi()],
  ['POST ?t=GetLiveBroadcasts', '', silent, () => notices.getLiveBroadcasts()],

  ['GET Purchasing/GetPurchaseSearchKeywork', '', refused, () => products.getHotWords()],
  ['GET Purchasing/GetPurchasingInfo', 'producturl=u', any, () => products.getPurchasingInfo({ producturl: 'u' })],
  ['GET Purchasing/QueryItemFineness', '', refused, () => products.getQueryItemFinenessApi()],
  ['GET Purchasing/QuerySalerProducts', 'salerid=7&maxid=', any, () => products.getQuerySalerProductsApi({ salerid: 7 })],
  ['GET Purchasing/QuerySalerEvaluations', 'salerid=', any, () => products.getQuerySalerEvaluationsApi({})],
  ['GET Purchasing/QuerySalerDetail', 'salerid=', any, () => products.getQuerySalerDetailApi({})],
  ['POST Elasticsearch/Details3First', 'id=7&url=&attributejson={}', silentUnchecked, () => products.getDetails3FirstApi({ id: 7 })],
  ['POST Elasticsearch/Details3', 'id=7&url=&attributejson={"a":1}', silentUnchecked, () => products.getDetails3Api({ id: 7, attributejson: { a: 1 } })],
  ['GET Elasticsearch/CheckCart', '', refused, () => products.checkCart()],
  ['POST ?t=CartList1', '', silent, () => products.getCartListApi()],

  ['POST ?t=GetChongMsg', '', silent, () => wallet.getWalletData()],
  ['POST ?t=GetBalanceRecharge', 'Platform=1', silent, () => wallet.getBalanceRecharge()],
  ['POST ?t=GetBalanceRecord', `${page}&type=1&Platform=1`, silent, () => wallet.getBalanceRecord({})],
  ['POST ?t=RechargeDown', 'Moneys=5&Platform=1', silent, () => wallet.rechargeDown({ Moneys: 5 })],
  ['POST ?t=UpdatePaymentPassword', 'OldPaymentPassword=o&PaymentPassword=p', silent, () => wallet.updatePayPassword({ OldPaymentPassword: 'o', PaymentPassword: 'p' })],
  ['POST ?t=GetCode', 'AccountName=a&type=0&Platform=1', silent, () => wallet.getCode({ AccountName: 'a' })],
  ['POST ?t=EmailBind', 'Email=a@b.c&VerifyCode=12&PassWord=p&PassWord1=q', silent, () => wallet.setBalancePassword(secret)],
  ['POST ?t=CheckPaymentPasswordCode', 'Email=a@b.c&VerifyCode=12&AccountPassword=p&AccountPassword1=q&type=0', silent, () => wallet.checkPaymentPasswordCode(secret)],
]

// `%s` takes the first column, so a test is titled by its request; two rows for the same request
// share a title.
test.each(contract)('%s', async (request, fields, outcomes, call) => {
  // The awaits run in order, 1, then 5, then 0, as the constants list them. Running them at once
  // would mix up the queued replies and the dialogs.
  const seen = [await outcome(call, 1), await outcome(call, 5), await outcome(call, 0)]
  // Outcomes contain no blanks themselves, so joining with one gives exactly the text of the third
  // column.
  expect(seen.join(' ')).toBe(outcomes)
  // Looks at the third call, since only the last request is read. The match is exact: a field too
  // many fails as well. The token is added last, so a row whose caller passes another
  // `membertoken` still expects the stored one.
  expect(sent()).toEqual({
    call: request,
    fields: { ...Object.fromEntries(new URLSearchParams(fields)), membertoken: 'token' },
  })
})

// `fetch` rejects with a `TypeError` when the network fails. The rejection is set for all further
// requests, not just one, and must reach the caller as a `NetworkFailure`.
test('a call without a reply fails', async () => {
  server.mockRejectedValue(new TypeError())
  await expect(sites.getSiteList()).rejects.toThrow(NetworkFailure)
})

// Code 2 has a meaning of its own for this call, which the codes of the table don't cover.
test('an order that is already paid opens the success page', async () => {
  // Registers the one path that the call is expected to open.
  pages.register([{ path: '/member/pay/success' }])
  // The id sits between the two equals signs: `id=52=x` must give `52`, without the rest.
  reply({ code: 2, key: 'id=52=x' })
  // The call still rejects although the order is paid, so that the caller doesn't go on to start a
  // payment.
  await expect(payment.getPayHandleLastMore2(7)).rejects.toThrow(HandledReply)
  expect(pages.top).toMatchObject({ route: { path: '/member/pay/success' }, query: { id: '52' } })
})

// `beforeEach` has stored a token, yet the search is expected to send `*` when its caller passes
// none.
test('the search sends every filter, and asks as nobody without a token', async () => {
  reply({ code: 1 })
  // The reply has no `products` at all, and the caller still gets an empty list.
  expect(await products.getGoodsList({ keyword: 'k', showSignMoney: 1 })).toMatchObject({ products: [] })
  const { call, fields } = sent()
  expect(call).toBe('GET Elasticsearch/GetData2')
  expect(fields).toMatchObject({ curr: '1', limit: '10', keyword: 'k', showSignMoney: '1', membertoken: '*' })
  // Counts the two filters given, all the defaults and `membertoken`; `t` and `lang` were already
  // taken out by `sent`.
  expect(Object.keys(fields)).toHaveLength(21)
})

test('one unreadable product does not end a search', async () => {
  // One good product, then broken JSON without labels, then an empty text and a JSON `null`, then
  // plain nulls.
  const sentProducts = [
    { id: 1, labels: '新古|予約', param: '[{"a":1},{"b":2}]' },
    { id: 2, param: '{broken' },
    { id: 3, labels: '', param: 'null' },
    { id: 4, labels: null, param: null },
  ]
  reply({ code: 1, products: sentProducts })
  const { products: found } = await products.getGoodsList({})
  // Labels are split at the bar, and of a `param` list only the first object is kept:
  // `[{"a":1},{"b":2}]` gives `{ a: 1 }`. Whatever can't be read becomes an empty list or
  // `undefined`, and all four products stay in the result.
  expect(found.map(({ labels, param_info }) => [labels, param_info])).toEqual([
    [['新古', '予約'], { a: 1 }],
    [[], undefined],
    [[], undefined],
    [[], undefined],
  ])
})

// A frozen account can be recognised only by the error text, which is then JSON with `IsFrozen`
// and the message. In other refusals the server's message is what has to be found.
test('a refused search says whether the account is frozen', async () => {
  const frozen = reply({ code: 0, IsFrozen: 1 })
  await expect(products.getGoodsList({})).rejects.toThrow(`{"IsFrozen":1,"msg":"${frozen}"}`)
  const other = reply({ code: 0, IsFrozen: 0 })
  await expect(products.getGoodsList({})).rejects.toThrow(other)
})

test('the favourites come as a list, and a refusal tells its title', async () => {
  // `null` in place of the list must not reach a page that loops over it.
  reply({ code: 1, products: null })
  const found = await favourites.getCollectList({ sort: 1, keyword: 'k' })
  expect(found.products).toEqual([])
  // The caller's `sort` and `keyword` travel as `orderby` and `search`; `site` and `url` go empty
  // when they are not given.
  expect(sent().fields).toMatchObject({ orderby: '1', search: 'k', site: '', url: '' })
  // This call takes its text from `title` rather than `msg`, and any code but 1 counts as a
  // refusal.
  reply({ code: 2, title: 'Closed' })
  await expect(favourites.getCollectList({})).rejects.toThrow('Closed')
  // Without a title the app's own text for a system error is used.
  reply({ code: 2 })
  await expect(favourites.getCollectList({})).rejects.toThrow('系统错误')
})

test('the translation answers what comes, or nothing', async () => {
  // Even with status 500 the body is passed on as it is, so the caller has to cope with an answer
  // of any shape.
  server.mockResolvedValueOnce(Response.json({ text: 'x' }, { status: 500 }))
  expect(await aliyunTranslateApi({ sourceText: 'y' })).toEqual({ text: 'x' })
  // Unlike the calls above, this one sends JSON. Everything but `sourceText` is a default here.
  expect(JSON.parse(String(server.mock.lastCall![1].body))).toEqual({
    scene: 'title',
    targetLanguage: 'ja',
    formatType: 'text',
    sourceText: 'y',
    productId: '',
  })
  // A network failure is swallowed and becomes `undefined`, where the other calls reject; callers
  // must check for a missing answer.
  server.mockRejectedValueOnce(new TypeError())
  expect(await aliyunTranslateApi({})).toBeUndefined()
})
