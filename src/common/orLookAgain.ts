import { isUnanswered } from '@/request/failures'

/** A change whose answer got lost may have been made all the same, so `look` asks the server how things stand now. */
export async function orLookAgain<Result>(change: Promise<Result>, look: () => unknown): Promise<Result> {
  try {
    return await change
  } catch (error) {
    if (isUnanswered(error)) void look()
    throw error
  }
}
