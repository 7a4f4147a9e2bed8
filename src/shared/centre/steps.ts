/*
 * Describes the progress of orders, deliveries and bids as plain data: a title, the list page to
 * open, and the steps with their status numbers and icons. Nothing is fetched here; a step merely
 * names the count that belongs to it. The status numbers come from the groups in `@/api/codes`, so
 * a change there also changes what a step stands for.
 */
import type { Component } from 'vue'
import ArchiveCheck from '~icons/solar/archive-check-linear'
import BillCheck from '~icons/solar/bill-check-linear'
import BoxMinimalistic from '~icons/solar/box-minimalistic-linear'
import Card2 from '~icons/solar/card-2-linear'
import CheckCircle from '~icons/solar/check-circle-linear'
import CloseSquare from '~icons/solar/close-square-linear'
import CupStar from '~icons/solar/cup-star-linear'
import Plane from '~icons/solar/plane-linear'
import SadSquare from '~icons/solar/sad-square-linear'
import Sledgehammer from '~icons/solar/sledgehammer-linear'
import UndoLeftRoundSquare from '~icons/solar/undo-left-round-square-linear'
import { bidGroups, deliveryGroups, orderGroups } from '@/api/codes'
import type { OrderCounts } from '@/api/member'
import { i18n } from '@/common/i18n'
import type { PagePath } from '@/routes'

/** A step of orders, deliveries or bids, with the tab of the list that shows them. */
export interface Step {
  /**
   * A function, so that the text is read from `i18n` when it is asked for and not once when the
   * module loads.
   */
  label: () => string
  /** The status numbers that the list is opened with. */
  codes: readonly number[]
  icon: Component
  /**
   * The key of the member's count for this step, left out where no count belongs to it. The keys
   * used below are the same three that `countWaiting` in useCentre.ts checks for the mark on the
   * tab bar; a further key has to be added there too.
   */
  counter?: keyof OrderCounts
  /** Another step follows. */
  leadsOn?: boolean
}

export interface Way {
  title: () => string
  list: PagePath
  steps: Step[]
}

/**
 * Unpaid leads to paid and paid to warehoused, where the chain ends. Closed and refunded are other
 * ways for an order to end, so nothing leads on to them.
 */
export const orders: Way = {
  title: () => i18n.v2.mine15,
  list: '/dedidi/pages/order/orderList',
  steps: [
    {
      label: () => i18n.v2.mine5,
      codes: orderGroups.unpaid,
      icon: Card2,
      counter: 'pendingPayment',
      leadsOn: true,
    },
    { label: () => i18n.v2.mine6, codes: orderGroups.paid, icon: BillCheck, leadsOn: true },
    { label: () => i18n.v2.mine7, codes: orderGroups.warehoused, icon: ArchiveCheck },
    { label: () => i18n.v2.mine8, codes: orderGroups.closed, icon: CloseSquare },
    { label: () => i18n.dOrderState16, codes: orderGroups.refunded, icon: UndoLeftRoundSquare },
  ],
}

/**
 * The chain is one step longer than that of the orders: unpaid, to be shipped, shipped, completed.
 * Closed stands outside it and shares its label with the closed orders.
 */
export const deliveries: Way = {
  title: () => i18n.v2.mine16,
  list: '/dedidi/pages/order/orderList2',
  steps: [
    {
      label: () => i18n.v2.mine10,
      codes: deliveryGroups.unpaid,
      icon: Card2,
      counter: 'pendingLogisticsFee',
      leadsOn: true,
    },
    { label: () => i18n.v2.mine11, codes: deliveryGroups.toBeShipped, icon: BoxMinimalistic, leadsOn: true },
    { label: () => i18n.v2.mine12, codes: deliveryGroups.shipped, icon: Plane, leadsOn: true },
    { label: () => i18n.v2.mine13, codes: deliveryGroups.completed, icon: CheckCircle },
    { label: () => i18n.v2.mine8, codes: deliveryGroups.closed, icon: CloseSquare },
  ],
}

/**
 * No step leads on, since won, lost and cancelled are alternative ends of a bid and don't follow
 * one another.
 */
export const bids: Way = {
  title: () => i18n.v2.mine26,
  list: '/dedidi/pages/myBidding/myBidding',
  steps: [
    { label: () => i18n.v2.mine27, codes: bidGroups.bidding, icon: Sledgehammer, counter: 'bidingCount' },
    { label: () => i18n.v2.mine28, codes: bidGroups.won, icon: CupStar },
    { label: () => i18n.v2.mine29, codes: bidGroups.lost, icon: SadSquare },
    { label: () => i18n.v2.mine30, codes: bidGroups.cancelled, icon: CloseSquare },
  ],
}
