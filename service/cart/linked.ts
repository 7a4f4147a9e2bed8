/*
 * Serves the older form in which a member pastes a link to goods. One function looks up the good
 * behind the link and answers its site, variants and handling fee; the other turns the filled-in
 * form into a help-buy line in the member's cart. Both search the goods in the shared state, but
 * neither needs the other to run first, and a link that matches no good is accepted by both.
 */
import type { LinkedItem, PurchasingInfo } from '../../src/api/legacy/products'
import type { Caller } from '../frame'
import { goodBehind } from '../goods/index'
import { detailOf } from '../goods/record'
import { logoOf, siteById } from '../goods/sites'
import type { State } from '../state'
import { articleIn } from '../system/articles'
import { type Words, wordsIn } from '../texts'
import { type CartEntry, entryOf } from './rules'

const TERMS = '4567'

const guarantee: [name: Words, detail: Words] = [
  ['Checked on arrival', '到库检查', '到着時の検品'],
  [
    'We compare the goods with their description when they reach our warehouse.',
    '商品到库后，我们会核对是否与描述相符。',
    '倉庫に届いた商品を説明と照らし合わせます。',
  ],
]

/** What the service finds out about a link, for the older form. */
export function purchasingInfo(
  state: State,
  { producturl }: { producturl: string },
  caller: Caller,
): PurchasingInfo {
  const { language, area } = caller
  const good = goodBehind(state.goods, producturl)
  const site = good && siteById(good.site)
  const [handling] = site?.fees ?? [0]
  const [name, detail] = guarantee
  // Answered for known and unknown links alike. Minimum and maximum are both the site's handling
  // fee, so the commission is flat; without a site it is 0.
  const shared: PurchasingInfo = {
    AttentionConts: articleIn(language, TERMS).conts,
    CommissionRate: 0,
    CommissionMin: handling,
    CommissionMax: handling,
    DistributionGuaranteeList: [
      { ID: 1, Name: wordsIn(language, name), Price: 0, Detail: wordsIn(language, detail) },
    ],
  }
  // An unknown link is no refusal: code 5 comes with the terms and the guarantee, but without an
  // ItemList.
  if (!good || !site) return { ...shared, code: 5, SiteName: '' }
  const { axis, param } = detailOf(good, area, false)
  // A variant can be chosen while it has stock and the good isn't gone; one without a picture
  // shows the good's.
  return {
    ...shared,
    SitePicture: logoOf(site.id),
    SiteDetail: wordsIn(language, site.about),
    ItemList: {
      title: good.title[2],
      storename: wordsIn(language, site.name),
      axis,
      param: param?.map(({ info, price, image, quantity }) => ({
        info,
        price,
        image: image || detailOf(good, area, false).image,
        enable: quantity > 0 && !good.isGone,
      })),
    },
  }
}

/** What the older form adds is bought for the member like any other link. */
export function addLinkedItem(state: State, { account }: Caller, item: LinkedItem): CartEntry {
  const good = goodBehind(state.goods, item.sitelink)
  // The good gives only its site, or 0 if there is none. Title, price and picture are the form's.
  // A floatpricerate of 5 becomes the remark "+5%", and 0 leaves it empty.
  const entry = entryOf(state, {
    productId: '',
    siteId: good?.site ?? 0,
    categoryId: '',
    categoryName: '',
    title: item.name,
    image: item.picture,
    images: JSON.stringify([item.picture]),
    url: item.sitelink,
    attribute: item.attribute,
    price: Number(item.price),
    priceOld: Number(item.price),
    quantity: Number(item.num),
    remark: Number(item.floatpricerate) ? `+${item.floatpricerate}%` : '',
    isBuyForMe: true,
  })
  // Goes in without putIn, so the same link sent twice makes two lines.
  account.cart.unshift(entry)
  return entry
}
