/** A browser asks for the camera when it is first used. */
async function requestCamera() {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true })
    stream.getTracks().forEach(track => track.stop())
    return 1
  } catch (error) {
    if (!(error instanceof DOMException) || error.name !== 'NotAllowedError') throw error
    const { state } = await navigator.permissions.query({ name: 'camera' as PermissionName })
    return state === 'denied' ? -1 : 0
  }
}

/**
 * Has the phone ask for one permission. Answers 1 when it is granted, 0 when it was refused this time, and -1 when it
 * was refused for good. Pictures can be chosen and numbers called without one.
 */
export const requestPermission = async (name: string): Promise<1 | 0 | -1> =>
  name === 'android.permission.CAMERA' ? requestCamera() : 1
