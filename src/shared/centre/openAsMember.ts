import { pages } from '@/container/pages'
import type { QueryValues } from '@/container/route'
import { appConfig } from '@/request/config'
import type { PagePath } from '@/routes'

/** Opens a page that is about the member; a guest signs in first, which leads him to his own page. */
export const openAsMember = (path: PagePath, query?: QueryValues) =>
  appConfig.membertoken ? pages.push(path, query) : pages.push('/member/user/login')
