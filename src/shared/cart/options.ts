import type { SiteInfo } from '@/api/site'
import { $constVars } from '@/common/constVars'

/** The differences between the places that show the cart. */
export interface CartOptions {
  /** The site id in requests for help-buy lines. The filter doesn't offer it. */
  helpSiteId(recommended: SiteInfo[]): number
  /** What explains the services: an article, or the descriptions of the services themselves. */
  serviceTexts: 'article' | 'descriptions'
  /** Whether all services of a line can be removed. */
  canClearServices: boolean
  /** Whether goods of the service's own catalogue open on their own page. */
  hasOwnCatalogue: boolean
  /** The question before invalid lines are deleted. */
  removalQuestion: 'dcart27' | 'dcart28'
}

const firstSite = (recommended: SiteInfo[]) => recommended[0]?.id ?? 0

const tab: CartOptions = {
  helpSiteId: () => $constVars.site_id_buyforme,
  serviceTexts: 'article',
  canClearServices: true,
  hasOwnCatalogue: true,
  removalQuestion: 'dcart28',
}

export const cartOptions = {
  /** The tab page. */
  tab,
  /** The page that a product page opens. */
  twin: {
    ...tab,
    helpSiteId: firstSite,
    serviceTexts: 'descriptions',
    canClearServices: false,
    hasOwnCatalogue: false,
    removalQuestion: 'dcart27',
  },
  /** A part of a site's storefront. */
  storefront: { ...tab, helpSiteId: firstSite, hasOwnCatalogue: false },
} satisfies Record<string, CartOptions>
