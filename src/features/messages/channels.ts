import type { Component } from 'vue'
import Bell from '~icons/solar/bell-linear'
import BillList from '~icons/solar/bill-list-linear'
import BoxMinimalistic from '~icons/solar/box-minimalistic-linear'
import ChatSquareLike from '~icons/solar/chat-square-like-linear'
import HeadphonesRound from '~icons/solar/headphones-round-linear'
import InfoCircle from '~icons/solar/info-circle-linear'
import Sledgehammer from '~icons/solar/sledgehammer-linear'
import UserSpeak from '~icons/solar/user-speak-linear'
import type { MessageChannel } from '@/api/member'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import type { PagePath } from '@/routes'
import { words } from './words'

/** Notices to everybody have this number in requests, members' own messages have a name. */
export const NOTICES = 1

export interface Channel {
  type: string | typeof NOTICES
  name: string
  icon: Component
  isDot: boolean
  /** What is new, or that nothing is. */
  tip: string
  /** The page that it opens instead of a list of messages. */
  page?: PagePath
}

/** The channels, until the server has said what is new in them. */
export const channelsAtStart = (): Channel[] => [
  {
    type: 'ANNOUNCEMENT',
    name: i18n.announcement,
    icon: UserSpeak,
    isDot: false,
    tip: words.announcements,
  },
  {
    type: '',
    name: i18n.vorniOnline,
    icon: HeadphonesRound,
    isDot: true,
    tip: words.chat,
    page: '/member/home/kefu',
  },
  { type: 'ORDER_PROGRESS', name: i18n.orderProgress, icon: BillList, isDot: true, tip: words.orders },
  {
    type: 'PACKAGE_TRACKING',
    name: i18n.packageTracking,
    icon: BoxMinimalistic,
    isDot: true,
    tip: words.parcels,
  },
  {
    type: 'SUBSCRIPTION_REMINDER',
    name: i18n.subscriptionReminder,
    icon: Bell,
    isDot: true,
    tip: words.subscriptions,
  },
  {
    type: 'AUCTION_NOTIFICATION',
    name: i18n.auctionNotification,
    icon: Sledgehammer,
    isDot: true,
    tip: words.auctions,
  },
  { type: NOTICES, name: i18n.v2.mine4, icon: InfoCircle, isDot: false, tip: i18n.v2.message5 },
  {
    type: 'LEAVE_MESSAGE',
    name: i18n.v2.leaveMessageTicket,
    icon: ChatSquareLike,
    isDot: true,
    tip: words.parcels,
    page: '/dedidi/pages/leave-message/index',
  },
]

/** Copies the server's data into our channels. Channels that it doesn't mention stay as they are. */
export function withStatus(channels: Channel[], statuses: MessageChannel[]): Channel[] {
  const byType = new Map(listOf(statuses).map(status => [status.messageType, status]))
  return channels.map(channel => {
    const status = typeof channel.type === 'string' && channel.type && byType.get(channel.type)
    return status ? { ...channel, isDot: Boolean(status.hasUnread), tip: status.latestTitle ?? '' } : channel
  })
}
