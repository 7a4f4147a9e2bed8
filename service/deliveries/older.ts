/*
 * Answers the older pages' calls about shipping: their text fields become a DeliveryRequest, and
 * the results of the newer rules are put back into the field names those pages read. preview
 * prices a choice without ordering it; order makes the delivery through merge and then ties
 * coupons and coins to its payment. Both go through price, so the amount shown and the coins taken
 * obey the same limits. The calls for a single purchase fill in the missing choices with
 * lastChoices and use the same two functions. An unpaid delivery for the same packages is about to
 * be replaced, so its payment is taken into account beforehand.
 */
import type { MemberAddress } from '../../src/api/address'
import { DeliveryStatus, OrderStatus } from '../../src/api/codes'
import type { DeclarationItem, DeliveryRequest, PackageRef } from '../../src/api/delivery'
import type {
  DeclarationGuide,
  ExpressPreview,
  HsCategory,
  LastPayQuote,
} from '../../src/api/legacy/delivery'
import type { PayCouponEntry } from '../../src/api/legacy/payment'
import type { ProductCategory } from '../../src/api/product'
import { isFree } from '../coupons/rules'
import { definitionOf, shippingCoupons } from '../coupons/definitions'
import { ownCoupons } from '../coupons/prices'
import { shippingCuts } from '../coupons/shipping'
import type { Caller } from '../frame'
import { categoryTree } from '../goods/categories'
import type { Account } from '../members/accounts'
import { coinsOf, giveCoins } from '../members/coins'
import { moneyOf } from '../money'
import { sum } from '../numbers'
import { ordersInPackage, ordersOfPayment, worthOf } from '../orders/rules'
import { storageOf } from '../orders/packages'
import { balanceOf } from '../payments/balance'
import { olderId, ownPayment } from '../payments/older'
import { paymentOf } from '../payments/rules'
import type { State } from '../state'
import { wordsIn } from '../texts'
import { beijingTime } from '../time'
import { deliveryWith, fullPriceOf } from './rules'
import { areaOf, linesFor, shippingFees } from './lines'
import { addressOf, chargedWeight, merge, packagesToMerge, planDelivery } from './merge'
import { packingService } from './services'

/** What the older pages send with every preview and with the order. */
interface OlderChoices {
  /** Numbers of packages, with commas between them. */
  ids: string
  /**
   * Id of the line as text. Zero or empty means that none is chosen yet, which a preview accepts
   * and an order refuses.
   */
  expressid: string
  /** Of the three ways to reinforce, the chosen one. */
  optional: string
  /** The packages that are reinforced one by one. */
  opids: string
  /**
   * '1' when the member declares the goods; anything else counts as no.
   */
  shenbaotype: string
  /**
   * JSON: a list of declared rows, whose field names may come in any case.
   */
  declarestr: string
  /**
   * How many coins the member wants to use; price lowers it to what is allowed.
   */
  useinte: string
  /**
   * Id of the address. Zero or empty takes the usual one.
   */
  adsid: string
  /** JSON: the chosen coupons in groups. */
  couponstr: string
}

/** The three ways to reinforce, as the newer pages know them. */
const reinforcements: Record<string, number> = { 1: 32, 2: 31, 3: 33 }

/** Yen that remain to be paid when coins are used. */
const LEAST = 100

/**
 * Empty pieces are dropped, so 'A,,B' gives two numbers, and empty or absent text gives none. It
 * has nothing to do with the numbersIn of the order rules, which works on the state.
 */
const numbersIn = (text = '') => text.split(',').filter(Boolean)
const refsOf = (numbers: string[]): PackageRef[] =>
  numbers.map(detailNo => ({ detailNo, type: 'PACKAGE_SN' }))

/**
 * Broken JSON, empty text and JSON that isn't a list all give an empty list, so a bad field counts
 * as nothing chosen instead of failing the call. The entries themselves aren't checked against
 * Entry.
 */
function listIn<Entry>(json: string): Entry[] {
  try {
    const list: unknown = JSON.parse(json || '[]')
    return Array.isArray(list) ? list : []
  } catch {
    return []
  }
}

/** The rows that the member filled in, with the names that they have today. */
const declaredIn = (json: string) =>
  listIn<Record<string, string>>(json).map(
    row =>
      Object.fromEntries(
        Object.entries(row).map(([name, value]) => [name.toLowerCase(), value]),
      ) as unknown as DeclarationItem,
  )

/**
 * Number(...) || 0 turns empty or unreadable text into zero. For the address that means the usual
 * one; for the line it matches no id, so planDelivery refuses.
 */
const requestOf = (sent: OlderChoices): DeliveryRequest => ({
  saleOrderSns: refsOf(numbersIn(sent.ids)),
  memberAddressId: Number(sent.adsid) || 0,
  logisticsId: Number(sent.expressid) || 0,
  selfDeclaration: Number(sent.shenbaotype) === 1 ? 1 : 0,
  declarationInfo: declaredIn(sent.declarestr),
  serviceFeeInfos: numbersIn(sent.optional).flatMap(option => {
    // An option outside the table is left out. Option '3' becomes service 33, with the packages
    // from opids; planDelivery counts those packages only for the service of the kind
    // reinforceOne.
    const serviceFeeId = reinforcements[option]
    return serviceFeeId ? { serviceFeeId, detailIds: refsOf(numbersIn(sent.opids)) } : []
  }),
})

/**
 * The lists are nested: JSON outside, commas inside. Two groups with '5,6' and '7' give the ids 5,
 * 6 and 7.
 */
const couponsIn = ({ couponstr }: OlderChoices) =>
  listIn<{ couponstr: string }>(couponstr).flatMap(group => numbersIn(group.couponstr).map(Number))

/**
 * ChooeseExpressInit reads the price back by removing everything but digits. The text must
 * therefore hold whole yen and no other digits, as 'JPY 2720' does.
 */
const yenShow = (yen: number) => `JPY ${yen}`
const placeOf = ({ country, state, city, district, detail }: MemberAddress) =>
  [country, state, city, district, detail].filter(Boolean).join(' ')

/**
 * Takes depth and parent first, so that the result can be passed to map. It calls itself for the
 * children: the top categories have depth 1 and parent 0, and their children depth 2 and the id of
 * the category above.
 */
const hsCategoryOf =
  (depth: number, parent: number | string) =>
  (category: ProductCategory): HsCategory => ({
    ID: category.id,
    ParID: parent,
    Depth: depth,
    HSCode: category.hsCode ?? '',
    Name: category.name,
    UKName: category.nameEn ?? category.name,
    JPName: category.nameJp ?? category.name,
    Conts: '',
    UKConts: '',
    ChildClass: (category.children ?? []).map(hsCategoryOf(depth + 1, category.id)),
  })

/** Deliveries by the legacy interface: the same packages, lines, services, coupons and deliveries. */
export function olderDeliveries(state: State) {
  /** A new delivery replaces the unpaid one for the same packages, and can use its coins and coupon again. */
  const replacedBy = ({ ids }: Pick<OlderChoices, 'ids'>) => {
    // Packages without an unpaid delivery fall out of the list. If none is left, the result is
    // undefined and the callers count no extra coins and no replaced payment.
    const unpaid = numbersIn(ids).flatMap(sn => deliveryWith(state, sn, DeliveryStatus.unpaid) ?? [])
    return unpaid.length ? paymentOf(state, unpaid[0].sn) : undefined
  }
  // With 200 coins in the account and 300 on the payment to be replaced, 500 can be used.
  const coinsFor = (sent: OlderChoices, { member }: Account) =>
    coinsOf(state, member.id) + (replacedBy(sent)?.coins ?? 0)
  const chosenCoupons = (sent: OlderChoices, { member }: Account) =>
    ownCoupons(state, member.id, couponsIn(sent), replacedBy(sent)?.sn)

  /** What the choice costs, with as many coins as may be used. */
  function price(sent: OlderChoices, { account }: Caller) {
    // The pages ask for a preview before a line is chosen. Planning would refuse then, so the
    // price is zero and there is no plan.
    if (!Number(sent.expressid)) return { coins: 0, yen: 0, plan: undefined }
    const plan = planDelivery(state, account, requestOf(sent))
    const coupons = chosenCoupons(sent, account)
    const before = fullPriceOf(plan) - sum(shippingCuts(coupons, plan).map(({ yen }) => yen))
    // Text that isn't a number and negative amounts become zero, and fractions are cut off: '12.7'
    // gives 12.
    const wanted = Math.max(0, Math.trunc(Number(sent.useinte)) || 0)
    // The smallest of three limits wins: the coins wanted, the coins owned and what leaves LEAST
    // to pay. At 1500 yen, with 2000 wanted and 1800 owned, 1400 are used and 100 yen remain. At
    // 80 yen the last limit is -20, which the outer Math.max turns into no coins at all.
    const coins = Math.max(0, Math.min(wanted, coinsFor(sent, account), before - LEAST))
    return { coins, yen: before - coins, plan }
  }

  function preview(sent: OlderChoices, caller: Caller): Omit<ExpressPreview, 'code' | 'msg' | 'key'> {
    const { account, area: ownArea, language } = caller
    const packages = packagesToMerge(state, account, refsOf(numbersIn(sent.ids)))
    const weight = chargedWeight(packages)
    // A member without any address still gets a preview, with lines and fees for the area of the
    // caller. Once a line is chosen, planDelivery asks for an address and refuses without one.
    const address = account.addresses.length ? addressOf(account, Number(sent.adsid) || 0) : undefined
    const area = address ? areaOf({ address }) : ownArea
    const { yen, plan } = price(sent, caller)
    // The currency follows the caller's own area, while the fees follow the area of the address.
    const { currency, rate, show } = moneyOf(ownArea)
    const orders = packages.flatMap(({ sn }) => ordersInPackage(state, sn))
    const goods = sum(orders.map(worthOf))
    const services = sum((plan?.services ?? []).map(service => service.yen))
    // Without a plan every fee is zero, so the fields below can be filled in either way.
    const { shipping = 0, handling = 0, storage = 0, additional = 0 } = plan?.fees ?? {}
    const option = (number: string) => {
      const { name, description, yen } = packingService(reinforcements[number])!
      return { title: wordsIn(language, name), tips: [yenShow(yen)], lines: [wordsIn(language, description)] }
    }
    // The order matters: options 1, 2 and 3 fill the InFee, OutFee and SingleFee fields below.
    // Each must lead to an existing packing service, since option reads its name without a check.
    const [none, whole, single] = ['1', '2', '3'].map(option)
    const balance = balanceOf(state, account.member.id).available
    // The coins that the member could use, not those used for this price.
    const coins = coinsFor(sent, account)
    const ways = state.payWays
    return {
      Consignee: address?.contactName ?? '',
      MobilePhone: address?.contactPhone ?? '',
      AreaName: '',
      Address: address ? placeOf(address) : '',
      AddressID: address?.id ?? 0,
      ExpressFees: linesFor(weight, area).map(line => {
        const { price: before, discountPrice } = shippingFees(line.id, weight, area)
        return {
          ID: line.id,
          Name: wordsIn(language, line.name),
          UKName: line.name[0],
          Conts: [line.time, line.note].map(words => wordsIn(language, words)).join(' · '),
          PriceShow: yenShow(discountPrice + line.handling),
          OldPriceShow: yenShow(before + line.handling),
        }
      }),
      InFeeTitle: none.title,
      InFeeTip1: none.tips,
      InFeeTip2: none.lines,
      IsShowReinforcement: 1,
      OutFeeTitle: whole.title,
      OutFeeTip1: whole.tips,
      OutFeeTip2: whole.lines,
      SingleFeeTitle: single.title,
      SingleFeeTip1: single.tips,
      SingleFeeTip2: single.lines,
      Weight: weight,
      CustodyDay: Math.max(0, ...packages.map(pack => storageOf(pack).storageDay)),
      ProductCount: orders.length,
      TotalCommodityMoney: goods,
      TotalCommodityMoneyShow: yenShow(goods),
      ExpressTips: '',
      IsCanExpressContinue: true,
      CanAlipayPay: ways.includes('aliPay') ? 1 : 0,
      CanWeixinPay: ways.includes('weChat') ? 1 : 0,
      CanPayPal: 0,
      CanCardPay: ways.includes('credit_card') ? 1 : 0,
      CanH5Pay: 0,
      CanMinWxPay: 0,
      CanUnionPay: 0,
      CanBalancePay: ways.includes('balance') && account.paymentPassword ? 1 : 0,
      HaveBalance: balance > 0,
      AllMoneyShow: yenShow(yen),
      OldAllMoneyShow: yenShow(yen),
      PayMoney: yen,
      PayMoneyShow: yenShow(yen),
      PaySignMoney: show(yen),
      Freight: shipping + handling,
      FreightShow: yenShow(shipping + handling),
      SingleFeeMoney: 0,
      SingleFeeMoneyShow: '',
      OldSingleFeeMoney: 0,
      OldSingleFeeMoneyShow: '',
      AllFeeMoney: services,
      AllFeeMoneyShow: yenShow(services),
      TariffsMoney: 0,
      TariffsMoneyShow: '',
      SupplementaryMoney: additional + storage,
      SupplementaryMoneyShow: yenShow(additional + storage),
      PhotoMoneyShow: yenShow(0),
      HuiLvTips: `1 JPY = ${rate} ${currency}`,
      MyBalance: balance,
      MyBalanceShow: yenShow(balance),
      IsCanUseInte: coins > 0 ? 1 : 0,
      AllInte: coins,
      MergeTip1: [
        wordsIn(language, [
          '<p>Packages that travel together can’t be parted afterwards.</p>',
          '<p>合单后包裹无法再拆分。</p>',
          '<p>同梱した荷物は、あとから分けられません。</p>',
        ]),
      ],
      MergeHandingMoneyShow: yenShow(handling || 300),
      MergeHandingMoneyOldShow: '',
    }
  }

  function order(sent: OlderChoices, caller: Caller) {
    const { account } = caller
    // Coins and coupons must be worked out before merge. It removes the unpaid delivery through
    // which replacedBy finds the old payment; afterwards the same search would find the new
    // delivery instead.
    const { coins } = price(sent, caller)
    const coupons = chosenCoupons(sent, account)
    const delivery = merge(state, account, requestOf(sent))
    const { sn } = delivery
    // A coupon that takes nothing off isn't tied to the payment, so it isn't spent for no gain.
    for (const { coupon, yen } of shippingCuts(coupons, delivery)) if (yen) coupon.payment = sn
    // The payment keeps the number of coins and the member loses the same number. This has to
    // follow merge, which opens the payment.
    if (coins) {
      paymentOf(state, sn).coins = coins
      giveCoins(state, account.member.id, -coins, ['Used for a parcel', '抵扣运费', '送料に使用'])
    }
    return sn
  }

  /** The packages of a purchase that wait in the warehouse, sent home with one line and no further choice. */
  function lastChoices(
    sent: { id: string; expressid: string; isjiagu: string },
    caller: Caller,
  ): OlderChoices {
    const orders = ordersOfPayment(state, ownPayment(state, sent.id, caller).sn)
    // Orders that aren't in the warehouse are left behind. If none is there, ids stays empty and
    // packagesToMerge refuses.
    const stored = orders.filter(({ status }) => status === OrderStatus.warehoused)
    // Several orders can lie in one package, so the set keeps each number once. The member's usual
    // address is taken, with no coins and no coupons; isjiagu chooses between options 2 and 1.
    return {
      ids: [...new Set(stored.map(({ package: packSn }) => packSn))].join(),
      expressid: sent.expressid,
      optional: Number(sent.isjiagu) ? '2' : '1',
      opids: '',
      shenbaotype: '0',
      declarestr: '',
      useinte: '0',
      adsid: '0',
      couponstr: '[]',
    }
  }

  return {
    'Purchasing/ChooeseExpressMoreInit3': preview,
    'Purchasing/ChooeseExpressMore3': (sent: OlderChoices, caller: Caller) => ({
      key: olderId(order(sent, caller)),
    }),

    /** Code 2 says that it is paid already. */
    'Purchasing/GetPayHandleLastMore2'({ id }: { id: string }, caller: Caller) {
      const { status } = ownPayment(state, id, caller)
      // An unpaid purchase gives back its id as a number and no code.
      return status === 'paid' ? { code: 2, key: `id=${id}` } : { ID: Number(id) }
    },

    'Purchasing/GetPurchasePayCoupon': (
      { oids }: { oids: string },
      { account, language }: Caller,
    ): { Datas: PayCouponEntry[] } => ({
      Datas: state.coupons
        .filter(
          coupon =>
            coupon.owner === account.member.id &&
            shippingCoupons.includes(coupon.definition) &&
            isFree(state, coupon, replacedBy({ ids: oids })?.sn),
        )
        .map(({ id, definition, from, until }) => {
          const { words, fixedDiscount = 0, couponType } = definitionOf(definition)
          return {
            ID: id,
            Name: wordsIn(language, words),
            OffsetCash: fixedDiscount,
            StartTime: from ? beijingTime(from).slice(0, 10) : '',
            EndTime: until ? beijingTime(until).slice(0, 10) : '',
            ToUse: couponType,
          }
        }),
    }),

    'Purchasing/QueryHscodeDatas2': (_: object, { language }: Caller): Partial<DeclarationGuide> => ({
      datas: categoryTree().map(hsCategoryOf(1, 0)),
      TopStr: wordsIn(language, [
        'The customs want to know what is in your parcel.',
        '海关需要了解包裹内容。',
        '税関に荷物の内容を申告します。',
      ]),
      WarnName: wordsIn(language, [
        'What the customs hold back',
        '哪些物品会被海关扣留',
        '税関で止められるもの',
      ]),
      WarnConts: wordsIn(language, [
        '<p>Food, medicine, plants and blades need papers in many countries. A parcel without them is opened, and can come back at your cost.</p>',
        '<p>食品、药品、植物和刀具在许多国家需要相关文件。缺少文件的包裹会被开箱检查，退回费用由您承担。</p>',
        '<p>食品・医薬品・植物・刃物は、多くの国で書類が必要です。書類のない荷物は開封され、返送料はお客様のご負担となる場合があります。</p>',
      ]),
      BottomStr: '',
    }),

    'Purchasing/ChooeseExpressInit'(
      sent: { id: string; expressid: string; isjiagu: string },
      caller: Caller,
    ): Partial<LastPayQuote> {
      const choices = lastChoices(sent, caller)
      // The first preview leaves the line out, so it lists the offers without pricing a choice.
      const offered = preview({ ...choices, expressid: '0' }, caller).ExpressFees
      const isOffered = offered.some(({ ID }) => ID === Number(sent.expressid))
      // A line that isn't offered would make planDelivery refuse. The quote is then made without a
      // line and the page still gets its list, with PayMoney at zero.
      const quote = preview(isOffered ? choices : { ...choices, expressid: '0' }, caller)
      // Price comes from the shown text and so includes handling. The custody field already holds
      // storage and additional fees together, and the supplementary one is sent as zero.
      return {
        ID: Number(sent.id),
        Consignee: quote.Consignee,
        MobilePhone: quote.MobilePhone,
        Address: quote.Address,
        ExpressFees: offered.map(({ ID, Name, Conts, PriceShow }) => ({
          ID,
          Name,
          Conts,
          Price: Number(PriceShow.replace(/\D/g, '')),
        })),
        ReinforcementTitle: quote.OutFeeTitle,
        ReinforcementMoneyShow: quote.OutFeeTip1[0],
        ReinforcementTips: quote.OutFeeTip2[0],
        OrderNumber: ownPayment(state, sent.id, caller).sn,
        Weight: quote.Weight,
        CustodyDay: quote.CustodyDay,
        CustodyMoneyShow: quote.SupplementaryMoneyShow,
        TotalPhotoMoneyShow: quote.PhotoMoneyShow,
        SupplementaryMoneyShow: yenShow(0),
        FreightShow: quote.FreightShow,
        PayMoney: quote.PayMoney,
        PaySignMoney: quote.PaySignMoney,
      }
    },
    'Purchasing/ChooeseExpress'(sent: { id: string; expressid: string; isjiagu: string }, caller: Caller) {
      // Unlike the quote above, this refuses a line that isn't offered, because order plans with
      // the id as it was sent.
      order(lastChoices(sent, caller), caller)
    },
  }
}
