/*
 * Builds the home page for the goods of site 153. The goods are shared out by position: the first
 * 18 become pictures, the next two can appear with a price, and ownSale leaves those from index 20
 * on to the sale. Readers of Chinese get one shelf of ids, while other readers get two shelves of
 * ready pictures instead.
 */
import type { LanguageCode } from '../../src/request/languages'
import { type Good, smallPictureOf } from '../goods/index'
import { photo, scene } from '../pictures'
import { type Words, wordsIn } from '../texts'
import { inCategory, openDesign, openGood, ownIds, type Part, type Tile, written } from './parts'
import { sale } from './sales'

const OWN = 153

/**
 * Links to the category within site 153, where inCategory without a site would fall back to 3.
 */
const door = (art: string, ground: Parameters<typeof photo>[1], category: number, name: Words): Tile => ({
  url: photo(art, ground, 'round'),
  link2: inCategory(category, OWN),
  name,
})

const doors = [
  door('teapot', 'rose', 501, ['Tea', '茶具', '茶器']),
  door('steaming-bowl', 'moss', 502, ['Kitchen', '厨房', 'キッチン']),
  door('mantelpiece-clock', 'linen', 503, ['Home', '家居', 'インテリア']),
  door('thread', 'sea', 504, ['Crafts', '手工', '手芸']),
  door('kimono', 'lilac', 301, ['Clothes', '服装', '服']),
]

/** What the own catalogue has on sale. */
export const ownSale = (goods: Good[]) => goods.filter(({ site }) => site === OWN).slice(20)

/** The home page of the own catalogue. */
export function storefront(language: LanguageCode, goods: Good[]): Part[] {
  // The positions used below count these filtered goods, not the full list. ownSale filters in the
  // same way, which keeps its start at 20 clear of the first twenty.
  const own = goods.filter(({ site }) => site === OWN)
  const words = (...texts: Words) => wordsIn(language, texts)
  const title = (name: string, link = `/pages/shop/list?siteId=${OWN}`): Part => ({
    type: 'title',
    cont: { name, link, linktype: '' },
  })
  // siximg shows all of these, up to 18; for readers of other languages than Chinese, slice(9)
  // repeats the last nine on a shelf.
  const pictures = own.slice(0, 18).map(good => ({ url: smallPictureOf(good), link2: openGood(good) }))
  // Goods that a designer chose have Chinese names in every language.
  const shelves: Part[] = language.startsWith('zh')
    ? [{ type: 'threeMore', cont: { ids: ownIds(goods, 18) } }]
    : [
        {
          type: 'twoimg4',
          cont: {
            prolist: own.slice(18, 20).map(good => ({
              url: smallPictureOf(good),
              link2: openGood(good),
              priceshow: `JPY ${good.yen}`,
            })),
          },
        },
        { type: 'threeimg3', cont: { imglist: pictures.slice(9) } },
      ]
  return [
    {
      type: 'banner',
      havedian: '1',
      cont: {
        imglist: [
          { url: scene('tea', language), link2: inCategory(501, OWN) },
          { url: scene('summer', language), link2: inCategory(503, OWN) },
        ],
      },
    },
    { type: 'nav', pagenum: 1, bgImage: '', cont: { imglist: written(doors, language) } },
    sale('limit8', 'long', ownSale(goods), language, {
      name: words('From our warehouse', '仓库现货特卖', '倉庫からセール'),
      defin6: openDesign(904),
    }),
    {
      type: 'siximg',
      name: words('New on our shelves', '新品上架', '新着の品'),
      cont: { imggrouplist: pictures },
    },
    title(words('Made by hand', '匠心手作', '手仕事の品')),
    ...shelves,
  ]
}
