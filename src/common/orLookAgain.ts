import { isOnline } from '@/container/network'
import { isUnanswered } from '@/request/failures'
import { isOfCall } from './errorHandler'

/**
 * A change whose answer got lost may have been made all the same, so `look` asks the server how things stand now, or
 * leads to where it shows. Without a network nothing has left the phone, and the member can try again.
 */
export async function orLookAgain<Result>(change: Promise<Result>, look: () => unknown): Promise<Result> {
  const canLeave = isOnline()
  try {
    return await change
  } catch (error) {
    if (canLeave && isUnanswered(error)) void lookQuietly(look)
    throw error
  }
}

/** The member reads what became of the change: that the network is still away must not take its place. */
async function lookQuietly(look: () => unknown) {
  try {
    await look()
  } catch (error) {
    if (!isOfCall(error)) throw error
  }
}
