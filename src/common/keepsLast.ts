import { computed } from 'vue'

/** What a dialog tells stays on it while it closes. */
export const keepsLast = <Told>(read: () => Told | undefined) =>
  computed<Told | undefined>(before => read() ?? before)
