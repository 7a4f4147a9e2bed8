import { offerSettings } from '@/common/offerSettings'
import { makeBanner } from '@/container/banner'
import { requestPermission } from '@/container/permissionRequest'
import type { Commit, PermissionRequest, PermissionState } from './modules/permission'

export function nativeObjView({ permissionID, customContent }: PermissionRequest, state: PermissionState) {
  const { title, content } = state.mapping[permissionID]
  return makeBanner(title, customContent || content)
}

/** The phone's answer, or its failure when it couldn't ask. */
async function ask(name: string) {
  try {
    return await requestPermission(name)
  } catch (error) {
    const { code, message } = error as DOMException
    console.error(`申请权限错误：${code} = ${message}`)
    return { code, message }
  }
}

/** Explains a permission while the phone asks for it, unless it was granted or refused for good before. */
export async function requestPermissions(commit: Commit, wanted: PermissionRequest, state: PermissionState) {
  const { permissionID: id } = wanted
  const { methods } = state.mapping[id]
  const banner = state[id] ? undefined : nativeObjView(wanted, state)
  banner?.show()
  const answer = await ask(`android.permission.${id}`)
  commit(methods, answer !== 0)
  if (answer !== 0 && answer !== 1) void offerSettings()
  banner?.close()
  return answer
}
