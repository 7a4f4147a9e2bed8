import type { IdentityCard, InterestTagChoice } from '@/api/point'
import type { AreaEntry } from '@/api/system'

/** A tag as the member's record and the picker both know it. */
export type ChosenTag = Pick<InterestTagChoice, 'tagId' | 'tagName'>

/** What can be changed in the sheet, and the value of each kind. */
export interface Settings {
  country: AreaEntry
  /** A day, written "1990-01-05". */
  datepicker: string
  email: { email: string; VerifyCode: string }
  /** The prefix is the calling code without its plus. */
  phone: { mobile: string; mobileCode: string; mobilePrefix: string }
  interest: ChosenTag[]
  auth: IdentityCard
  invite: string
}

/** The text of the button. An existing value is shown first, and some kinds can then be changed. */
export function nextButton(types: keyof Settings, isEditing: boolean) {
  if (isEditing) return 'confirm'
  if (types === 'email') return 'changeEmail'
  if (types === 'auth') return 'changeBind'
}

/** What the server needs to accept a new address or number; false while something is missing. */
export function proofOf<Kind extends keyof Settings>(types: Kind, value?: Settings[Kind]) {
  if (types === 'email') {
    const { email, VerifyCode } = value as Settings['email']
    return email && VerifyCode ? { sendTarget: email, captchaCode: VerifyCode } : false
  }
  if (types === 'phone') {
    const { mobile, mobileCode, mobilePrefix } = value as Settings['phone']
    return mobile && mobileCode ? { sendTarget: `+${mobilePrefix}${mobile}`, captchaCode: mobileCode } : false
  }
}
