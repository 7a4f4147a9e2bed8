import { computed, reactive, ref, shallowRef } from 'vue'
import {
  addAddress,
  type AreaNode,
  editAddress,
  getStateCitys,
  getTreeAddress,
  type LegacyAddress,
} from '@/api/legacy/addresses'
import { orLookAgain } from '@/common/lostAnswers'
import { isKnown, listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { newest, waiting } from '@/common/waiting'
import { onLoad } from '@/container/hooks'
import { appConfig } from '@/request/config'
import { areaOf, emptyAddress, faultOf } from './addressForm'

const MAINLAND = 9

/** The form of the older address book, for a new address or a listed one. */
export function useOlderAddress(loadBook: () => unknown) {
  const isShown = ref(false)
  function showBook() {
    isShown.value = false
    return loadBook()
  }

  const form = reactive(emptyAddress())
  const hasPostCode = Number(appConfig.currency) !== MAINLAND

  const country = shallowRef<AreaNode>()
  const loadCountry = async () =>
    void (country.value = listOf<AreaNode>((await getTreeAddress()).AreaNameData)[0])
  onLoad(loadCountry)

  /** The cities of the postal code. If there are none, the member types the city. */
  const cities = shallowRef<string[]>([])
  const knowsCodes = () => hasPostCode && Number(country.value?.IsList) > 0
  /**
   * Every form starts a request, also one without a postal code, so that a late answer for another form is ignored.
   */
  const findCities = newest(
    async (code: string) => (code && knowsCodes() ? getStateCitys({ PostalCode: code }) : undefined),
    found => {
      const StateName = found?.StateName
      cities.value = StateName ? listOf<string>(found.CityNames) : []
      if (StateName && country.value) Object.assign(form, { StateName }, areaOf(country.value, StateName))
    },
  )

  const save = waiting(async () => {
    if (form.ID > 0) await editAddress({ ...form })
    else await orLookAgain(addAddress({ ...form }), showBook)
    await showBook()
  })

  return {
    isShown,
    showBook,
    form,
    hasPostCode,
    cities,
    asksForCity: computed(() => Number(country.value?.IsWriteStateCity) > 0),
    /** 'needed' when the state must be chosen. */
    asksForState: computed(() => {
      const { IsWriteStateCity, IsList } = country.value ?? {}
      if (!(Number(IsWriteStateCity) > 0) || Number(IsList) > 0) return undefined
      return Number(IsWriteStateCity) === 2 ? 'needed' : 'offered'
    }),
    areas: computed(() => {
      if (!country.value) return []
      const { label, value, children } = country.value
      const states = listOf(children).map(state => ({ text: state.label, value: Number(state.value) }))
      return [{ text: label, value: Number(value), children: states.length ? states : undefined }]
    }),

    async open(address?: LegacyAddress) {
      const known = Object.entries(address ?? {}).filter(([, value]) => isKnown(value))
      Object.assign(form, emptyAddress(), Object.fromEntries(known))
      cities.value = []
      isShown.value = true
      if (!country.value) await loadCountry()
      await findCities(form.PostalCode)
    },
    /** The new postal code may be in another place. */
    async changeCode() {
      cities.value = []
      if (form.PostalCode && knowsCodes()) Object.assign(form, { StateName: '', CityName: '' })
      await findCities(form.PostalCode)
    },
    chooseArea([, state]: string[]) {
      if (country.value) Object.assign(form, areaOf(country.value, state))
    },
    submit() {
      const fault = faultOf(form, hasPostCode)
      return fault ? $toastUtils.tips(fault) : save()
    },
  }
}
