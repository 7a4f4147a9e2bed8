/**
 * Key-value storage: any JSON value under its own name. A missing key reads as the empty text, which is how every
 * reader of the app tests for it. What the browser doesn't take, because the phone is full or storage is forbidden, is
 * kept in memory until the app closes. The old value is deleted then: an old order or address is worse than none.
 */
function makeStorage(place: () => Storage) {
  const untaken = new Map<string, string>()

  /** Where storage is forbidden, even looking at it throws. */
  function attempt<Result>(action: (place: Storage) => Result): Result | undefined {
    try {
      return action(place())
    } catch {
      return undefined
    }
  }

  const storage = {
    read<Value>(key: string): Value | '' {
      const text = untaken.get(key) ?? attempt(place => place.getItem(key))
      if (text === undefined || text === null) return ''
      try {
        return JSON.parse(text) as Value
      } catch {
        return ''
      }
    },

    write(key: string, value: unknown) {
      const text = JSON.stringify(value ?? '')
      const isTaken = attempt(place => (place.setItem(key, text), true))
      if (isTaken) return void untaken.delete(key)
      storage.remove(key)
      untaken.set(key, text)
    },

    remove(key: string) {
      untaken.delete(key)
      attempt(place => place.removeItem(key))
    },

    clear: () => storage.keepOnly(() => false),

    /** Removes everything else. */
    keepOnly(isKept: (key: string) => boolean) {
      for (const key of storage.keys()) if (!isKept(key)) storage.remove(key)
    },

    keys: () => [...untaken.keys(), ...(attempt(place => Object.keys(place)) ?? [])],
  }
  return storage
}

/** What belongs to the phone and to the member; all windows share it. */
export const storage = makeStorage(() => localStorage)

/** What one page hands to the next. It belongs to its window, survives a reload, and ends with the window. */
export const windowStorage = makeStorage(() => sessionStorage)

/** Keeps a value for a number of seconds, also over a restart. */
export const expiringStorage = {
  put(key: string, value: unknown, seconds: number) {
    storage.write(`expiring.${key}`, { value, until: Date.now() + seconds * 1000 })
  },

  remove: (key: string) => storage.remove(`expiring.${key}`),

  get<Value>(key: string): Value | undefined {
    const entry = storage.read<{ value: Value; until: number }>(`expiring.${key}`)
    return entry && entry.until > Date.now() ? entry.value : undefined
  },
}
