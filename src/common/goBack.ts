import { type PageAddress, pages } from '@/container/pages'
import { readRoute } from '@/container/route'

/** Back to the page before. If there is none, after a link for instance, opens the home tab. */
export const goBack = () => pages.back() || pages.switchTab('/dedidi/pages/dindex')

/** Leaves the page for another one, which is opened only where it doesn't lie below already. */
export const leaveFor = (address: PageAddress) =>
  pages.all.at(-2)?.route.path === readRoute(address).path ? pages.back() : pages.replace(address)
