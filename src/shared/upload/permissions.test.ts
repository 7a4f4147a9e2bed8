/*
 * Checks what explainPermissions does with the phone's answers. The spies catch the reasons it
 * passes on and the listener it registers; the test then calls that listener by hand, with two
 * refusals and a grant.
 */
import { expect, test, vi } from 'vitest'
import { permissions } from '@/container/permissions'
import { explainPermissions } from './permissions'

/**
 * vi.mock is moved above the imports, so the function it uses has to be made in vi.hoisted to
 * exist by then.
 */
const ask = vi.hoisted(() => vi.fn())
vi.mock('@/container/dialogs', async actual => ({ ...(await actual<object>()), ask }))

const CAMERA = 'android.permission.CAMERA'

test('a refused permission is no longer explained, and the settings open for who wants to grant it', async () => {
  const explain = vi.spyOn(permissions, 'explain')
  const openSettings = vi.spyOn(permissions, 'openSettings')
  const onAnswer = vi.spyOn(permissions, 'onAnswer')
  explainPermissions()
  const answer = onAnswer.mock.calls[0]![0]
  const explained = () => Object.keys(explain.mock.lastCall![0])
  expect(explained()).toHaveLength(3)

  ask.mockResolvedValueOnce(false)
  await answer({ [CAMERA]: 'denied' })
  expect(explained()).toEqual([
    'android.permission.WRITE_EXTERNAL_STORAGE',
    'android.permission.READ_MEDIA_IMAGES',
  ])
  expect(openSettings).not.toHaveBeenCalled()

  ask.mockResolvedValueOnce(true)
  await answer({ [CAMERA]: 'denied' })
  expect(openSettings).toHaveBeenCalledOnce()

  // The reasons are built anew from the full set for each answer, so a grant brings the camera's
  // back. Nothing is refused here, so ask stays at two calls.
  await answer({ [CAMERA]: 'granted' })
  expect(explained()).toHaveLength(3)
  expect(ask).toHaveBeenCalledTimes(2)
})
