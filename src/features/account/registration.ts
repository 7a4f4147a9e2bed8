import type { Registration } from '@/api/auth'

/**
 * The phone number or e-mail address that the new member has proven. It is passed from page to page in memory, so
 * that no link can set another one.
 */
export type Proven = Pick<Registration, 'registerType' | 'registerValue' | 'registerValuePrefix'>

/** What the first step passes to the second, with the code from a friend's link. */
export type FirstStep = Proven & Pick<Registration, 'inviteCode'>

/** What the last step needs from the steps before, including the password. */
export type RegisterParams = Omit<Registration, 'updateMemberProfileDTO'>

export const PASSWORD_STEP = '/member/user/regtwo'
export const PROFILE_STEP = '/member/user/regthree'
