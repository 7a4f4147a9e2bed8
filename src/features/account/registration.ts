import type { Registration } from '@/api/auth'
import type { Profile } from './profile'

/**
 * The phone number or e-mail address that the new member has proven. It is passed from page to page in memory, so
 * that no link can set another one.
 */
export type Proven = Pick<Registration, 'registerType' | 'registerValue' | 'registerValuePrefix'>

/** The last step fills it in. It belongs to the first, so that who goes back to correct something finds it again. */
interface Draft {
  profile: Profile
}

/** What the first step passes to the second, with the code from a friend's link. */
export interface FirstStep extends Draft {
  proven: Proven
  inviteCode: string
}

/** What the last step needs from the steps before, including the password. */
export interface LastStep extends Draft {
  account: Omit<Registration, 'updateMemberProfileDTO'>
}

export const PASSWORD_STEP = '/member/user/regtwo'
export const PROFILE_STEP = '/member/user/regthree'
