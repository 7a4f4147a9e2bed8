import { SellerMessageStatus } from '../../src/api/codes'
import { goodById, smallPictureOf } from '../goods/index'
import { newId, newNumber } from '../numbers'
import { live } from '../progress/sample'
import { begin } from '../progress/thing'
import type { State } from '../state'
import type { SellerMessage } from './rules'

const { inReview, rejected, toBeSent, sent, failed } = SellerMessageStatus

/** A message to a seller at every stage. */
export function addSellerMessages(state: State, owner: number) {
  for (const [index, [goodId, text, ...way]] of (
    [
      [50307, '額の裏側の写真も見せていただけますか？'],
      [20104, '少しお値下げいただけますか？', toBeSent],
      [30104, 'こちらはまだ購入できますか？', toBeSent, sent],
      [50402, '直接お取引できますか？', rejected],
      [40307, '丁寧な梱包をお願いできますか？', toBeSent, failed],
    ] as const
  ).entries()) {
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
    state.sellerMessages.push(live(message, index * 2 + 0.5, inReview, ...way))
  }
}
