/*
 * Defines a message and the ways to add one to the state. Code that changes the status of a thing
 * calls tell, which picks the category and the source by the kind of thing, takes the text from
 * naming and hands both to write. New messages start unread, and unreadOf finds those that still
 * are.
 */
import { newId } from '../numbers'
import type { Thing } from '../progress/thing'
import { wordsOfName } from '../names'
import type { State } from '../state'
import type { Words } from '../texts'

export type MessageType =
  | 'ANNOUNCEMENT'
  | 'ORDER_PROGRESS'
  | 'PACKAGE_TRACKING'
  | 'SUBSCRIPTION_REMINDER'
  | 'AUCTION_NOTIFICATION'
  | 'LEAVE_MESSAGE'

/** Something that the service has told a member. */
export interface Message {
  id: number
  owner: number
  messageType: MessageType
  title: Words
  text: Words
  at: number
  isRead: boolean
  /** An order's number. */
  sourceId?: string
  /** A delivery's id. */
  sourceId2?: number
  extMessage?: string
}

export function write(
  state: State,
  message: Pick<Message, 'owner' | 'messageType' | 'title' | 'text'> & Partial<Message>,
) {
  // The message is spread last, so a caller may set its own time or read state, as the samples do.
  // A field passed as undefined would also replace its default.
  state.messages.push({ id: newId(state), at: Date.now(), isRead: false, ...message })
}

/** Says which thing a message is about. */
export function naming(thing: Thing): Words {
  const { sn } = thing
  const name = 'product' in thing ? thing.product.name : ''
  if (!name) return [`Number ${sn}`, `编号 ${sn}`, `番号 ${sn}`]
  // A name that isn't among the known goods is used as it is in all three languages.
  const [english, chinese, japanese] = wordsOfName(name) ?? [name, name, name]
  return [`Number ${sn} · ${english}`, `编号 ${sn} · ${chinese}`, `番号 ${sn} · ${japanese}`]
}

/** Writes a message about the new status of a thing. A tap on it opens the thing. */
export function tell(state: State, thing: Thing, title: Words) {
  const { owner, sn } = thing
  const note = { owner, title, text: naming(thing) }
  if (thing.kind === 'order') write(state, { ...note, messageType: 'ORDER_PROGRESS', sourceId: sn })
  if (thing.kind === 'delivery')
    write(state, { ...note, messageType: 'PACKAGE_TRACKING', sourceId2: thing.id })
  if (thing.kind === 'post') {
    // A post knows its delivery by number, while a message refers to it by id, hence the lookup.
    // Without a match the message is written with no source.
    const sourceId2 = state.deliveries.find(delivery => delivery.sn === thing.delivery)?.id
    write(state, { ...note, messageType: 'PACKAGE_TRACKING', sourceId2 })
  }
  if (thing.kind === 'bid') write(state, { ...note, messageType: 'AUCTION_NOTIFICATION' })
}

export const unreadOf = (state: State, member: number) =>
  state.messages.filter(({ owner, isRead }) => owner === member && !isRead)
