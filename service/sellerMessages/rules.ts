import type { SellerMessageStatus } from '../../src/api/codes'
import type { Id } from '../../src/api/wrapper'
import type { Moving } from '../progress/thing'

/** Something that a member has the service write to a seller. */
export interface SellerMessage extends Moving<'sellerMessage', SellerMessageStatus> {
  id: number
  /** The member's own text has a price; templates are free. */
  payment?: string
  templateId?: number
  product: { id: Id; siteId: number; name: string; picture: string; url: string; yen: number }
  text: string
  isAnswered?: boolean
  /** The member wants no answers. */
  isMuted: boolean
}

/** Yen for a text of the member's own. */
export const priceOfText = 300
