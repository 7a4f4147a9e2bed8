import { isUnanswered } from '@/request/failures'
import { isOfCall } from './errorHandler'

/**
 * A change whose answer got lost may have been made all the same, so `look` asks the server how things stand now, or
 * leads to where it shows.
 */
export async function orLookAgain<Result>(change: Promise<Result>, look: () => unknown): Promise<Result> {
  try {
    return await change
  } catch (error) {
    if (isUnanswered(error)) void lookQuietly(look)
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
