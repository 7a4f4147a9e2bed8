/*
 * Holds the state of a form for ordering goods by their link, and sends it to the cart or straight
 * to buying. On load the product is looked up; its title and the variant picked on the axes fill
 * the form. Choosing another value fills in the variant's fields again. submit checks the form
 * first, and only then does send call the service, through add in both cases.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { addLinked, buyLinked, getPurchasingInfo, type PurchasingInfo } from '@/api/legacy/products'
import { GetTempCart } from '@/api/legacy/tempCartHelper'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { waiting, whileWaiting } from '@/common/waiting'
import { onLoad, usePage, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import { addressesOf, type Picture, storedPicture } from '@/shared/upload/uploads'
import { buyAtOnce } from './buyAtOnce'
import { faultOf, feeOf, type ItemForm, knownItem, variantOf } from './linkedItem'

/**
 * The older form for goods of any shop. It is filled in as far as the service knows the product, and can be
 * corrected.
 */
export function useLinkedItem() {
  const link = usePage().query.good_link ?? ''
  const { wait } = useTimers()

  const info = shallowRef<PurchasingInfo>()
  // Undefined until the lookup has answered.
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

  // One value per axis: choices [1, 0] take the second value of the first axis and the first value
  // of the second.
  const chosen = computed(
    () => known.value?.axes.map(({ values }, axis) => values[choices.value[axis]!]!) ?? [],
  )
  const variant = computed(() => known.value && variantOf(known.value, chosen.value))

  // Without a matching variant the fields stay as they are, so typed values aren't lost.
  function fillIn() {
    if (!variant.value) return
    const { image, price } = variant.value
    form.attribute = chosen.value.join()
    form.price = String(price ?? '')
    // Only the first picture is replaced. Those after it stay.
    if (image) pictures.value = [storedPicture(image), ...pictures.value.slice(1)]
  }

  async function load() {
    try {
      info.value = await whileWaiting(() => getPurchasingInfo({ producturl: link }))
    } catch (error) {
      // The member can also fill in the form by hand.
      info.value = {}
      throw error
    }
    // Must come before fillIn, since the variant is derived from the choices. Each axis starts at
    // its first value.
    choices.value = known.value?.axes.map(() => 0) ?? []
    form.name = known.value?.title ?? ''
    fillIn()
  }
  onLoad(() => (link ? load() : $toastUtils.notice(i18n.qsrwzlj).then(goBack)))

  const showCart = () => pages.switchTab('/dedidi/pages/pay/dcart', { isBuyForMe: 1 })

  // The price of the variant goes before the one in the form, which counts only when the variant
  // has none.
  async function add(command: typeof addLinked) {
    const sent = command({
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
    const reply = await orLookAgain(sent, showCart)
    if (reply.msg) $toastUtils.tips(reply.msg)
    return reply
  }

  const send = waiting(async (isBoughtNow: boolean) => {
    if (!isBoughtNow) {
      await add(addLinked)
      return showCart()
    }
    // Returns the reply in any case, but waits a second only after a success.
    const buy = async () => {
      const reply = await add(buyLinked)
      // Time for reading the message. Meanwhile a second tap does nothing.
      if (reply.code === 1) await wait(1000)
      return reply
    }
    await buyAtOnce(buy, form.quantity, 1)
  })

  return {
    info,
    known,
    /** The chosen variant of a known product. Its price can't be changed. */
    variant,
    choices,
    form,
    pictures,
    fee: computed(() => feeOf(Number(form.price) || 0, info.value ?? {})),
    choose(axis: number, value: number) {
      choices.value[axis] = value
      fillIn()
    },
    // Returns what is wrong as a notice or a short tip, and sends nothing then. add relies on this
    // order, as it takes a first picture for granted.
    submit(isBoughtNow: boolean) {
      const picture = addressesOf(pictures.value)[0]
      const fault = faultOf(form, picture, known.value, variant.value, chosen.value.join())
      if (!fault) return send(isBoughtNow)
      return 'alert' in fault ? $toastUtils.notice(fault.alert) : $toastUtils.tips(fault.hint)
    },
  }
}
