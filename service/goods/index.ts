import { type Ground, groundNames, photo, thumbnail, type View } from '../pictures'
import type { Words } from '../texts'
import { artLook } from './looks'
import { type Seller, siteById } from './sites'
import { makeStock, type Piece } from './stock'
import { type Condition, firstGoods, goodsByCategory } from './table'
import type { Tint } from './tints'

export type { CartEntry } from '../cart/rules'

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
  tint: Tint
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

/** They are recommended, but somebody else has bought them meanwhile. */
const lateGone = [30309, 30310]

export const isLateGone = ({ id }: Good) => lateGone.includes(id)

/** The other shops ask a little more. */
function offersOf(id: number, sellers: Seller[], yen: number, was: number): Offer[] {
  const own = id % sellers.length
  return [...sellers.slice(own), ...sellers.slice(0, own)].map((seller, index) => {
    const asked = index ? Math.round((yen * (100 + index * 4)) / 1000) * 10 : yen
    return { seller, yen: asked, was: Math.max(was, asked) }
  })
}

const mixed = (id: number) => (id * 7919) % 997

/** The goods that were written by hand. */
const chosenPieces = () =>
  Object.entries(goodsByCategory).flatMap(([category, rows]) =>
    rows.map(([id, site, art, yen, condition, japanese, english, chinese, was = yen]): Piece => ({
      id,
      site,
      category: Number(category),
      art,
      tint: 'own',
      title: [english, chinese, japanese],
      condition,
      yen,
      was,
      isGone: lateGone.includes(id),
    })),
  )

function offered(piece: Piece): Good {
  const { id, site, yen, was } = piece
  const { sellers = [], logo = '' } = siteById(site) ?? {}
  return {
    ...piece,
    ground: groundNames[id % 7],
    seller: sellers[id % sellers.length],
    offers: offersOf(id, sellers, yen, was),
    url: `https://${logo.toLowerCase().replaceAll(' ', '-')}.example/item/${id}`,
  }
}

/** The same in every run, so it is made once. */
let stock: Piece[] | undefined

export function makeGoods(): Goods {
  const places = new Map(firstGoods.map((id, place) => [id, place]))
  const place = ({ id }: Good) => places.get(id) ?? firstGoods.length + mixed(id)
  return [...chosenPieces(), ...(stock ??= makeStock())]
    .map(offered)
    .sort((one, other) => place(one) - place(other))
}

/**
 * Members pay an additional sum by buying this product. It is in no list; its id is a row of zeros with a 1 at the
 * end.
 */
export const supplement: Good = {
  id: 0,
  site: 99,
  category: 403,
  art: 'receipt',
  ground: 'stone',
  tint: 'own',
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

export function goodById(goods: Goods, id: unknown): Good | undefined {
  const number = parseInt(String(id))
  if (number === supplement.id) return supplement
  const good = goods.find(good => good.id === number)
  const offer = good?.offers.find(offer => offerId(good, offer) === id)
  return good && offer ? { ...good, ...offer } : good
}

/** Copied links may have more behind them, such as where they were copied. */
export const goodBehind = (goods: Goods, link: string) =>
  goods.find(({ url }) => url === link || url === link.replace(/\/?([?#].*)?$/, ''))

export const pictureOf = ({ art, ground, tint }: Good) => photo(art, ground, 'front', tint)
export const smallPictureOf = (good: Good) => thumbnail(pictureOf(good))

/** The first picture is the one of the lists. */
export function picturesOf(good: Good): string[] {
  const place = groundNames.indexOf(good.ground)
  const from = (view: View, steps = 0) =>
    photo(good.art, groundNames[(place + steps) % groundNames.length], view, good.tint)
  return [pictureOf(good), from('side', 2), from('close'), from('above', 4), from('back'), from('front', 6)]
}

export const lookOf = ({ art, tint }: Good) => artLook(art, tint).look
export const mainColourOf = ({ art, tint }: Good) => artLook(art, tint).colour
