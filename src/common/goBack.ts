import { type PageAddress, pages } from '@/container/pages'
import { readRoute } from '@/container/route'

/** Back to the page before; a page that stands alone, opened by a link for instance, leads to the home tab. */
export const goBack = () => pages.back() || pages.switchTab('/dedidi/pages/dindex')

/** Leaves the page for another one, which is opened only where it doesn't lie below already. */
export const leaveFor = (address: PageAddress) =>
  pages.all.at(-2)?.route.path === readRoute(address).path ? pages.back() : pages.replace(address)
