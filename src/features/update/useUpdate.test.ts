/*
 * Runs a forced update whose download fails, and checks that two taps install once and that the
 * force then ends.
 */
import { expect, test, vi } from 'vitest'
import type { VersionInfo } from '@/api/system'
import { updates } from '@/container/updates'
import { appConfig } from '@/request/config'
import { useUpdate } from './useUpdate'

vi.mock('@/container/hooks', () => ({ onLoad() {}, useBackKey() {}, useHeldBack() {} }))

test('a package is fetched once, and after a failure even a forced update can be put off', async () => {
  const record = { isOpenDomestic: 1, domesticVersion: '9.9', IsUpdateForce: 1, wgtUrl: '/9.9' }
  appConfig.versionInfo = record as VersionInfo
  const install = vi.spyOn(updates, 'install').mockRejectedValue(new Error('No network'))
  const offer = useUpdate()
  const first = offer.update()
  // The first download is still pending here. This call has to return without a second one, and
  // the update is still forced.
  await offer.update()
  expect(offer.isForced).toBe(true)
  await expect(first).rejects.toThrow('No network')
  expect(install.mock.calls).toEqual([['/9.9']])
  expect(offer.isForced).toBe(false)
})
