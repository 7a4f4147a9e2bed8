/*
 * Supplies sellers' introductions, the questions under a product and the ratings of a seller, all
 * from fixed texts in three languages. What goes out carries the Japanese text, the third of each,
 * while `commentWords` exports the same texts together with their translations.
 */
import type { ProductComment } from '../../src/api/product'
import type { Words } from '../texts'
import { sellerPicture, timeIn } from './record'

const shop: Words = [
  'We have bought and sold games, figures and books since 1988. Every piece is tested and cleaned by our own staff.',
  '我们自1988年起经营游戏、手办与图书。每件商品均由本店员工检测并清洁。',
  '1988年から、ゲーム・フィギュア・本を扱っています。すべての商品を当店スタッフが検品・清掃しています。',
]
const person: Words = [
  'I clear out my family’s storehouse little by little. Questions are welcome.',
  '正在慢慢整理家中的仓库，欢迎提问。',
  '実家の蔵を少しずつ整理しています。お気軽にご質問ください。',
]

export const shopIntroduction = `<p>${shop[2]}</p>`
export const sellerIntroduction = `<p>${person[2]}</p>`

/**
 * An empty `who` marks the seller: `comments` then sets `isSeller`, and shows 出品者 as the name.
 */
const talk: { who: string; hours: number; words: Words }[] = [
  {
    who: 'ゆず',
    hours: -30,
    words: [
      'Hello. Are there any scratches on the back?',
      '您好，背面有划痕吗？',
      'はじめまして。裏側に傷はありますか？',
    ],
  },
  {
    who: '',
    hours: -28,
    words: [
      'Thank you for asking. There is one small scratch; I added a picture.',
      '感谢提问。有一处小划痕，已补充图片。',
      'ご質問ありがとうございます。小さな傷が一つあります。写真を追加しました。',
    ],
  },
  {
    who: 'kenta',
    hours: -5,
    words: [
      'Could you combine it with another item?',
      '可以和其他商品合并发货吗？',
      '他の商品とのおまとめは可能でしょうか？',
    ],
  },
]

const ratings: Words[] = [
  [
    'It arrived quickly and well packed. Thank you!',
    '到货很快，包装仔细。谢谢！',
    '迅速な発送と丁寧な梱包をありがとうございました！',
  ],
  [
    'Just as described. I would buy here again.',
    '与描述一致，会再次购买。',
    '説明どおりの品でした。また機会がありましたらお願いします。',
  ],
  ['Kind answers to all my questions.', '对我的问题都耐心回复。', '質問にも親切に答えていただきました。'],
]

/**
 * New ratings and new talk are picked up by themselves; a further constant beside `shop` and
 * `person` has to be added by hand.
 */
export const commentWords: Words[] = [shop, person, ...ratings, ...talk.map(({ words }) => words)]

/** What people ask under a product, and what its seller answers. */
export const comments = (): ProductComment[] =>
  talk.map(({ who, hours, words }) => ({
    photoUrl: sellerPicture(who || 'seller'),
    name: who || '出品者',
    // The same for an hour.
    created: timeIn(hours).replace(/..:..$/, '12:40'),
    message: words[2],
    isSeller: !who,
  }))

/**
 * The index is appended to the seller's id, so each rating asks for a picture under a different
 * key. Names go by the same index, so a fourth rating needs a fourth name. The times lie nine days
 * apart: -216, -432 and -648 hours.
 */
export const ratingsOf = (sellerId: string) =>
  ratings.map((words, index) => ({
    Picture: sellerPicture(sellerId + index),
    Name: ['みかん', 'sora', 'たけ'][index],
    Evaluations: words[2],
    EvaluationsTime: timeIn(-24 * 9 * (index + 1)),
  }))
