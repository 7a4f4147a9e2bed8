import type { LanguageCode } from '../../src/request/languages'
import type { Good } from '../goods/index'
import {
  banners,
  codesDoor,
  doors,
  moreDoors,
  ownIds,
  type Part,
  showDoor,
  tiles,
  wheelDoor,
  written,
} from './parts'

/** Goods that a designer chose have Chinese names in every language, so only readers of Chinese get them. */
const chosenGoods = (goods: Good[]): Part => ({ type: 'prolist1', bgImage: '', cont: { ids: ownIds(goods) } })

const allDoors = [...doors, ...moreDoors.slice(0, 2), showDoor, wheelDoor, codesDoor]

export const homePage = (language: LanguageCode, goods: Good[]): Part[] => [
  { type: 'banner', name: 'Banner', pagename: 'Home', havedian: '1', cont: { imglist: banners(language) } },
  { type: 'nav', pagenum: 1, bgImage: '', cont: { imglist: written(allDoors, language) } },
  { type: 'threeimg4', cont: { imglist: written(tiles, language) } },
  ...(language.startsWith('zh') ? [chosenGoods(goods)] : []),
]
