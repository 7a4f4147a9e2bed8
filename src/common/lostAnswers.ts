import { toast } from '@/container/dialogs'
import { isUnanswered, UnknownOutcome } from '@/request/failures'
import { isOfCall } from './errorHandler'

/**
 * When the answer to a change got lost, the change may still have been made. So `look` loads the current state from
 * the server, or opens the page that shows it.
 */
export async function orLookAgain<Result>(change: Promise<Result>, look: () => unknown): Promise<Result> {
  try {
    return await change
  } catch (error) {
    if (isUnanswered(error)) void lookQuietly(look)
    throw error
  }
}

/**
 * For loads that nobody has asked for: a broken connection may put no message over the page, or over another message.
 * Refused calls still show theirs, unless they are `quiet`.
 */
export async function lookQuietly(look: () => unknown) {
  try {
    await look()
  } catch (error) {
    if (!isOfCall(error)) throw error
  }
}

/** Pauses before each look: a server whose answer got lost may still be at work. */
const PAUSES = [0, 1500, 3000]

/**
 * Asks the server, several times if need be, for what a call without an answer may have made. Answers false when it
 * isn't there, and undefined when the server couldn't be asked.
 */
export async function lookFor<Found>(find: () => Promise<Found | undefined | false>) {
  let found: Found | undefined | false
  for (const pause of PAUSES) {
    await new Promise(resolve => setTimeout(resolve, pause))
    found = await find().catch(() => undefined)
    if (found) break
  }
  return found
}

/**
 * For forms that can't simply be sent again. When the answer got lost, the member reads what may have happened, and
 * the page goes on as after a success: to the place where it shows. In that case the answer is undefined.
 */
export async function orGoOn<Result>(call: Promise<Result>, told: string): Promise<Result | undefined> {
  try {
    return await call
  } catch (error) {
    if (!(error instanceof UnknownOutcome)) throw error
    toast(told, { milliseconds: 4000 })
  }
}

/** The same where the app can look. The call fails when nothing was made, and the form stays filled. */
export async function orGoOnIfMade<Result>(
  call: Promise<Result>,
  isMade: () => Promise<boolean>,
): Promise<Result | undefined> {
  try {
    return await call
  } catch (error) {
    if (!(error instanceof UnknownOutcome) || !(await lookFor(isMade))) throw error
    toast(error.message, { milliseconds: 4000 })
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
    const found = error instanceof UnknownOutcome && (await lookFor(find))
    if (!found) throw error
    return found
  }
}
