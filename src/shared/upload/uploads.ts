import { reactive } from 'vue'
import { azureApi } from '@/api/resource'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { whileWaiting } from '@/common/waiting'
import { ExpiredLogin, RefusedCall } from '@/request/failures'
import { choosePictures } from './choosePictures'
import { words } from './words'

/** A picture of a form: chosen on the phone, or uploaded at an earlier visit. */
export interface Picture {
  /** What is shown. */
  url: string
  /** Where the server keeps it; missing until it has been uploaded. */
  address?: string
  file?: File
  /** 0 to 100. */
  progress: number
  error: boolean
}

/** The folder that the server puts a picture into. */
type Folder = 'file' | 'idCard'

export const storedPicture = (address: string): Picture => ({
  url: address,
  address,
  progress: 100,
  error: false,
})

export const chosenPicture = (file: File): Picture =>
  reactive({ url: URL.createObjectURL(file), file, progress: 0, error: false })

/** What a form sends: pictures whose upload has failed have no address and stay out. */
export const addressesOf = (pictures: Picture[]) => pictures.flatMap(({ address }) => address ?? [])

/**
 * Uploads what was chosen. After a failure the member is told, and the picture is marked and stays, so that they can
 * try again.
 */
export async function uploadPicture(picture: Picture, relativePath: Folder = 'file') {
  Object.assign(picture, { progress: 0, error: false })
  try {
    const { data } = await azureApi(picture.file!, { relativePath }, percent => (picture.progress = percent))
    if (!data?.location) throw new RefusedCall('', undefined)
    Object.assign(picture, { address: data.location, progress: 100 })
  } catch (failure) {
    Object.assign(picture, { error: true, progress: 0 })
    if (failure instanceof ExpiredLogin) throw failure
    const isTold = failure instanceof RefusedCall && failure.message
    if (!isTold) $toastUtils.tips(words.uploadFailed)
  }
}

/** Asks before a picture is removed. */
export const isRemovalMeant = () => $toastUtils.questionAsync(i18n.confirmDelete, i18n.itips)

/** For forms with a place for one picture: lets the member choose it and answers its address, if all went well. */
export async function choosePicture(relativePath: Folder): Promise<string | undefined> {
  const [file] = await choosePictures()
  if (!file) return
  const picture = chosenPicture(file)
  await whileWaiting(() => uploadPicture(picture, relativePath), i18n.uploading)
  URL.revokeObjectURL(picture.url)
  return picture.address
}
