import { offerSettings } from '@/common/offerSettings'
import { permissions } from '@/container/permissions'
import { words } from './words'

/** Why the app wants what it asks for. */
const reasons = () => ({
  'android.permission.CAMERA': words.whyCamera,
  'android.permission.WRITE_EXTERNAL_STORAGE': words.whyAlbum,
  'android.permission.READ_MEDIA_IMAGES': words.whyAlbum,
})

/**
 * Explains a permission while the phone asks for it. After a refusal it isn't explained again, since it can then be
 * granted in the phone's settings only.
 */
export function explainPermissions() {
  permissions.explain(reasons())
  permissions.onAnswer(async answers => {
    const isRefused = (name: string) => answers[name] === 'denied'
    permissions.explain(Object.fromEntries(Object.entries(reasons()).filter(([name]) => !isRefused(name))))
    if (Object.keys(answers).some(isRefused)) await offerSettings()
  })
}
