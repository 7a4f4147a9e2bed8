import { computed, ref } from 'vue'
import { updateMemberLangAndAreaApi } from '@/api/member'
import type { AreaEntry } from '@/api/system'
import { i18n, setLanguage } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'
import { onShow } from '@/container/hooks'
import { pages } from '@/container/pages'
import { system } from '@/container/system'
import { appConfig } from '@/request/config'
import { useArticle } from '@/shared/articles/useArticle'
import { fetchAreas } from '@/shared/member/areas'
import { type LanguageCode, languageNamed, languageOf } from '@/request/languages'

/** Offered to those who have no area yet. */
const FIRST_AREA = 9
/** To be read before changing the area. */
const NOTICE = 4534
/** In this area, traditional Chinese is the first choice. */
const TAIWAN = 27

/** The member's area and language. Both are saved on the phone and on the server. */
export function useAreaSettings() {
  const chosenId = ref<number | string>()
  const language = ref<LanguageCode | ''>(appConfig.CU_LANG)
  const notice = useArticle(NOTICE)
  let formerId: number | string

  /**
   * At the first start the app is in English or simplified Chinese. Members who have chosen nothing yet see this page
   * in their phone's language, if the app has it.
   */
  async function speakAsPhone() {
    const own = languageNamed(system.language)
    if (appConfig.currency || !own || own === appConfig.CU_LANG || language.value !== appConfig.CU_LANG)
      return
    await setLanguage(own)
    language.value = own
  }
  const greeted = speakAsPhone()

  const loaded = useLoaded(async () => {
    await greeted
    const { areas: found, countryid } = await fetchAreas()
    formerId = appConfig.currency || FIRST_AREA
    // The service has ended in this area, so the member has to choose another one.
    if (!areaWith(formerId, found)) appConfig.currency = ''
    // It is loaded again at each return to the app. What the member has chosen meanwhile stays.
    if (chosenId.value === undefined) {
      chosenId.value = formerId
      if (Number(countryid) === TAIWAN && !appConfig.CU_LANG) language.value = 'zh_TW'
    }
    return found
  })
  const areaWith = (wanted: number | string | undefined, list: AreaEntry[]) =>
    list.find(({ id }) => String(id) === String(wanted))
  const areas = computed(() => loaded.value ?? [])
  const area = computed(() => areaWith(chosenId.value, areas.value))

  onShow(() => Promise.all([loaded.load(), notice.load()]))

  const save = waiting(async () => {
    // If the list can't be loaded, members keep their area. Without an area they need the list first.
    const areaId = area.value?.id ?? Number(appConfig.currency)
    if (!areaId) return areas.value.length ? $toastUtils.tips(i18n.xzCountryRegion) : loaded.load()
    if (appConfig.membertoken)
      await updateMemberLangAndAreaApi({ areaId, lang: languageOf(language.value).number })
    appConfig.currency = areaId
    if (language.value) await setLanguage(language.value)
    $toastUtils.success(i18n.setSuccess)
    // Also when the member has left the page, since the other pages are still in the old language.
    setTimeout(() => pages.relaunch('/dedidi/pages/dindex'), 1000)
  })

  /** A new area is saved only when its notice has been agreed to. */
  function confirm() {
    const isMoving = area.value && String(area.value.id) !== String(formerId)
    if (isMoving && notice.title) notice.isShown = true
    else return save()
  }

  return { loaded, areas, area, chosenId, language, notice, confirm, save }
}
