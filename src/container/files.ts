import { guid } from './system'

/** A downloaded file. It is deleted when the app closes, unless it is saved. */
export interface TemporaryFile {
  content: Response
}

const shelf = () => caches.open('files')

export const files = {
  /**
   * Has a low priority, so that requests for which the member waits come first. Answers nothing when there was no
   * reply.
   */
  async download(address: string): Promise<{ status: number; file: TemporaryFile } | undefined> {
    try {
      const content = await fetch(address, { priority: 'low' })
      return { status: content.status, file: { content } }
    } catch {
      return undefined
    }
  },

  /** Keeps a file for good and answers its path. */
  async save(file: TemporaryFile): Promise<string | undefined> {
    const path = `/saved/${guid()}`
    try {
      await (await shelf()).put(path, file.content)
      return path
    } catch {
      return undefined
    }
  },

  /** A saved file's content, or nothing when it has been deleted. */
  async open(path: string): Promise<Blob | undefined> {
    try {
      return await (await (await shelf()).match(path))?.blob()
    } catch {
      return undefined
    }
  },

  /** The bytes of all saved files. */
  async size(): Promise<number> {
    try {
      const saved = await shelf()
      const sizes = (await saved.matchAll()).map(async content => (await content.blob()).size)
      return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0)
    } catch {
      return 0
    }
  },

  /** Deletes every saved file. Over plain http a browser saves none, and has no `caches`. */
  clear: async () => 'caches' in window && caches.delete('files'),
}

/** Saves a picture in the phone's album. A browser has none and saves it among the downloads. */
export function saveToAlbum(picture: Blob, name: string) {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(picture)
  link.download = name
  link.click()
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}
