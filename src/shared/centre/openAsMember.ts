import { pages } from '@/container/pages'
import type { QueryValues } from '@/container/route'
import { appConfig } from '@/request/config'
import type { PagePath } from '@/routes'

/** Opens a page that is about the member; visitors sign in first, which leads to their own page. */
export const openAsMember = (path: PagePath, query?: QueryValues) =>
  appConfig.membertoken ? pages.push(path, query) : pages.push('/member/user/login')
