import { computed, ref, shallowRef } from 'vue'
import { updateMemberLangAndAreaApi } from '@/api/member'
import type { AreaEntry } from '@/api/system'
import { i18n, setLanguage } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { onShow, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { useArticle } from '@/shared/articles/useArticle'
import { fetchAreas } from '@/shared/member/areas'
import { type LanguageCode, languageOf } from '@/request/languages'

/** Offered to those who have no area yet. */
const FIRST_AREA = 9
/** To be read before changing the area. */
const NOTICE = 4534
/** Callers from there read traditional Chinese. */
const TAIWAN = 27

/** Where the member lives and what he reads: chosen here, and kept by the phone and by the server. */
export function useAreaSettings() {
  const areas = shallowRef<AreaEntry[]>([])
  const chosenId = ref<number | string>()
  const language = ref<LanguageCode | ''>(appConfig.CU_LANG)
  const notice = useArticle(NOTICE)

  const area = computed(() => areas.value.find(({ id }) => String(id) === String(chosenId.value)))
  let formerId: number | string
  const { after } = useTimers()

  async function loadAreas() {
    const { areas: found, countryid } = await fetchAreas()
    areas.value = found
    chosenId.value = formerId = appConfig.currency || FIRST_AREA
    // The service has left this area, so the member has to choose another one.
    if (areas.value.length && !area.value) appConfig.currency = ''
    if (Number(countryid) === TAIWAN && !appConfig.CU_LANG) language.value = 'zh_TW'
  }

  onShow(waiting(() => Promise.all([loadAreas(), notice.load()])))

  const save = waiting(async () => {
    // When the list didn't come, the member stays in his area; without one he needs the list first.
    const areaId = area.value?.id ?? Number(appConfig.currency)
    if (!areaId) return areas.value.length ? $toastUtils.tips(i18n.xzCountryRegion) : loadAreas()
    if (appConfig.membertoken)
      await updateMemberLangAndAreaApi({ areaId, lang: languageOf(language.value).number })
    appConfig.currency = areaId
    if (language.value) await setLanguage(language.value)
    $toastUtils.success(i18n.setSuccess)
    after(1000, () => pages.relaunch('/dedidi/pages/dindex'))
  })

  /** A new area is saved only when its notice has been agreed to. */
  function confirm() {
    const isMoving = area.value && String(area.value.id) !== String(formerId)
    if (isMoving && notice.title) notice.isShown = true
    else return save()
  }

  return { areas, area, chosenId, language, notice, confirm, save }
}
