import { restartApp } from './system'

interface Updates {
  /** Puts the files of a package in place of the app's own, and starts it anew. */
  install(packageAddress: string): Promise<void>
}

/** A browser runs the build that its server has now: it loads that, and no package. */
export const updates: Updates = { install: async () => restartApp() }
