/*
 * Keeps the product categories in one flat table and derives the tree from the ids alone: dropping
 * the last two digits of an id gives its parent. `categoryTree` starts from the ids without a
 * parent, and `node` calls itself for the children of each, as deep as the ids go. A new category
 * therefore needs a row in `names`, under an id that extends its parent's by two digits; a picture
 * is optional.
 */
import type { ProductCategory } from '../../src/api/product'
import { type Ground, photo } from '../pictures'
import { type Words, wordsInAll } from '../texts'

/** Goods belong to categories with three digits; the first digits of a category are those of its group. */
const names: Record<number, Words> = {
  1: ['Toys & Figures', '玩具手办', 'おもちゃ・フィギュア'],
  101: ['Figures', '手办', 'フィギュア'],
  10101: ['Scale figures', '比例手办', 'スケールフィギュア'],
  1010101: ['Characters', '角色', 'キャラクター'],
  1010102: ['Animals', '动物', '動物'],
  10102: ['Prize figures', '景品手办', 'プライズフィギュア'],
  102: ['Plush toys', '毛绒玩具', 'ぬいぐるみ'],
  103: ['Games & Cards', '游戏卡牌', 'ゲーム・カード'],
  2: ['Cameras & Electronics', '相机电器', 'カメラ・家電'],
  201: ['Cameras', '相机', 'カメラ'],
  202: ['Audio & Video', '影音', 'オーディオ・映像'],
  203: ['Computers & Phones', '电脑手机', 'パソコン・スマホ'],
  3: ['Fashion', '时尚', 'ファッション'],
  301: ['Clothes', '服装', '服'],
  302: ['Shoes', '鞋', '靴'],
  303: ['Bags & Accessories', '包与配饰', 'バッグ・小物'],
  4: ['Books & Media', '图书影音', '本・音楽'],
  401: ['Books & Prints', '图书画册', '本・版画'],
  402: ['Music & Films', '音乐电影', '音楽・映画'],
  403: ['Stationery', '文具', '文房具'],
  5: ['Kitchen & Home', '厨房家居', 'キッチン・暮らし'],
  501: ['Tableware & Tea', '餐具茶具', '食器・茶器'],
  502: ['Kitchen', '厨房', 'キッチン'],
  503: ['Home', '家居', 'インテリア'],
  504: ['Tools & Crafts', '工具手工', '工具・手芸'],
  6: ['Music & Sports', '乐器运动', '楽器・スポーツ'],
  601: ['Instruments', '乐器', '楽器'],
  602: ['Sports & Outdoors', '运动户外', 'スポーツ・アウトドア'],
  7: ['Food', '食品', '食品'],
  701: ['Sweets & Food', '零食食品', 'お菓子・食品'],
  8: ['Beauty', '美容', '美容'],
  801: ['Care & Make-up', '护肤彩妆', 'スキンケア・コスメ'],
}

/** What stands for a finer one in pictures. */
const pictures: Record<number, [art: string, ground: Ground]> = {
  101: ['robot', 'mist'],
  102: ['teddy-bear', 'rose'],
  103: ['video-game', 'lilac'],
  201: ['camera', 'mist'],
  202: ['radio', 'linen'],
  203: ['laptop', 'stone'],
  301: ['kimono', 'lilac'],
  302: ['running-shoe', 'mist'],
  303: ['handbag', 'straw'],
  401: ['books', 'straw'],
  402: ['musical-notes', 'rose'],
  403: ['fountain-pen', 'linen'],
  501: ['teapot', 'rose'],
  502: ['steaming-bowl', 'moss'],
  503: ['mantelpiece-clock', 'linen'],
  504: ['thread', 'sea'],
  601: ['violin', 'linen'],
  602: ['tent', 'sea'],
  701: ['dango', 'rose'],
  801: ['lipstick', 'stone'],
}

/**
 * An id without a row gets three empty words instead of undefined.
 */
export const categoryName = (id: number): Words => names[id] ?? ['', '', '']

/**
 * 1010102 belongs to 10101, that to 101 and that to 1; a single digit gives 0, which stands for no
 * parent.
 */
export const groupOf = (category: number) => Math.floor(category / 100)

/** The branches differ in length. */
function node(id: number): ProductCategory {
  const children = Object.keys(names)
    .map(Number)
    .filter(child => groupOf(child) === id)
  // `hsCode` is the id filled up or cut to four digits, then two zeros: 1 gives 100000 and 1010102
  // gives 101000. Picture and children are left out where there are none, since spreading
  // undefined or 0 adds nothing.
  return {
    id,
    hsCode: `${String(id).padEnd(4, '0').slice(0, 4)}00`,
    ...wordsInAll('name', names[id]),
    ...(pictures[id] && { imageUrl: photo(...pictures[id]) }),
    ...(children.length && { children: children.map(node) }),
  }
}

export const categoryTree = (): ProductCategory[] =>
  Object.keys(names)
    .map(Number)
    .filter(id => !groupOf(id))
    .map(node)
