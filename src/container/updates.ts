import { restartApp } from './system'

interface Updates {
  /** Replaces the app's files by those of a package, and restarts it. */
  install(packageAddress: string): Promise<void>
}

/** A browser runs the build that its server has now: it loads that, and no package. */
export const updates: Updates = { install: async () => restartApp() }
