/** What the phone says about a tapped notification. Android and iOS have its content in different fields. */
export interface TappedNotification {
  customContent?: string
  msg?: { custom?: string }
}

interface PushService {
  /** Answers the token by which the service reaches this phone. */
  register(): Promise<string | undefined>
  onTap(listener: (notification: TappedNotification) => unknown): void
}

/** A browser has none: it gives no token, and nothing is tapped. */
export const notifications: PushService = { register: async () => undefined, onTap() {} }
