/*
 * Offers a newer version and either opens it in the browser or installs it here. `isStillOld`
 * links the steps: it starts as true if this version was tried before, turns true after a failure
 * or a visit to the browser, and lifts the force.
 */
import { reactive, ref } from 'vue'
import type { VersionInfo } from '@/api/system'
import { single, whileWaiting } from '@/common/waiting'
import { onLoad, useBackKey, useHeldBack } from '@/container/hooks'
import { pages } from '@/container/pages'
import { openInBrowser } from '@/container/system'
import { updates } from '@/container/updates'
import { appConfig } from '@/request/config'
import { attemptAt, keepAttempt } from './attempts'
import { thisBuild } from './versionCheck'
import { newerVersion, placeOfUpdate } from './versions'
import { words } from './words'

/** Offers the newer version that the last check found. */
export function useUpdate() {
  const record: Partial<VersionInfo> = appConfig.versionInfo || {}
  const version = newerVersion(record, thisBuild()) ?? ''
  const isStillOld = ref(Boolean(attemptAt(version)))

  const isInstalling = ref(false)
  /** The download may take minutes. After a failure the member can go on with the old version. */
  const install = single(async () => {
    isInstalling.value = true
    try {
      await whileWaiting(() => updates.install(record.wgtUrl ?? ''), words.updating)
    } catch (error) {
      isStillOld.value = true
      isInstalling.value = false
      throw error
    }
  })

  const offer = reactive({
    version,
    notes: record.VersionContent,
    isStillOld,
    get isForced() {
      return Number(record.IsUpdateForce) === 1 && !isStillOld.value
    },

    putOff() {
      // After an attempt this marks it as over, and checkVersion stops offering this version while
      // the mark is kept, one day at most. Without an attempt the next check offers it again.
      if (isStillOld.value) keepAttempt(version, true)
      pages.switchTab('/dedidi/pages/dindex')
    },

    update() {
      // Kept before the installation starts, so that an old build that still runs afterwards finds
      // the attempt.
      keepAttempt(version)
      if (openInBrowser(placeOfUpdate(record, thisBuild()))) isStillOld.value = true
      else return install()
    },
  })

  onLoad(() => version || offer.putOff())
  useBackKey(
    () => true,
    () => offer.isForced || offer.putOff(),
  )
  useHeldBack(() => isInstalling.value)
  return offer
}
