import { expiringStorage } from '@/container/storage'

const KEY = 'updateTried'
const A_DAY = 86_400

/** The member has updated, but the old build still runs. They must be able to use the app all the same. */
interface Attempt {
  version: string
  /** The member has read this and gone on. The update isn't offered again on this day. */
  isOver: boolean
}

export function attemptAt(version: string): Attempt | undefined {
  const last = expiringStorage.get<Attempt>(KEY)
  return last?.version === version ? last : undefined
}

export const keepAttempt = (version: string, isOver = false) =>
  expiringStorage.put(KEY, { version, isOver } satisfies Attempt, A_DAY)
