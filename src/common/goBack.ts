import { pages } from '@/container/pages'

/** Back to the page before; a page that stands alone, opened by a link for instance, leads to the home tab. */
export const goBack = () => pages.back() || pages.switchTab('/dedidi/pages/dindex')
