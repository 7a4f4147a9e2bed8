import { type Ground, groundNames, photo, thumbnail } from '../pictures'
import type { Words } from '../texts'
import { type Seller, siteById } from './sites'
import { type Condition, firstGoods, goodsByCategory } from './table'

export type { CartEntry } from '../cart/cart'

/** What one shop asks. */
export interface Offer {
  seller: Seller
  yen: number
  was: number
}

/** One product, wherever it is sold. */
export interface Good {
  id: number
  site: number
  category: number
  art: string
  ground: Ground
  title: Words
  condition: Condition
  /** Yen, and yen before a discount. */
  yen: number
  was: number
  /** Missing where the site names none. */
  seller?: Seller
  /** Every shop of the site sells it; the good's own shop comes first. */
  offers: Offer[]
  url: string
  /** No longer on sale. */
  isGone: boolean
}

/** All goods, as they are recommended. */
export type Goods = Good[]

/** Goods that somebody else has bought. */
const gone = [30309, 30310]

/** The other shops ask a little more. */
function offersOf(id: number, sellers: Seller[], yen: number, was: number): Offer[] {
  const own = id % sellers.length
  return [...sellers.slice(own), ...sellers.slice(0, own)].map((seller, index) => {
    const asked = index ? Math.round((yen * (100 + index * 4)) / 1000) * 10 : yen
    return { seller, yen: asked, was: Math.max(was, asked) }
  })
}

const mixed = (id: number) => (id * 7919) % 997

export function makeGoods(): Goods {
  const goods = Object.entries(goodsByCategory).flatMap(([category, rows]) =>
    rows.map(([id, site, art, yen, condition, japanese, english, chinese, was = yen]): Good => {
      const { sellers = [], logo = '' } = siteById(site) ?? {}
      return {
        id,
        site,
        category: Number(category),
        art,
        ground: groundNames[id % 7],
        title: [english, chinese, japanese],
        condition,
        yen,
        was,
        seller: sellers[id % sellers.length],
        offers: offersOf(id, sellers, yen, was),
        url: `https://${logo.toLowerCase().replaceAll(' ', '-')}.example/item/${id}`,
        isGone: gone.includes(id),
      }
    }),
  )
  const place = ({ id }: Good) =>
    firstGoods.includes(id) ? firstGoods.indexOf(id) : firstGoods.length + mixed(id)
  return goods.sort((one, other) => place(one) - place(other))
}

/** Members pay with it what belongs to no order. It stands in no list; its id is a row of zeros with a 1 at the end. */
export const supplement: Good = {
  id: 0,
  site: 99,
  category: 403,
  art: 'receipt',
  ground: 'stone',
  title: ['General supplement', '万能补款', '各種追加支払い'],
  condition: '新品',
  yen: 100,
  was: 100,
  offers: [],
  url: '/goods-detail/00000000-0000-0000-0000-000000000001',
  isGone: false,
}

/** The address of another shop's offer: "50101-honten". */
export const offerId = ({ id }: Good, { seller }: Offer) => `${id}-${seller.id}`

/** Lists go on after the last product: they repeat the goods under ids like "20102-3". */
export function goodById(goods: Goods, id: unknown): Good | undefined {
  const number = parseInt(String(id))
  if (number === supplement.id) return supplement
  const good = goods.find(good => good.id === number)
  const offer = good?.offers.find(offer => offerId(good, offer) === id)
  return good && offer ? { ...good, ...offer } : good
}

export const pictureOf = ({ art, ground }: Good) => photo(art, ground)
export const smallPictureOf = (good: Good) => thumbnail(pictureOf(good))

/** The first picture is the one of the lists. */
export function picturesOf(good: Good): string[] {
  const place = groundNames.indexOf(good.ground)
  const next = (steps: number) => groundNames[(place + steps) % groundNames.length]
  return [
    pictureOf(good),
    photo(good.art, next(2), 'side'),
    photo(good.art, good.ground, 'close'),
    photo(good.art, next(4), 'above'),
    photo(good.art, good.ground, 'back'),
    photo(good.art, next(6), 'front'),
  ]
}
