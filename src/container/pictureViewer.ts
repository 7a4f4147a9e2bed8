import { showImagePreview } from 'vant'
import 'vant/es/image-preview/style'
import { pages } from './pages'
import { enterSheet } from './focus'

/** Shows pictures over the whole screen, where they can be swiped and enlarged. The back key closes them. */
export function previewPictures(addresses: string[], first = 0) {
  const page = pages.top
  const sheets = page?.sheets
  const close = () => viewer?.close()
  const viewer = showImagePreview({
    images: addresses,
    startPosition: first,
    closeable: true,
    closeOnPopstate: false,
    onClose() {
      leave()
      sheets?.splice(sheets.indexOf(close), 1)
    },
  })
  const leave = enterSheet()
  sheets?.push(close)
  page?.hooks.close.add(close)
}
