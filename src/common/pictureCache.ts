import { files } from '@/container/files'
import { storage } from '@/container/storage'

/** Any other text, such as "membertoken", could be the name of another entry in storage. */
export const isPictureAddress = (address: string) => /^(https?:\/)?\//.test(address)

/**
 * Pictures are kept as files on the phone. Storage has the path of the file under the picture's address. So at the
 * next visit the picture shows without the network.
 */
export async function savedPicture(address: string): Promise<Blob | undefined> {
  const path = isPictureAddress(address) && storage.read<string>(address)
  const file = path ? await files.open(path) : undefined
  return file?.size ? file : undefined
}

/** Keeps a copy, unless there is one by now; when that fails, the next visit tries again. */
export async function savePicture(address: string): Promise<void> {
  if (!isPictureAddress(address) || (await savedPicture(address))) return
  const download = await files.download(address)
  if (download?.status !== 200) return
  const path = await files.save(download.file)
  if (path) storage.write(address, path)
}

/** Forgets all copies; the pictures come from the network again. */
export async function clearPictures(): Promise<void> {
  await files.clear()
  storage.keys().filter(isPictureAddress).forEach(storage.remove)
}
