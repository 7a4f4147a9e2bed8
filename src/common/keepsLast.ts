import { computed } from 'vue'

/** Keeps the last content of a dialog while it closes. */
export const keepsLast = <Told>(read: () => Told | undefined) =>
  computed<Told | undefined>(before => read() ?? before)
