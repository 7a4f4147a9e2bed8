import type { Registration } from '@/api/auth'

/** The number or address that the newcomer has proven. It goes from page to page in memory: no link may name another. */
export type Proven = Pick<Registration, 'registerType' | 'registerValue' | 'registerValuePrefix'>

/** What the first step hands to the second: the code of a friend's link, too. */
export type FirstStep = Proven & Pick<Registration, 'inviteCode'>

/** What the last step needs of those before it, the password among it. */
export type RegisterParams = Omit<Registration, 'updateMemberProfileDTO'>

export const PASSWORD_STEP = '/member/user/regtwo'
export const PROFILE_STEP = '/member/user/regthree'
