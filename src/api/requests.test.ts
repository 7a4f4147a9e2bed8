import { beforeEach, expect, test, vi } from 'vitest'
import type { Request } from '@/container/network'
import { appConfig } from '@/request/config'
import type { LanguageCode } from '@/request/languages'
import { addDeleteApi } from './address'
import { cancelDeliveryApi } from './delivery'
import { getDictBizByNameApi } from './dictBiz'
import { dpCancelOrderApi, dpPayOrderApi } from './dp'
import {
  getMemberDetailApi,
  hasReadMessageApi,
  merchantCollectionApi,
  productCollectionApi,
  updateMemberLangAndAreaApi,
} from './member'
import { batchCancelCollectionApi } from './memberList'
import { getPayMethodApi, rechargeApi } from './pay'
import { getConfigByKeyApi } from './point'
import { getProductListApi, surugaSalerShopApi } from './product'
import { azureApi } from './resource'
import { chatGptTranslateApi, getLoadCurrencyApi, marketingActivity, postalCodeCityApi } from './system'

/** In happy-dom, uploads have no events. */
vi.mock('@/container/network', async actual => {
  const network = await actual<typeof import('@/container/network')>()
  return { ...network, upload: (form: object) => network.send({ method: 'POST', ...form } as Request) }
})

const fetch = vi.fn<(address: string, request: RequestInit) => Promise<Response>>()
const answer = (data: unknown) => fetch.mockResolvedValue(Response.json({ code: 200, data }))

beforeEach(() => {
  localStorage.clear()
  vi.stubGlobal('fetch', fetch)
  answer([])
})

const liked = {
  conts: '',
  picture: '',
  price: 1,
  productId: 5,
  productLink: '',
  productName: '皿',
  siteId: 3,
}
const shop = { storeId: 77, siteId: 2 }

test.each<[string, string | undefined, () => Promise<unknown>]>([
  // What a call sends without values, and with values.
  ['GET /app/member/getMemberDetail', undefined, () => getMemberDetailApi()],
  ['GET /app/pay/method?isBalance=false', undefined, () => getPayMethodApi()],
  ['GET /app/pay/method?isBalance=true', undefined, () => getPayMethodApi({ isBalance: true })],
  ['GET /app/system/getMarketingActivity?activityType=4', undefined, () => marketingActivity()],
  ['POST /app/product/search', '{"page":1,"pageSize":40}', () => getProductListApi()],
  ['POST /app/product/search', '{"page":2,"pageSize":9}', () => getProductListApi({ page: 2, pageSize: 9 })],

  // Values in the address, alone or with a body.
  ['GET /app/point/config/PROFILE', undefined, () => getConfigByKeyApi({ key: 'PROFILE' })],
  ['POST /app/delivery/cancelDelivery/7', '{}', () => cancelDeliveryApi({ id: 7 })],
  ['POST /app/dp/payOrder/12', '{}', () => dpPayOrderApi(12)],
  ['POST /app/dp/cancelOrder/12', '{"id":12}', () => dpCancelOrderApi({ id: 12 })],
  ['POST /app/product/surugaSalerShop/77', JSON.stringify(shop), () => surugaSalerShopApi(shop)],
  ['POST /app/member/productCollection/1', JSON.stringify(liked), () => productCollectionApi(liked)],
  ['POST /app/member/productCollection/0', JSON.stringify(liked), () => productCollectionApi(liked, 0)],
  [
    'POST /app/member/merchantCollection/0',
    '{"merchantId":"m","siteId":3}',
    () => merchantCollectionApi({ merchantId: 'm', siteId: 3, status: 0 }),
  ],
  [
    'POST /app/pay/recharge?amount=500&payWay=aliPay',
    '{}',
    () => rechargeApi({ amount: 500, payWay: 'aliPay' }),
  ],

  // Text that a member types can't change the address.
  [
    'POST /app/pay/recharge?amount=5%26x%3D1&payWay=weChat',
    '{}',
    () => rechargeApi({ amount: '5&x=1', payWay: 'weChat' }),
  ],
  ['GET /app/system/city/..%2Fnotice%3F', undefined, () => postalCodeCityApi({ postalCode: '../notice?' })],

  // Forms, lists and plain texts.
  [
    'POST /app/member/updateMemberLangAndArea',
    'areaId=9&lang=3',
    () => updateMemberLangAndAreaApi({ areaId: 9, lang: 3 }),
  ],
  ['PUT /app/member/message/hasRead', 'ids=&type=1', () => hasReadMessageApi({ ids: '', type: 1 })],
  ['DELETE /app/member/address', 'id=4', () => addDeleteApi({ id: 4 })],
  [
    'GET /app/memberList/batchCancelCollection?ids=4%2C5&type=1',
    undefined,
    () => batchCancelCollectionApi({ ids: [4, 5], type: 1 }),
  ],
  ['POST /app/system/chatGptTranslate', '"红 \\"茶\\""', () => chatGptTranslateApi('红 "茶"')],
  ['POST /app/system/chatGptTranslate', '{}', () => chatGptTranslateApi()],
])('%s with %s', async (line, body, call) => {
  await call()
  const [address, request] = fetch.mock.lastCall!
  expect(`${request.method} ${address}`).toBe(line)
  expect(request.body).toBe(body)
})

test.each<[string, number | '', LanguageCode | '', object]>([
  ['', '', '', { Authorization: '*', currency: '6', lang: '0', 'Accept-Language': 'zh-CN,zh' }],
  ['t0k', 9, 'en', { Authorization: 't0k', currency: '9', lang: '1', 'Accept-Language': 'en-US,en' }],
  ['t0k', 2, 'ja_JP', { Authorization: 't0k', currency: '2', lang: '2', 'Accept-Language': 'ja-JP,ja' }],
])('token "%s", area "%s" and language "%s" go with every call', async (token, area, language, headers) => {
  localStorage.setItem('membertoken', JSON.stringify(token))
  localStorage.setItem('currency', JSON.stringify(area))
  localStorage.setItem('CU_LANG', JSON.stringify(language))
  await getMemberDetailApi()
  expect(fetch.mock.lastCall![1].headers).toMatchObject({ ...headers, Memberenv: 'APP' })
})

test('an upload leaves its content type to the phone', async () => {
  answer({ location: 'https://pictures/1.png' })
  const file = new File(['…'], 'card.png')
  expect((await azureApi(file, { relativePath: 'file' })).data.location).toBe('https://pictures/1.png')
  const { headers, body } = fetch.mock.lastCall![1]
  expect(headers).not.toHaveProperty('Content-Type')
  expect([...(body as FormData).keys()]).toEqual(['file', 'relativePath'])
})

test('the list of areas comes without its reply', async () => {
  answer({ list: [], ChinaTips: '', countryid: 27 })
  expect(await getLoadCurrencyApi()).toEqual({ list: [], ChinaTips: '', countryid: 27 })
})

test.each<[LanguageCode, boolean, string[]]>([
  ['en', false, ['余额', '支付宝']],
  ['en', true, ['Balance', 'Alipay']],
  ['zh_CN', true, ['余额', '支付宝']],
  ['ja_JP', true, ['残高', '']], // a missing label isn't replaced by another language
])('labels in %s, localised: %s', async (language, isLocalised, labels) => {
  appConfig.CU_LANG = language
  answer([
    { keyValue: 'balance', value: '余额', valueEn: 'Balance', valueJp: '残高' },
    { keyValue: 'aliPay', value: '支付宝', valueEn: 'Alipay' },
  ])
  const { data } = await getDictBizByNameApi({ name: 'pay_method' }, isLocalised)
  expect(data.map(entry => entry.value)).toEqual(labels)
})
