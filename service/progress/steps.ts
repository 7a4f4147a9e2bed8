import { bidSteps } from '../bids/steps'
import { postSteps } from '../deliveries/posts'
import { deliverySteps } from '../deliveries/steps'
import { orderSteps, packageSteps } from '../orders/steps'
import { sellerMessageSteps } from '../sellerMessages/steps'
import { serviceSteps } from '../services/steps'
import type { State } from '../state'
import { subscriptionSteps } from '../subscriptions/steps'
import { move } from './move'
import { since, type Thing, thingsOf } from './thing'

/** Something that staff do to a thing. */
export interface Step<T extends Thing = Thing> {
  name: string
  from: readonly T['status'][]
  /** Missing when the thing stays where it is. */
  to?: T['status']
  /** After so many seconds it happens by itself. Without a time, only when it is asked for by name. */
  seconds?: number
  /** The moment at which it happens, where that isn't a number of seconds. */
  isDue?(state: State, thing: T, now: number): boolean
  isOpen?(state: State, thing: T): boolean
  /** What else changes, once the thing has moved. */
  also?(state: State, thing: T): void
}

/** Everything that staff do. Where several steps are possible, the first one is taken. */
const steps: { [Kind in Thing['kind']]: Step<Extract<Thing, { kind: Kind }>>[] } = {
  order: orderSteps,
  package: packageSteps,
  delivery: deliverySteps,
  post: postSteps,
  service: serviceSteps,
  bid: bidSteps,
  sellerMessage: sellerMessageSteps,
  subscription: subscriptionSteps,
}

export interface Move {
  kind: Thing['kind']
  sn: string
  step: string
  from: number
  to: number
}

const openSteps = (state: State, thing: Thing) =>
  (steps[thing.kind] as Step[]).filter(
    ({ from, isOpen }) => from.includes(thing.status) && (isOpen?.(state, thing) ?? true),
  )

/** What staff can do now, for each thing. The first step with a time happens by itself. */
export const comingSteps = (state: State) =>
  thingsOf(state)
    .map(thing => ({ thing, steps: openSteps(state, thing) }))
    .filter(({ steps }) => steps.length)

function take(state: State, thing: Thing, { name, to, also }: Step): Move {
  const from = thing.status
  if (to !== undefined) move(state, thing, to)
  also?.(state, thing)
  return { kind: thing.kind, sn: thing.sn, step: name, from, to: thing.status }
}

/** Does the chosen steps, except those that an earlier one has made impossible. */
function takeAll(state: State, choose: (thing: Thing, steps: Step[]) => Step | undefined): Move[] {
  const chosen = comingSteps(state).flatMap(({ thing, steps }) => {
    const step = choose(thing, steps)
    return step ? [{ thing, step, moment: since(thing) }] : []
  })
  return chosen.flatMap(({ thing, step, moment }) =>
    since(thing) === moment && openSteps(state, thing).includes(step) ? [take(state, thing, step)] : [],
  )
}

/** A thing is found by its own number or by that of its payment, a package also by that of an order in it. */
const answersTo = (state: State, sn: string) => (thing: Thing) =>
  thing.sn === sn ||
  ('payment' in thing && thing.payment === sn) ||
  (thing.kind === 'package' &&
    state.orders.some(order => order.package === thing.sn && [order.sn, order.payment].includes(sn)))

/** Moves everything on by one step, or one thing, in the way that is named. */
export function moveOn(state: State, { sn, step }: { sn?: string; step?: string } = {}): Move[] {
  const isMeant = sn === undefined ? () => true : answersTo(state, sn)
  return takeAll(state, (thing, steps) =>
    isMeant(thing) ? steps.find(({ name, seconds }) => (step ? name === step : seconds)) : undefined,
  )
}

/** Does what is due by itself. */
export const letStaffWork = (state: State, now = Date.now()) =>
  takeAll(state, (thing, steps) => {
    const next = steps.find(({ seconds }) => seconds)
    if (!next || thing.rests) return
    const isDue = next.isDue?.(state, thing, now) ?? since(thing) + next.seconds! * 1000 <= now
    return isDue ? next : undefined
  })
