import { pages } from '@/container/pages'
import { system } from '@/container/system'
import { failureWords } from '@/request/failures'
import type { LegacyReply, LegacyResponse } from '@/request/legacy'
import { commonDialogs } from './commonDialogs'

/**
 * Deals with the codes that mean the same in every legacy reply, and answers whether it did. Callers run it first,
 * and do nothing more with a reply that it has dealt with.
 */
export function CheckLogin({ data }: LegacyResponse<Partial<LegacyReply>>): boolean {
  const { code, msg = '', key } = data
  switch (code) {
    case 120:
    case -120:
    case 122:
      pages.replace('/member/user/login')
      return true
    case 123:
      return true
    case 0:
    case -1:
      void commonDialogs.alert(msg || failureWords().refused)
      return true
    case 404:
      void commonDialogs.alertback(msg)
      return true
    case 301:
      void commonDialogs.alertlink(msg, key ? String(key) : undefined)
      return true
    default:
      return false
  }
}

/** Where a registration comes from, as the sign-in commands send it. */
export const setRegMod = () => (system.platform === 'ios' ? 0 : 1)
