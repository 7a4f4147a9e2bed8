/*
 * Replaces the English and Chinese words of a search text with Japanese ones. `known` gathers rows
 * from the lists here, the colours, the kinds and the category tree; `makeDictionary` turns them
 * into a lookup map and one pattern over its keys. `inJapanese` builds both on its first call and
 * shares them through `dictionary`, so a later change to the lists has no effect until a restart.
 */
import type { Words } from '../texts'
import { categoryTree } from './categories'
import { colours } from './colours'
import { kinds } from './kinds'

/** What people look for, most wanted first. */
export const hotWords: Words[] = [
  ['camera', '相机', 'カメラ'],
  ['figure', '手办', 'フィギュア'],
  ['teapot', '茶壶', '急須'],
  ['kimono', '和服', '着物'],
  ['vinyl', '软胶', 'ソフビ'],
  ['retro', '复古', 'レトロ'],
  ['knife', '刀', '包丁'],
]

/** Simple words for goods whose titles say it in another way. */
const plainWords: Words[] = [
  ['bag', '包', 'バッグ'],
  ['bear', '熊', 'くま'],
  ['book', '书', '本'],
  ['bowl', '碗', '碗'],
  ['card', '卡牌', 'カード'],
  ['clock', '时钟', '時計'],
  ['cup', '杯子', 'カップ'],
  ['dinosaur', '恐龙', '恐竜'],
  ['doll', '人偶', '人形'],
  ['film', '胶片', 'フィルム'],
  ['game', '游戏', 'ゲーム'],
  ['glass', '玻璃杯', 'グラス'],
  ['guitar', '吉他', 'ギター'],
  ['hat', '帽子', 'ハット'],
  ['mask', '面具', '面'],
  ['model', '模型', '模型'],
  ['phone', '手机', 'スマートフォン'],
  ['plush', '毛绒玩具', 'ぬいぐるみ'],
  ['pottery', '陶器', '焼'],
  ['shoes', '鞋', '靴'],
  ['tea', '茶', '茶'],
  ['toy', '玩具', 'おもちゃ'],
  ['train', '火车', '新幹線'],
  ['used', '二手', '中古'],
  ['vintage', '古着', 'ヴィンテージ'],
]

/**
 * Rows are brought into the order English, Chinese, Japanese. The order of the sources counts too:
 * when a key occurs twice, the Map keeps the later word, so a category wins over a hot word.
 */
const known = (): Words[] => [
  ...hotWords,
  ...plainWords,
  ...Object.values(colours),
  ...Object.values(kinds).flatMap(rows => rows.map(([, ja, en, zh]): Words => [en, zh, ja])),
  ...categoryTree().flatMap(({ children = [] }) =>
    children.map(({ name, nameEn = '', nameJp = '' }): Words => [nameEn, name, nameJp]),
  ),
]

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
/** English words are found in singular and plural. */
const stemOf = (english: string) => english.toLowerCase().replace(/s$/, '')

function makeDictionary() {
  const japanese = new Map(
    known().flatMap(([english, chinese, word]) => [
      [stemOf(english), word],
      [chinese, word],
    ]),
  )
  // Longer words come first, as a regular expression takes the first alternative that fits: 茶壶 has
  // to be tried before 茶, which would match its first half.
  const patterns = [...japanese.keys()]
    .toSorted((one, other) => other.length - one.length)
    .map(word => (/^\w/.test(word) ? `\\b${escaped(word)}s?\\b` : escaped(word)))
  return { japanese, foreign: new RegExp(patterns.join('|'), 'gi') }
}

let dictionary: ReturnType<typeof makeDictionary> | undefined

/** What somebody searches for, as a Japanese seller would say it; unknown words stay. */
export function inJapanese(text: string): string {
  const { japanese, foreign } = (dictionary ??= makeDictionary())
  return text
    .replace(foreign, word => {
      const found = japanese.get(stemOf(word)) ?? japanese.get(word)
      // A word that is the same in both languages stays without spaces. Others get them, so by the
      // lists above 复古相机 becomes レトロ カメラ and not one run of letters.
      return found === word ? word : ` ${found} `
    })
    .trim()
    .replace(/\s+/g, ' ')
}
