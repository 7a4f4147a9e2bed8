import type { PayWay } from '../src/api/pay'
import type { VersionInfo } from '../src/api/system'
import { type Auction, makeAuctions } from './bids/auctions'
import type { Bid } from './bids/rules'
import type { Coupon } from './coupons/rules'
import type { Delivery } from './deliveries/rules'
import type { Post } from './deliveries/posts'
import type { Forwarding } from './forwarding/rules'
import { type Goods, makeGoods } from './goods/index'
import type { Account } from './members/accounts'
import type { Letters, Slide } from './members/captchas'
import type { SentCode } from './members/codes'
import type { CoinRecord } from './members/coins'
import type { Message } from './messages/rules'
import type { Order } from './orders/rules'
import type { Package } from './orders/packages'
import type { WalletRecord } from './payments/balance'
import type { Checkout } from './payments/pay'
import type { Payment } from './payments/rules'
import type { Fault } from './progress/operator'
import type { Invitation } from './rewards/invitations'
import type { Answers } from './rewards/questionnaire'
import type { Redeemed } from './rewards/redeemCodes'
import type { Draw, Spins } from './rewards/wheel'
import { addSamples } from './samples'
import type { SellerMessage } from './sellerMessages/rules'
import type { ServiceOrder } from './services/rules'
import type { FreeUse, Subscription } from './subscriptions/rules'
import { currentVersion } from './system/system'
import type { Upload } from './system/uploads'
import { beijingTime } from './time'

export type { Account }

/**
 * Everything that the service knows, as plain data: a test may copy, change and read it. It holds facts only;
 * whatever can be worked out from them isn't stored.
 */
export interface State {
  goods: Goods
  accounts: Account[]
  orders: Order[]
  packages: Package[]
  deliveries: Delivery[]
  /** What members have posted about them. */
  posts: Post[]
  serviceOrders: ServiceOrder[]
  auctions: Auction[]
  bids: Bid[]
  forwardings: Forwarding[]
  sellerMessages: SellerMessage[]
  subscriptions: Subscription[]
  freeSubscriptions: FreeUse[]
  payments: Payment[]
  /** Payments that wait on a card page or in a payment app, by their key. */
  checkouts: Record<string, Checkout>
  /** The ways to pay that are open now. */
  payWays: PayWay[]
  walletRecords: WalletRecord[]
  coinRecords: CoinRecord[]
  coupons: Coupon[]
  /** The last month, "2026-08", in which levels brought their coupons. */
  couponMonth: string
  invitations: Invitation[]
  redeemed: Redeemed[]
  /** The lucky wheel: spins that members were given, and spins that they used. */
  spins: Spins[]
  draws: Draw[]
  /** Answers to the questionnaire. */
  answers: Answers[]
  messages: Message[]
  codes: SentCode[]
  slides: Record<string, Slide>
  letters: Record<string, Letters>
  uploads: Record<string, Upload>
  faults: Fault[]
  /** What the app is told about its versions. */
  version: VersionInfo
  /** The last number that was given out. */
  lastNumber: number
}

const nothing = (goods: Goods): State => ({
  goods,
  auctions: makeAuctions(goods),
  accounts: [],
  orders: [],
  packages: [],
  deliveries: [],
  posts: [],
  serviceOrders: [],
  bids: [],
  forwardings: [],
  sellerMessages: [],
  subscriptions: [],
  freeSubscriptions: [],
  payments: [],
  checkouts: {},
  payWays: ['balance', 'credit_card', 'small_amount_no_pwd', 'combination'],
  walletRecords: [],
  coinRecords: [],
  coupons: [],
  couponMonth: beijingTime(Date.now()).slice(0, 7),
  invitations: [],
  redeemed: [],
  spins: [],
  draws: [],
  answers: [],
  messages: [],
  codes: [],
  slides: {},
  letters: {},
  uploads: {},
  faults: [],
  version: { ...currentVersion },
  lastNumber: 7_400_100_000,
})

/** Each test starts with one of its own. */
export function makeState(): State {
  const state = nothing(makeGoods())
  addSamples(state)
  return state
}
