/*
 * Keeps members' posts about their deliveries and rewards the accepted ones. newPost stores a post
 * in review; from there postSteps leads either to accepted, with money and coupons for the owner,
 * or to rejected. Posts are found by the delivery's number, and their order in the state decides
 * which one counts.
 */
import { DeliveryStatus, PostStatus, WalletRecordType } from '../../src/api/codes'
import type { ShowOrderForm } from '../../src/api/showOrder'
import { newId, newNumber } from '../numbers'
import { writeRecord } from '../payments/balance'
import type { Step } from '../progress/steps'
import { begin, type Moving } from '../progress/thing'
import type { State } from '../state'
import { days } from '../time'
import type { Delivery } from './rules'

/** What a member has posted about a delivery. */
export interface Post extends Moving<'post', PostStatus> {
  /** Number of the delivery. */
  delivery: string
  form: Omit<ShowOrderForm, 'orderNumber'>
  /** What the member got for it. */
  reward?: { yen: number; coupon: number; count: number }
}

/** Only the last post about a delivery counts: after a rejected one another may follow. */
export const postStatusOf = (state: State, { sn }: Delivery): PostStatus =>
  state.posts.findLast(({ delivery }) => delivery === sn)?.status ?? PostStatus.none

/**
 * Checks nothing but statuses: the delivery must be on its way or received, and its last post
 * absent or rejected.
 */
export const canBeShown = (state: State, delivery: Delivery) =>
  [DeliveryStatus.shipped, DeliveryStatus.received].includes(delivery.status as never) &&
  [PostStatus.none, PostStatus.rejected].includes(postStatusOf(state, delivery) as never)

export function newPost(
  state: State,
  { sn, owner }: Delivery,
  form: Omit<ShowOrderForm, 'orderNumber'>,
): Post {
  const post = { ...begin('post', newNumber(state), owner, PostStatus.inReview), delivery: sn, form }
  // It must go to the end, since postStatusOf takes the last match.
  state.posts.push(post)
  return post
}

export const reward = { yen: 500, coupon: 6, count: 2 }

export const postSteps: Step<Post>[] = [
  {
    name: 'review',
    from: [PostStatus.inReview],
    to: PostStatus.accepted,
    seconds: 60,
    also(state, post) {
      // Every accepted post refers to this same object, so changing it in place would change them
      // all.
      post.reward = reward
      writeRecord(state, post.owner, WalletRecordType.given, reward.yen)
      // Read once, so that both coupons start together and end together 90 days later.
      const from = Date.now()
      for (let count = 0; count < reward.count; count++)
        state.coupons.push({
          id: newId(state),
          owner: post.owner,
          definition: reward.coupon,
          from,
          until: from + 90 * days,
          isRead: false,
        })
    },
  },
  { name: 'refuse', from: [PostStatus.inReview], to: PostStatus.rejected },
]
