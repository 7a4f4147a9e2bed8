import type { SiteInfo } from '@/api/site'
import { pages } from '@/container/pages'

/** Some sites have a page of their own, which the server names. The others share one page. */
export const openSite = ({ id, name, appDecorationPath }: SiteInfo): boolean =>
  (Boolean(appDecorationPath) && pages.follow(appDecorationPath, { siteId: id })) ||
  pages.push('/dedidi/pages/site-detail/index', { id, site: name, siteId: id })
