/*
 * Serves the pages that designers have put together from parts. A request names a page by its id,
 * or gets the home page without one, and the page's parts are built on the spot from the reader's
 * language and the current goods.
 */
import type { ActivityDesign } from '../../src/api/system'
import type { LanguageCode } from '../../src/request/languages'
import { type Family, Refusal } from '../frame'
import type { Good } from '../goods/index'
import { type Words, wordsIn } from '../texts'
import type { State } from '../state'
import { gamePages } from './games'
import { homePage } from './home'
import type { Part } from './parts'
import { sale } from './sales'
import { showcasePage } from './showcase'
import { ownSale, storefront } from './storefront'

/**
 * Parts are a function, so that nothing is built until a page is asked for. Pages that don't need
 * the goods may leave out the second parameter, as those of the games do.
 */
interface Design {
  name: Words
  parts: (language: LanguageCode, goods: Good[]) => Part[]
}

const saleName: Words = ['Flash sale', '限时抢购', 'タイムセール']

/** Every page that the designers have made, by its id. */
const pages: Record<number, Design> = {
  900: { name: ['Summer in Japan', '日本的夏天', '日本の夏'], parts: showcasePage },
  910: { name: ['Selvane Select', '本站精选', 'Selvane セレクト'], parts: storefront },
  901: {
    name: saleName,
    // Starts at the 31st good; with 30 or fewer the sale would be empty.
    parts: (language, goods) => [sale('limit1more', 'coming', goods.slice(30), language)],
  },
  902: {
    name: saleName,
    parts: (language, goods) => [sale('limit8more', 'long', goods.slice(10), language)],
  },
  903: { name: saleName, parts: (language, goods) => [sale('limit1more', 'ended', goods, language)] },
  904: {
    name: saleName,
    parts: (language, goods) => [sale('limit8more', 'long', ownSale(goods), language)],
  },
  ...gamePages,
}

const home: Design = { name: ['Selvane', 'Selvane', 'Selvane'], parts: homePage }

export const designs = ({ goods }: State): Family => ({
  'GET /app/system/activityDesign'({ id }: { id?: string }, { language }): ActivityDesign {
    // A missing or empty id means the home page. An id that is unknown or not a number finds
    // nothing and is refused below, a case that the type of pages does not show.
    const design = id ? pages[Number(id)] : home
    if (!design) throw new Refusal(['This page has ended', '该页面已下线', 'このページは終了しました'])
    return {
      name: wordsIn(language, design.name),
      content: JSON.stringify(design.parts(language, goods)),
      BackGroundImage: '',
      BackGroundColor: '#ffffff',
    }
  },
})
