import { onScopeDispose, shallowReactive } from 'vue'
import { pictureLookApi } from '@/api/product'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { waiting } from '@/common/waiting'
import { UnreadableReply } from '@/request/httpClient'
import { choosePictures } from '@/shared/upload/choosePictures'

const MOST_BYTES = 5_242_880

/** A photo to search by, instead of words. */
export function usePhoto() {
  const photo = shallowReactive({
    isOn: false,
    /** The picture on the screen. */
    url: '',
    /** The numbers that the server searches for. */
    look: [] as number[],
  })

  function show(url: string) {
    if (photo.url) URL.revokeObjectURL(photo.url)
    photo.url = url
  }
  onScopeDispose(() => show(''))

  function switchTo(isOn: boolean) {
    photo.isOn = isOn
    photo.look = []
    show('')
  }

  /** Lets the member choose a photo. `search` runs once the server has answered its numbers. */
  async function choose(search: () => unknown) {
    const [file] = await choosePictures({ maxSize: MOST_BYTES })
    if (file) await send(file, search)
  }

  const send = waiting(
    async (file: File, search: () => unknown) => {
      const { data } = await pictureLookApi(file)
      // Without these numbers the search would answer all goods, as if they looked like the photo.
      if (!listOf(data).length) throw new UnreadableReply()
      photo.look = data
      show(URL.createObjectURL(file))
      void search()
    },
    () => i18n.uploading,
  )

  return Object.assign(photo, { switchTo, choose })
}
