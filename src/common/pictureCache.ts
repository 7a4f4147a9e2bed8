import { files } from '@/container/files'
import { storage } from '@/container/storage'

/** Anything else, "membertoken" say, would be some other entry of storage. */
export const isPictureAddress = (address: string) => /^(https?:\/)?\//.test(address)

/**
 * Pictures are kept as files on the phone. Under a picture's own address storage holds the path of its file, so that
 * the same address shows without the network at the next visit.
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
