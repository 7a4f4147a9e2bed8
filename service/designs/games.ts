/*
 * Builds the pages for games and presents, along with the row of doors that leads to them. Each
 * page begins with these same doors, so a reader can go from one to the next, and then adds the
 * part that makes it different. The ids serve both as keys of the pages and as targets of the
 * links.
 */
import type { LanguageCode } from '../../src/request/languages'
import { photo, scene } from '../pictures'
import { type Words, wordsIn } from '../texts'
import { codesDoor, openDesign, type Part, type Tile, wheelDoor, written } from './parts'

/**
 * These ids share one table with the pages in designs.ts, where the games are spread in last and
 * would replace a page of the same number.
 */
const PLAY = 920
const CARDS = 921
const PRESENT = 922
const NEWS = 923

/** Pages with games and presents, to which no other page of the app leads. */
const doors: Tile[] = [
  wheelDoor,
  { url: photo('joker', 'lilac', 'round'), link2: openDesign(CARDS), name: ['Cards', '翻牌', 'カード'] },
  {
    url: photo('pencil', 'straw', 'round'),
    link2: '/activity/pages/question/index',
    name: ['Survey', '问卷', 'アンケート'],
  },
  codesDoor,
  {
    url: photo('wrapped-gift', 'moss', 'round'),
    link2: openDesign(PRESENT),
    name: ['Present', '礼物', 'ギフト'],
  },
]

/**
 * Used for the heading of the doors as well as for the names of two pages.
 */
const playName: Words = ['Play and win', '玩游戏赢好礼', '遊んで当てよう']

/** The heading leads to the page with all of them. */
export const gameDoors = (language: LanguageCode): Part[] => [
  { type: 'title', cont: { name: wordsIn(language, playName), link: openDesign(PLAY), linktype: '' } },
  { type: 'nav', pagenum: 1, bgImage: '', cont: { imglist: written(doors, language) } },
]

/**
 * Each language has pictures of its own, so a new card needs one file for each of them.
 */
const card = (name: string | number, language: LanguageCode) =>
  `/pictures/rewards/card-${name}.${language}.svg`

interface Design {
  name: Words
  parts: (language: LanguageCode) => Part[]
}

/** The pages of the games, and those that open with a popup. */
export const gamePages: Record<number, Design> = {
  [PLAY]: {
    name: playName,
    // The heading on this page links to the page itself. The picture leads on to the page that
    // opens with a popup.
    parts: language => [
      ...gameDoors(language),
      { type: 'iadvimg', margin1: 8, cont: { image: scene('tea', language), link2: openDesign(NEWS) } },
      { type: 'middlepop', defin3: '1', defin4: '2', defin5: '1', cont: {} },
    ],
  },
  [CARDS]: {
    name: ['Pick a card', '翻牌赢好礼', 'カードを引こう'],
    // The pictures travel in fields with general names: the back in havedian, and the faces 1, 11
    // and 8 in pagenum, defin7 and defin8.
    parts: language => [
      ...gameDoors(language),
      {
        type: 'cardlottery',
        defin9: '1',
        havedian: card('back', language),
        pagenum: card(1, language),
        defin7: card(11, language),
        defin8: card(8, language),
        cont: {},
      },
    ],
  },
  [PRESENT]: {
    name: ['A present for you', '送您一份礼物', 'あなたへのギフト'],
    parts: language => [...gameDoors(language), { type: 'receivecoupon', cont: {} }],
  },
  [NEWS]: {
    name: playName,
    // The popup leads where the wheel's door leads; taking the link from that door keeps the two
    // the same.
    parts: language => [
      ...gameDoors(language),
      {
        type: 'normalpop',
        bgImage: scene('summer', language),
        cont: { link2: wheelDoor.link2 },
      },
    ],
  },
}
