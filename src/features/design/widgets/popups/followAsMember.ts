import { $vendor } from '@/shared/navigation/vendor'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'

/** Follows a popup's link. Visitors sign in first. Answers whether the link was followed. */
export function followAsMember(link?: string): boolean {
  if (!appConfig.membertoken) {
    pages.push('/member/user/login')
    return false
  }
  $vendor.golink(link)
  return true
}
