/*
 * Keeps the state of the sheet in which a product is chosen, and sends what was chosen to the
 * cart, to a purchase at once or to a presale order. OpenDialog loads the product into model, from
 * which the levels, the limit and the stock are computed. ChooseAtt changes chosen and, if a
 * combination matches, buying, which supplies the attid of the order. The cart and the fast
 * purchase share buy and send, while a presale goes through placeOrder. The page learns of the
 * outcome through the closed and changed events.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { type Combination, depositDown, getProductBuy, type ProductBuyInfo } from '@/api/legacy/purchase'
import { type CartChoice, FastAdd, GiftAddFull } from '@/api/legacy/tempCartHelper'
import type { Id } from '@/api/wrapper'
import { i18n, joined } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { isKnown, listOf } from '@/common/reading'
import { readServerTime, timeToString } from '@/common/time'
import { $toastUtils } from '@/common/toastUtils'
import { newest, waiting } from '@/common/waiting'
import { pages } from '@/container/pages'
import { storage } from '@/container/storage'
import { failureWords } from '@/request/failures'
import { refreshMember } from '@/shared/member/session'
import { $store } from '@/store'
import { usePaying } from '@/shared/payment/usePaying'
import { buyAtOnce } from '../buyAtOnce'
import { placeOrder } from '../cashier/placeOrder'
import { isCovered } from './adults'
import { words } from '../words'
import { combinationOf, stockOfFirst, stockText } from './combinations'

/**
 * Products with this ColumnID never open the sheet: show sends them to a page of their own.
 */
const SNACK_BOX = 892
/**
 * Products with this ColumnID get no marks on their values, and isFast stays false for them.
 */
const WITHOUT_MARKS = 828
const PRESALE = 794

/**
 * Only kept and handed out as type; the functions here don't branch on it.
 */
export type BuyMode = 'normal' | 'addCart' | 'addFast' | 'changeAtt'

/** The events for the page that has opened the dialog. */
export interface Choice {
  /**
   * 0 if no combination has been taken yet.
   */
  attid: Id
  attr: string
  /** Pieces left of the chosen combination. */
  number: number
  count: number
}

function openSnackBox(id: Id) {
  if (!pages.follow('/pages/shop/snack_box', { id })) $toastUtils.tips(words.gone)
}

/**
 * Buying a product of the older mall: what can be chosen of it, and adding it to the cart, buying at once, and
 * ordering a presale.
 */
export function useBuying(tell: { closed: (choice: Choice) => void; changed: (choice: Choice) => void }) {
  const paying = usePaying()
  const isShown = ref(false)
  const type = ref<BuyMode>('normal')
  const model = shallowRef<ProductBuyInfo>()
  // One entry for each level, in their order; undefined where nothing is chosen.
  const chosen = ref<(Id | undefined)[]>([])
  const count = ref(1)
  /** The combination that the sheet shows. If none matches, it is the last one. */
  const buying = shallowRef<NonNullable<ProductBuyInfo['attbuying']>>()
  // Set by OpenDialog and read by buy. Nothing on display depends on it, so it needn't be
  // reactive.
  let isGift = false

  const levels = computed(() =>
    Number(model.value?.HaveAttribute) === 1 ? listOf(model.value?.attlist) : [],
  )
  // 0 means no limit. Missing, unreadable and negative values all end up as 0.
  const limit = computed(() => Math.max(0, Number(model.value?.LimtOrderBuy) || 0))
  const isPresale = computed(() => Number(model.value?.ColumnID) === PRESALE)
  const isPlain = computed(() => Number(model.value?.ColumnID) === WITHOUT_MARKS)

  /** Everything is chosen, but this combination doesn't exist. */
  const isMissing = computed(
    () =>
      levels.value.length > 0 &&
      chosen.value.every(id => id !== undefined) &&
      !combinationOf(listOf(model.value?.attdatas), chosen.value),
  )

  // Renames id to attid, so that buying has the same shape whether it comes from attbuying or from
  // the list of combinations. Without a picture of its own, a combination shows the product's.
  function take({ id: attid, ...facts }: Combination) {
    buying.value = {
      ...facts,
      attid,
      picture: facts.picture || model.value?.picture,
    }
  }

  // The attid travels along with the reply, so the second function knows which combination was
  // asked for in this very call.
  const show = newest(
    async (id: Id, attid?: Id) => ({ reply: await getProductBuy(id), attid }),
    ({ reply, attid }) => {
      if (Number(reply.ColumnID) === SNACK_BOX) return openSnackBox(reply.id)
      // Returns before anything is set, so the sheet doesn't open for this reply.
      if (!reply.attbuying) return void $toastUtils.notice(reply.msg || failureWords().refused)
      // Must come first: take reads the picture from model, and levels is computed from it.
      model.value = reply
      buying.value = { ...reply.attbuying, picture: reply.attbuying.picture || reply.picture }
      const combinations = listOf(reply.attdatas)
      const wanted = combinations.find(({ id }) => attid !== undefined && String(id) === String(attid))
      const parts = wanted && String(wanted.classarr).split(',')
      if (wanted) take(wanted)
      // A wanted combination '3,15' gives the texts '3' and '15'; otherwise the server's own
      // choice is used. A null becomes undefined, the value that isMissing looks for.
      chosen.value = levels.value.map(({ choose }, level) => parts?.[level] ?? choose ?? undefined)
      isShown.value = true
      // With two levels, stock is read from attsdatas, so an empty one is reported. The sheet
      // stays open all the same.
      if (levels.value.length > 1 && !reply.attsdatas?.[0]) void $toastUtils.notice(i18n.dataError)
    },
  )

  const choice = (): Choice => ({
    attid: buying.value?.attid ?? 0,
    attr: buying.value?.attr ?? '',
    number: Number(buying.value?.number ?? 0),
    count: count.value,
  })

  function hideModal() {
    // Keeps closed from being told twice for one opening.
    if (!isShown.value) return
    isShown.value = false
    tell.closed(choice())
  }

  /** What is ordered; nothing while no combination matches what was chosen. */
  function ordered(): CartChoice | undefined {
    if (isMissing.value) return void $toastUtils.tips(i18n.specNoStock)
    return { id: model.value!.id, attid: buying.value?.attid ?? 0, num: count.value }
  }

  async function addFast(order: CartChoice, isOfGift: boolean) {
    const reply = await (isOfGift ? GiftAddFull : FastAdd)(order)
    if (reply.msg) $toastUtils.tips(reply.msg)
    return reply
  }

  // A purchase at once ends with buyAtOnce. Adding to the cart goes on to refreshMember, after the
  // cart has been changed.
  const send = waiting(async (order: CartChoice, isFast: boolean, isOfGift: boolean) => {
    if (isFast) return buyAtOnce(() => addFast(order, isOfGift), order.num, 0)
    await orLookAgain($store.dispatch(isOfGift ? 'GiftCartAdd' : 'CartAdd', order), refreshMember)
    await refreshMember()
  })

  /** If goods can't be sent back, the member is told once, before buying. */
  async function buy(isFast: boolean) {
    // A closed sheet orders nothing, which also stops a second tap. The order is put together
    // here, before hideModal and the question, so later changes don't reach it.
    const order = isShown.value && ordered()
    if (!order) return
    const { IsCanReturn, MeitongTips = '', FullList } = model.value!
    // Only a known 0 makes goods final; a missing field doesn't.
    const isFinal = isKnown(IsCanReturn) && Number(IsCanReturn) === 0
    hideModal()
    if (isFinal && !storage.read('tuihuoAlert')) {
      // Stored before the answer and under one key for all products: whoever declines isn't asked
      // again at the next purchase.
      storage.write('tuihuoAlert', true)
      if (!(await $toastUtils.questionAsync(MeitongTips, '', i18n.iKnowIt))) return
    }
    // The gift commands need a sheet opened as a gift, a FullList, and goods that can be sent
    // back. Otherwise the ordinary ones are used.
    await send(order, isFast, isGift && Boolean(FullList) && !isFinal)
  }

  // Inside reactive the refs are read without .value. Setting isShown to false runs hideModal, and
  // setting it to true does nothing.
  return reactive({
    isShown: computed({ get: () => isShown.value, set: isOpen => !isOpen && hideModal() }),
    type,
    model,
    buying,
    count,
    limit,
    isPresale,
    isPlain,
    isMissing,
    /** Its pictures are for adults, and the member hasn't confirmed yet that they are one. */
    isCovered: computed(() => isCovered(model.value?.parid)),
    isFast: computed(() => !isPlain.value && buying.value?.isHaveStock === 1),
    isDepositGoing: computed(
      () => (readServerTime(model.value?.DepositEndTime)?.getTime() ?? 0) > Date.now(),
    ),
    finalPayment: computed(() => timeToString(model.value?.FinalPayStartTime, words.moment)),
    stock: computed(() => stockText(Number(buying.value?.number ?? 0))),

    axes: computed(() => {
      // Stock is found only for the values of the first level, in their order, so place serves as
      // the index there.
      const stock = isPlain.value ? [] : stockOfFirst(model.value ?? {}, levels.value, chosen.value)
      return levels.value.map(({ name, child }, level) => ({
        name,
        values: listOf(child).map((value, place) => ({
          name: value.name,
          isChosen: String(value.id) === String(chosen.value[level]),
          mark: level === 0 && stock[place] ? i18n.shan48 : '',
        })),
      }))
    }),

    /** Opens the sheet for a product; with a combination to begin with, and so many pieces. */
    async OpenDialog(id?: Id, gift?: unknown, mode: BuyMode = 'normal', attid?: Id, num = 1) {
      if (!id) return
      // Known ids are caught before a request is made. An empty store gives one empty text, which
      // no id matches here.
      const snacks = String(storage.read('SnackBoxIDS') ?? '').split(',')
      if (snacks.includes(String(id))) return openSnackBox(id)
      isGift = Boolean(gift)
      type.value = mode
      count.value = num
      await show(id, attid)
    },

    ChooseAtt(level: number, place: number) {
      const value = listOf(levels.value[level]?.child)[place]
      // With 3 and 5 chosen, level 0 and the place of 13 give 13 and 5. A place outside the list
      // leaves its level without a choice.
      chosen.value = chosen.value.map((id, index) => (index === level ? value?.id : id))
      const found = combinationOf(listOf(model.value?.attdatas), chosen.value)
      if (found) take(found)
    },

    change_good_buy_num(typed: number | string) {
      // '2.7' becomes 2, while 0, -3 and text that is no number become 1.
      const wanted = Math.max(1, Math.trunc(Number(typed)) || 1)
      // With a limit of 5, a typed 7 is set to 5 and the notice names the limit.
      const isOver = limit.value > 0 && wanted > limit.value
      count.value = isOver ? limit.value : wanted
      if (isOver) void $toastUtils.notice(joined(i18n.maxBuy, limit.value, i18n.ipiece))
    },

    hideModal,
    addCart: () => buy(false),
    addFast: () => buy(true),

    changeAtt() {
      if (isMissing.value) return $toastUtils.tips(i18n.specNoStock)
      // Set directly and not through hideModal, so the page hears changed but not closed.
      isShown.value = false
      tell.changed(choice())
    },

    addDepositGood: paying(async () => {
      const order = ordered()
      if (!order) return
      const reply = await placeOrder(() => depositDown(order))
      // Without a reply there is no code to act on, so no further page is opened from here.
      if (!reply) return
      const { code, key, msg } = reply
      // key is the id of the new order: code 1 leads to paying it, code 2 to its details. The page
      // is replaced, so going back doesn't return to the sheet.
      if (code === 1) pages.replace('/member/pay/handle', { id: key, countryID: 0 })
      else if (code === 2) pages.replace('/dedidi/pages/orderinfo', { id: key })
      else void $toastUtils.notice(msg || failureWords().refused)
    }),
  })
}
