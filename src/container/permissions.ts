interface PermissionService {
  /** Texts that stand beside the phone's own question, by the name of the permission. */
  explain(texts: Record<string, string>): void
  /** Hears how a request has ended: "denied" for each permission that was refused. */
  onAnswer(listener: (answers: Record<string, string>) => unknown): void
  /** Opens the phone's settings of this app. */
  openSettings(): void
}

/** A browser hands over the pictures that a person picks, and asks him for no permission. */
export const permissions: PermissionService = { explain() {}, onAnswer() {}, openSettings() {} }
