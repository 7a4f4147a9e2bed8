import { computed, reactive, ref, shallowRef } from 'vue'
import { addLinked, buyLinked, getPurchasingInfo, type PurchasingInfo } from '@/api/legacy/products'
import { type BoughtNow, GetTempCart } from '@/api/legacy/tempCartHelper'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { waiting, whileWaiting } from '@/common/waiting'
import { onLoad, usePage, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import { addressesOf, type Picture, storedPicture } from '@/shared/upload/uploads'
import { faultOf, feeOf, type ItemForm, knownItem, variantOf } from './linkedItem'

/** The older form for goods of any shop: filled in as far as the service knows the link, and open to be corrected. */
export function useLinkedItem() {
  const link = usePage().query.good_link ?? ''
  const { wait } = useTimers()

  const info = shallowRef<PurchasingInfo>()
  const known = computed(() => info.value && knownItem(info.value))
  /** The place of the chosen value on each axis. */
  const choices = ref<number[]>([])
  const form = reactive<ItemForm>({
    name: '',
    attribute: '',
    price: '',
    margin: 0,
    quantity: 1,
    guarantee: -1,
    hasAgreed: false,
  })
  const pictures = ref<Picture[]>([])

  const chosen = computed(
    () => known.value?.axes.map(({ values }, axis) => values[choices.value[axis]!]!) ?? [],
  )
  const variant = computed(() => known.value && variantOf(known.value, chosen.value))

  function fillIn() {
    if (!variant.value) return
    const { image, price } = variant.value
    form.attribute = chosen.value.join()
    form.price = String(price ?? '')
    if (image) pictures.value = [storedPicture(image), ...pictures.value.slice(1)]
  }

  async function load() {
    try {
      info.value = await whileWaiting(() => getPurchasingInfo({ producturl: link }))
    } catch (error) {
      // The form can be filled in by hand as well.
      info.value = {}
      throw error
    }
    choices.value = known.value?.axes.map(() => 0) ?? []
    form.name = known.value?.title ?? ''
    fillIn()
  }
  onLoad(() => (link ? load() : $toastUtils.notice(i18n.qsrwzlj).then(goBack)))

  const showCart = () => pages.switchTab('/dedidi/pages/pay/dcart', { isBuyForMe: 1 })

  const send = waiting(async (isBoughtNow: boolean) => {
    const sent = (isBoughtNow ? buyLinked : addLinked)({
      tempcart: GetTempCart(),
      carttype: 1,
      back: 1,
      num: form.quantity,
      site: known.value?.site || info.value?.SiteName || '',
      name: form.name.trim(),
      attribute: form.attribute,
      picture: addressesOf(pictures.value)[0]!,
      price: Number(variant.value?.price ?? form.price),
      sureid: form.guarantee,
      floatpricerate: form.margin,
      sitelink: link,
    })
    const { code, msg, CartProductID }: BoughtNow = await orLookAgain(sent, showCart)
    if (msg) $toastUtils.tips(msg)
    if (!isBoughtNow) showCart()
    else if (code === 1) {
      // The member reads the message, and a second tap meanwhile adds nothing.
      await wait(1000)
      pages.push(
        '/dedidi/member/pay/ddown',
        CartProductID ? { isBuyNow: 1, isBuyForMe: 1, line: CartProductID } : { isBuyNow: 0, isBuyForMe: 1 },
      )
    }
  })

  return {
    info,
    known,
    /** What was chosen of a known product: its own price counts. */
    variant,
    choices,
    form,
    pictures,
    fee: computed(() => feeOf(Number(form.price) || 0, info.value ?? {})),
    choose(axis: number, value: number) {
      choices.value[axis] = value
      fillIn()
    },
    submit(isBoughtNow: boolean) {
      const picture = addressesOf(pictures.value)[0]
      const fault = faultOf(form, picture, known.value, variant.value, chosen.value.join())
      if (!fault) return send(isBoughtNow)
      return 'alert' in fault ? $toastUtils.notice(fault.alert) : $toastUtils.tips(fault.hint)
    },
  }
}
