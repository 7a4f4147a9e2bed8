import { nextTick } from 'vue'
import { showImagePreview } from 'vant'
import 'vant/es/image-preview/style'
import { pages } from './pages'
import { enterSheet } from './focus'

const closing: Record<string, string> = { en: 'Close', ja: '閉じる', 'zh-CN': '关闭', 'zh-TW': '關閉' }

/** Pictures far from the shown one are drawn later. */
function namePicture({ target }: Event) {
  const place = target instanceof HTMLImageElement && target.closest('.van-swipe-item')
  if (!place) return
  const places = [...place.parentElement!.children]
  target.alt = `${places.indexOf(place) + 1}/${places.length}`
}

/** The kit's viewer gives its parts no names for screen readers, and keys don't reach its cross. */
function nameParts() {
  const cross = document.querySelector<HTMLElement>('.van-image-preview__close-icon')
  if (!cross) return
  cross.parentElement!.addEventListener('load', namePicture, { capture: true })
  cross.ariaLabel = closing[document.documentElement.lang] ?? ''
  cross.tabIndex = 0
}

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
  void nextTick(nameParts)
  sheets?.push(close)
  page?.hooks.close.add(close)
}
