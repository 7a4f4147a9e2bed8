import type { ProfileUpdate } from '@/api/auth'
import type { MemberRecord } from '@/api/member'
import { listOf } from '@/common/reading'
import type { ChosenTag } from '@/shared/member/settings'

/** The profile on the page, before it is saved. */
export interface Profile extends Omit<ProfileUpdate, 'interestTagIds'> {
  interests: ChosenTag[]
}

/** The profile in a member's record; what is missing there stays missing, so that saving doesn't overwrite it. */
export function profileOf(member: Partial<MemberRecord>): Profile {
  const { nickName, birthdate, avatar, sex, mobile, mobilePrefix, email, wechatName, wechatOpenId } = member
  const known = { nickName, birthdate, avatar, sex, mobile, mobilePrefix, email, wechatName, wechatOpenId }
  const told = Object.entries(known).filter(([, value]) => value !== null && value !== undefined)
  return {
    ...Object.fromEntries(told),
    interests: listOf(member.interestTagVOList).filter(({ isSelected }) => isSelected),
  }
}

export const updateOf = ({ interests, ...told }: Profile): ProfileUpdate => ({
  ...told,
  interestTagIds: interests.map(({ tagId }) => tagId),
})
