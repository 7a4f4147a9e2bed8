/*
 * Builds the member record from the stored member and from figures worked out on every call: name,
 * chosen interests, level, balances, visible cart lines, unread messages and whether an order
 * exists. These fields come after the spread of the stored member, so they win over stored fields
 * of the same name.
 */
import type { MemberRecord } from '../../src/api/member'
import type { LanguageCode } from '../../src/request/languages'
import { unreadOf } from '../messages/rules'
import { balanceOf } from '../payments/balance'
import { levelOf } from '../rewards/levels'
import type { State } from '../state'
import { type Account, nameOf } from './accounts'
import { interestTags } from './interests'

/** The member's record, as the app gets it. */
export function memberRecordOf(state: State, account: Account, language: LanguageCode): MemberRecord {
  const { member } = account
  const { balance, available } = balanceOf(state, member.id)
  return {
    ...member,
    nickName: nameOf(member, language),
    interestTagVOList: interestTags(language)
      .filter(({ tagId }) => account.interests.includes(tagId))
      .map(({ tagId, tagName }) => ({ tagId, tagName, isSelected: true })),
    level: levelOf(state, member.id),
    balance,
    availableBalance: available,
    cartNum: account.cart.filter(({ isHidden }) => !isHidden).length,
    messageUnreadNum: unreadOf(state, member.id).length,
    isGeneratedOrder: state.orders.some(({ owner }) => owner === member.id),
  }
}
