/**
 * The phone's key-value storage: any JSON value under its own name. A missing key reads as the empty text, which
 * is how every reader of the app tests for it.
 */
export const storage = {
  read<Value>(key: string): Value | '' {
    const text = localStorage.getItem(key)
    if (text === null) return ''
    try {
      return JSON.parse(text) as Value
    } catch {
      return ''
    }
  },

  /** If the phone has no room left, the old value stays. */
  write(key: string, value: unknown) {
    try {
      localStorage.setItem(key, JSON.stringify(value ?? ''))
    } catch {
      console.warn('Storage is full')
    }
  },

  remove(key: string) {
    localStorage.removeItem(key)
  },

  clear() {
    localStorage.clear()
  },

  /** Removes everything else. */
  keepOnly(isKept: (key: string) => boolean) {
    for (const key of storage.keys()) if (!isKept(key)) storage.remove(key)
  },

  keys: () => Object.keys(localStorage),
}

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
