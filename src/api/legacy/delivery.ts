/*
 * Describes and sends the older server commands for deliveries: quoting and ordering the shipping
 * of packages, reading the customs categories and following a parcel. Each quote shares its field
 * builder with the order that comes after it, so both send the same choice under the same names
 * and defaults. The functions wrapped around each call settle what the caller gets: the reply or
 * the whole response on success, and a toast, a rejection or silence on a refusal. Two of the
 * ordering calls also go through `making` under the name `deliveries`.
 */
import type { LegacyReply } from '@/request/legacy'
import { making } from '../making'
import {
  anyCode,
  checked,
  get,
  nothing,
  orCodeless,
  orReject,
  orSilence,
  orToast,
  record,
  type Value,
  whole,
} from './wrapper'

/**
 * Prices arrive here as text for display, while the lines of `LastPayQuote` carry a number in yen
 * that can be added up.
 */
export interface ExpressLine {
  ID: number
  Name: string
  UKName: string
  Conts: string
  PriceShow: string
  OldPriceShow: string
}

/** What a delivery of some packages would cost, and what it offers. Flags are 1 or 0. */
export interface ExpressPreview extends LegacyReply {
  Consignee: string
  MobilePhone: string
  AreaName: string
  Address: string
  AddressID: number | string
  ExpressFees: ExpressLine[]

  InFeeTitle: string
  InFeeTip1: string[]
  InFeeTip2: string[]
  /** Whether the two offers that follow exist. */
  IsShowReinforcement: number
  OutFeeTitle: string
  OutFeeTip1: string[]
  OutFeeTip2: string[]
  SingleFeeTitle: string
  SingleFeeTip1: string[]
  SingleFeeTip2: string[]

  Weight: number
  CustodyDay: number
  ProductCount: number
  TotalCommodityMoney: number
  TotalCommodityMoneyShow: string

  ExpressTips: string
  IsCanExpressContinue: boolean

  CanAlipayPay: number
  CanWeixinPay: number
  CanPayPal: number
  CanCardPay: number
  CanH5Pay: number
  CanMinWxPay: number
  CanUnionPay: number
  CanBalancePay: number
  HaveBalance: boolean | number

  AllMoneyShow: string
  OldAllMoneyShow: string
  /** Yen. */
  PayMoney: number
  PayMoneyShow: string
  /** In the member's currency. */
  PaySignMoney: string
  Freight: number
  FreightShow: string
  SingleFeeMoney: number
  SingleFeeMoneyShow: string
  OldSingleFeeMoney: number
  OldSingleFeeMoneyShow: string
  AllFeeMoney: number
  AllFeeMoneyShow: string
  TariffsMoney: number
  TariffsMoneyShow: string
  SupplementaryMoney: number
  SupplementaryMoneyShow: string
  PhotoMoneyShow: string
  HuiLvTips: string

  /** Yen. */
  MyBalance: number
  MyBalanceShow: string
  IsCanUseInte: number
  AllInte: number

  /** HTML. */
  MergeTip1?: string[]
  MergeHandingMoneyShow: string
  MergeHandingMoneyOldShow: string
}

/** What the delivery of one purchase costs. */
export interface LastPayQuote extends LegacyReply {
  ID: number | string
  Consignee: string
  MobilePhone: string
  Address: string
  /** Prices in yen. */
  ExpressFees?: { ID: number; Name: string; Price: number; Conts: string }[] | null
  ReinforcementTitle: string
  ReinforcementMoneyShow: string
  ReinforcementTips: string
  OrderNumber: number | string
  /** Kilograms. */
  Weight: number
  CustodyDay: number
  CustodyMoneyShow: string
  TotalPhotoMoneyShow: string
  SupplementaryMoneyShow: string
  FreightShow: string
  /** Yen. */
  PayMoney: number
  PaySignMoney: string
}

/** A customs category. */
export interface HsCategory {
  ID: number | string
  ParID: number | string
  Depth: number | string
  HSCode: string
  Name: string
  UKName: string
  JPName: string
  Conts: string
  UKConts: string
  ChildClass?: HsCategory[] | null
}

/**
 * The categories in `datas` nest through `ChildClass`, which may be null or absent, so a walk down
 * the tree has to allow for both.
 */
export interface DeclarationGuide extends LegacyReply {
  datas: HsCategory[]
  TopStr: string
  WarnName: string
  WarnConts: string
  BottomStr: string
}

/**
 * A field that the caller leaves out goes with the default given here: `{ isjiagu: 1 }` is sent
 * with empty `ids` and 0 for the others.
 */
const olderChoice = record({ ids: '', expressid: 0, isjiagu: 0, shenbaotype: 0, useinte: 0, adsid: 0 })

/**
 * Used for the quote and for the order alike; with separate builders the price shown could belong
 * to another choice than the one ordered. `couponstr` starts as the text `[]`, an empty JSON list.
 */
const choice = record({
  ids: '',
  expressid: 0,
  shenbaotype: 0,
  useinte: 0,
  adsid: 0,
  usecoupon: 0,
  couponstr: '[]',
  optional: 0,
  opids: '',
  declarestr: '',
})

/**
 * `id` and `expressid` have no default, so the caller has to supply both; only `isjiagu` falls
 * back to 0.
 */
const lastChoice = record({ isjiagu: 0 }, 'id', 'expressid')
export const quoteLastPay = get(
  'Purchasing/ChooeseExpressInit',
  lastChoice,
  checked(orCodeless(orToast<LastPayQuote>)),
)
export const submitLastPay = making(
  'deliveries',
  get('Purchasing/ChooeseExpress', lastChoice, checked(orToast<LegacyReply>)),
)

/**
 * A refusal ends without a toast: the promise rejects with a `HandledReply`, and the member sees
 * nothing unless the page shows it.
 */
export const chooeseExpressInit = get(
  'Purchasing/ChooeseExpressMoreInit',
  olderChoice,
  checked(orSilence<LegacyReply>),
)
export const submitExpressMore = get(
  'Purchasing/ChooeseExpressMore',
  olderChoice,
  checked(orSilence<LegacyReply>),
)
/**
 * A refusal rejects with its message still untold, so the caller has to show it; the order that
 * follows shows its own toast.
 */
export const chooeseExpressMoreInit2 = get(
  'Purchasing/ChooeseExpressMoreInit3',
  choice,
  checked(orCodeless(orReject<ExpressPreview>)),
)
/** Its `key` is the id of the new delivery order. */
export const submitExpressMore2 = making(
  'deliveries',
  get('Purchasing/ChooeseExpressMore3', choice, checked(orToast<LegacyReply<number | string>>)),
)

/**
 * `whole` hands over the response instead of the reply, so callers find the guide under `data`.
 */
export const QueryHscodeDatasApi = get(
  'Purchasing/QueryHscodeDatas',
  nothing,
  checked(whole(orToast<DeclarationGuide>)),
)
export const QueryHscodeDatas2Api = get(
  'Purchasing/QueryHscodeDatas2',
  nothing,
  checked(whole(orCodeless(orToast<DeclarationGuide>))),
)

/** What is known of a parcel under way; the fields of a shipment win over those of the reply. */
export interface Shipment {
  /** JSON of a list: what happened, and when. */
  ShipmentInfo?: string
  Picture1?: string
  Picture2?: string
  ExpressCompany?: string
  ExpressNumber?: string
  Address?: string
  ExpressLink?: string
  ExpressPhone?: string
}
export interface ShipmentTracking extends LegacyReply, Shipment {
  Shipments?: Shipment[] | null
}

/**
 * Takes the bare package number and names the field itself: `'P1'` is sent as `PackageNo=P1`.
 */
export const getShipmentTrackingInfo = get(
  'Purchasing/GetShipmentTrackingInfo',
  (PackageNo: Value) => ({ PackageNo }),
  checked(orCodeless(orToast<ShipmentTracking>)),
)
export const shippingCalculator = get(
  'Purchasing/ShippingCalculator',
  record({}, 'cry', 'weight'),
  checked(orToast<LegacyReply>),
)
/**
 * Without `checked`, even the common code 0 comes back as an ordinary reply, so the caller has to
 * look at `code` itself.
 */
export const judgeCommodityPrice = get(
  'Purchasing/JudgeCommodityPrice',
  record({ packagenos: '' }),
  anyCode<LegacyReply>,
)
