interface PermissionService {
  /** Texts that are shown beside the phone's own question, by the name of the permission. */
  explain(texts: Record<string, string>): void
  /** Is called with the result of a request: "denied" for each permission that was refused. */
  onAnswer(listener: (answers: Record<string, string>) => unknown): void
  /** Opens the phone's settings of this app. */
  openSettings(): void
}

/** A browser lets a person choose pictures without asking for a permission. */
export const permissions: PermissionService = { explain() {}, onAnswer() {}, openSettings() {} }
