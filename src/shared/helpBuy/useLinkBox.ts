import { ref } from 'vue'
import { $constVars } from '@/common/constVars'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { paste } from '@/container/clipboard'
import { onShow } from '@/container/hooks'
import { pages } from '@/container/pages'
import { storage } from '@/container/storage'
import { findByLink, openFound } from './foundProduct'
import { words } from './words'

/** The field for a product's link. It opens the product's page, or the form for unknown products. */
export function useLinkBox() {
  const link = ref('')

  const resolve = waiting(async (text: string) => {
    const page = pages.top
    const found = await findByLink(text)
    if (pages.top !== page || openFound(found)) return
    const siteId = $constVars.site_id_buyforme
    pages.push('/dedidi/member/help-buy/attention', { pid: found.id ?? '', link: text, siteId })
  })

  async function handleConfirm(text = '') {
    link.value = text
    if (text) await resolve(text)
    else $toastUtils.tips(i18n.v2.helpPlaceholder)
  }

  /** Offers a link that the member has copied, so that they needn't paste it. Each text is offered once. */
  async function offerClip() {
    const text = await paste()
    if (!text || text === storage.read('clipLink')) return
    storage.write('clipLink', text)
    if (await $toastUtils.questionAsync(text, words.buyThis, i18n.comBuy, i18n.notNeed))
      await handleConfirm(text)
  }
  onShow(offerClip)

  return { link, handleConfirm }
}
