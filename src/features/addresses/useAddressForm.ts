import { computed, reactive, shallowRef } from 'vue'
import { addDetailApi, addOrModifyApi, getCurrentMemberAddressApi, type MemberAddress } from '@/api/address'
import { sendEmailOrSMSApi } from '@/api/member'
import { cityTreeApi, IDCardOCRApi, postalCodeCityApi, type RegionNode } from '@/api/system'
import type { Id } from '@/api/wrapper'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { orGoOnIfMade } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { isEmail } from '@/common/valider'
import { newest, single, whileWaiting } from '@/common/waiting'
import { useOpener, usePage, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { SettledFailure } from '@/request/failures'
import { messageType } from '@/shared/proof/captchaTypes'
import { useCodeRequest } from '@/shared/proof/useCodeRequest'
import type { CardSide } from '@/shared/upload/CardPhotos.vue'
import { choosePicture } from '@/shared/upload/uploads'
import {
  type CardInfo,
  contactFault,
  differsFrom,
  formOf,
  isAmong,
  isSavedAbroad,
  levelsOf,
  MAINLAND,
  withRegion,
} from './addressForm'
import { endAt, positionOf, regionChoices } from './regions'
import { words } from './words'

/** The names of the two sides in the call that reads a card. */
const sides: Record<CardSide, number> = { idcardFront: 0, idcardBack: 1 }

/** Adds an address, or changes the one with this id. */
export function useAddressForm(id: Id = '') {
  const isMainland = Number(appConfig.currency) === MAINLAND
  const form = reactive(formOf({}, isMainland))
  const page = usePage()
  const opener = useOpener()
  const { wait } = useTimers()

  /** The name and number that were read from the card. For a saved address, its own name and number. */
  const card = shallowRef<CardInfo>({ name: '', id: '' })
  let isWarned = false

  const address = useLoaded(async (): Promise<Partial<MemberAddress>> => {
    if (!id) return {}
    const { data } = await addDetailApi({ id })
    if (!data?.id) throw new SettledFailure('The address came without its fields')
    Object.assign(form, formOf(data, isMainland))
    card.value = { name: form.contactName, id: form.idcardNo ?? '' }
    return data
  })

  const countries = shallowRef<RegionNode[]>([])
  const regions = computed(() => regionChoices(countries.value, levelsOf(isMainland)))
  const loadRegions = async () => void (countries.value = listOf((await cityTreeApi()).data))

  /** The list may be missing, or in another language than the address. */
  const isListed = () => positionOf(regions.value, [form.country, form.state]).length > 1
  /** Only mainland China's regions go down to the city. Members who live there may have parcels sent abroad as well. */
  const isAbroad = computed(
    () =>
      !isMainland ||
      endAt(countries.value, form.country, form.state) ||
      (isSavedAbroad(address.value ?? {}) && !isListed()),
  )

  const cities = shallowRef<string[]>([])
  const loadCities = newest(postalCodeCityApi, ({ data }) => {
    const found = data?.stateName ? listOf(data.citys) : []
    cities.value = found.map(({ cityName }) => cityName ?? '')
  })
  /** The newest search for a postal code. It may have started with the tap on the city field. */
  let lookUp: Promise<unknown> = Promise.resolve()

  const codeRequest = useCodeRequest({
    seconds: 30,
    isBySms: () => false,
    findFault() {
      if (!form.contactEmail) return i18n.inputEmail
      if (!isEmail(form.contactEmail)) return i18n.plzChoooseRefundEmail
    },
    send: () => sendEmailOrSMSApi({ messageType: messageType.changeAddress, sendTarget: form.contactEmail }),
  })

  /** Reads the card from its photo. A photo that can't be read is removed. */
  async function readCard(side: CardSide) {
    try {
      const { data } = await IDCardOCRApi({ imageUrl: form[side]!, type: sides[side] })
      if (side !== 'idcardFront') return
      card.value = { name: data?.name ?? '', id: data?.idNum ?? '' }
      form.contactName = card.value.name || form.contactName
      form.idcardNo = card.value.id || form.idcardNo
    } catch (error) {
      form[side] = ''
      throw error
    }
  }

  async function askForService() {
    const { cardTip, itips, contactCustomer, icancel } = i18n
    if (await $toastUtils.questionAsync(cardTip, itips, contactCustomer, icancel))
      pages.push('/member/home/kefu')
    else isWarned = true
  }

  const save = single(async () => {
    const isSaved = await whileWaiting(() =>
      orGoOnIfMade(addOrModifyApi({ ...form, sendTarget: form.contactEmail }), async () =>
        isAmong(listOf((await getCurrentMemberAddressApi({}, 'quiet')).data), form),
      ),
    )
    if (isSaved) $toastUtils.tips(i18n.v2.other2)
    // If the member hasn't waited, the address is in the address book all the same.
    if (page !== pages.top) return opener.reply(undefined)
    await wait(1500)
    goBack()
  })

  return {
    isMainland,
    isAbroad,
    form,
    address,
    codeRequest,
    cities,
    regions,
    /** The region at which the picker opens: that of the address, if it is in the list, or the member's area. */
    regionPosition() {
      const { country, state, city, district = '' } = form
      const position = positionOf(regions.value, [country, state, city, district])
      return position.length ? position : [Number(appConfig.currency)]
    },
    loadRegions,
    chooseRegion(names: string[]) {
      if (!isAbroad.value) form.city = '' // It belonged to the region before.
      Object.assign(form, withRegion(names))
    },
    lookUpCities() {
      if (form.postCode) lookUp = loadCities({ postalCode: form.postCode })
      return lookUp
    },
    /** Answers whether there are cities to choose from. */
    hasCities: () => lookUp.catch(() => {}).then(() => cities.value.length > 0),

    async addPhoto(side: CardSide) {
      const location = await choosePicture('idCard')
      if (!location) return
      form[side] = location
      await whileWaiting(() => readCard(side))
    },

    /** The fields have been checked already. */
    submit() {
      if (isMainland) {
        if (!form.idcardFront || !form.idcardBack) return $toastUtils.tips(words.uploadCard)
        if (!isWarned && differsFrom(card.value, form)) return askForService()
      }
      const fault = contactFault(form, !isAbroad.value)
      if (fault) return $toastUtils.tips(fault)
      const { country, state, city, district } = form
      if (!isAbroad.value && !district && !endAt(countries.value, country, state, city))
        return $toastUtils.tips(words.selectDistrict)
      return save()
    },
  }
}
