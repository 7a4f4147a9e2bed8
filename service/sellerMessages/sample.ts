/*
 * Gives a member five sample messages that stand at different stages, from waiting for review to
 * sent, rejected or failed. Each row names a good, the Japanese text and the statuses that follow
 * the review, and becomes one stored message.
 */
import { SellerMessageStatus } from '../../src/api/codes'
import { goodById, smallPictureOf } from '../goods/index'
import { newId, newNumber } from '../numbers'
import { live } from '../progress/sample'
import { begin } from '../progress/thing'
import type { State } from '../state'
import type { Words } from '../texts'
import type { SellerMessage } from './rules'

const { inReview, rejected, toBeSent, sent, failed } = SellerMessageStatus

/** What Mei wrote herself, and how it was translated for the sellers. */
export const ownTexts: Words[] = [
  [
    'Could you also show me the back of the frame?',
    '可以再看一下画框背面的照片吗？',
    '額の裏側の写真も見せていただけますか？',
  ],
  ['Could we deal directly?', '可以直接交易吗？', '直接お取引できますか？'],
]

/** A message to a seller at every stage. */
export function addSellerMessages(state: State, owner: number) {
  // `way` takes the rest of the row. It is empty in the first one, which therefore stays in
  // review.
  for (const [index, [goodId, text, ...way]] of (
    [
      [50307, ownTexts[0]![2]],
      [20104, '少しお値下げいただけますか？', toBeSent],
      [30104, 'こちらはまだ購入できますか？', toBeSent, sent],
      [50402, ownTexts[1]![2], rejected],
      [40307, '丁寧な梱包をお願いできますか？', toBeSent, failed],
    ] as const
  ).entries()) {
    // The good must exist in `state.goods`, or reading its id below throws.
    const good = goodById(state.goods, goodId)!
    const message: SellerMessage = {
      ...begin('sellerMessage', newNumber(state), owner, inReview),
      id: newId(state),
      product: {
        id: good.id,
        siteId: 3,
        name: good.title[2],
        picture: smallPictureOf(good),
        url: good.url,
        yen: good.yen,
      },
      text,
      isMuted: index === 2,
    }
    // The second argument grows with the row: 0.5, 2.5, 4.5, 6.5, 8.5.
    state.sellerMessages.push(live(message, index * 2 + 0.5, inReview, ...way))
  }
}
