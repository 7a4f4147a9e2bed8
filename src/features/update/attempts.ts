import { expiringStorage } from '@/container/storage'

const KEY = 'updateTried'
const A_DAY = 86_400

/** The member did what an update asks for, and yet the old build runs: nobody is locked out for that. */
interface Attempt {
  version: string
  /** They have read so and gone on: for the rest of the day nothing interrupts them. */
  isOver: boolean
}

export function attemptAt(version: string): Attempt | undefined {
  const last = expiringStorage.get<Attempt>(KEY)
  return last?.version === version ? last : undefined
}

export const keepAttempt = (version: string, isOver = false) =>
  expiringStorage.put(KEY, { version, isOver } satisfies Attempt, A_DAY)
