import { toast } from '@/container/dialogs'
import { isUnanswered, UnknownOutcome } from '@/request/failures'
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

/**
 * For forms that can't simply be sent again. When the answer got lost, the member reads what may have happened, and the
 * page goes on as after a success: to the place where it shows. Answers nothing then.
 */
export async function orGoOn<Result>(call: Promise<Result>, told?: string): Promise<Result | undefined> {
  try {
    return await call
  } catch (error) {
    if (!(error instanceof UnknownOutcome)) throw error
    toast(told ?? error.message, { milliseconds: 4000 })
  }
}

/** When the answer got lost, `find` asks the server for what the call has made. The call fails only when nothing is found. */
export async function orFind<Result, Found>(
  call: Promise<Result>,
  find: () => Promise<Found | undefined | false>,
): Promise<Result | Found> {
  try {
    return await call
  } catch (error) {
    const found = error instanceof UnknownOutcome && (await find().catch(() => false as const))
    if (!found) throw error
    return found
  }
}
