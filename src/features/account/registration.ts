import type { Registration } from '@/api/auth'

/** The number or address that the newcomer has proven. */
export type Proven = Pick<Registration, 'registerType' | 'registerValue' | 'registerValuePrefix'>

/** What the last step needs of those before it. It holds the password, so it goes from page to page in memory only. */
export type RegisterParams = Omit<Registration, 'updateMemberProfileDTO'>

export const FIRST_STEP = '/member/user/regone'
export const PASSWORD_STEP = '/member/user/regtwo'
export const PROFILE_STEP = '/member/user/regthree'
