import { i18n } from '@/common/i18n'
import type { Id } from '@/api/wrapper'
import { inYen } from '@/common/price'
import { drawCode, loadDrawable, savedAsPicture } from '@/shared/sharing/drawing'
import { breakLines } from './lines'

/** What a poster shows of a product. */
export interface SharedProduct {
  title: string
  image?: string
  /** Yen. */
  minprice?: Id
  /** Its page at the marketplace. */
  url?: string
}

const WIDTH = 1080
const SIDE = 64
const TEXTS = 720
const CODE = 336

const colours = { ground: '#fff', text: '#1f1f1f', soft: '#6b6b6b', thread: '#d7263d' }

/** Fills a square and cuts off the longer side. */
function drawSquare(canvas: CanvasRenderingContext2D, picture: HTMLImageElement) {
  const { naturalWidth: width, naturalHeight: height } = picture
  const side = Math.min(width, height)
  canvas.drawImage(picture, (width - side) / 2, (height - side) / 2, side, side, 0, 0, WIDTH, WIDTH)
}

/**
 * A picture of a product to send to friends. Its code opens the product. Where the host of the photo doesn't let us draw
 * it, the poster is without.
 */
export async function drawPoster(product: SharedProduct, link: string): Promise<Blob> {
  const picture = product.image && (await loadDrawable(product.image))
  const photo = picture ? WIDTH : 0
  const height = photo + TEXTS
  const element = document.createElement('canvas')
  element.width = WIDTH
  element.height = height
  const canvas = element.getContext('2d')!
  const { fontFamily } = getComputedStyle(document.body)
  const write = (text: string, top: number, font: string, colour = colours.text, left = SIDE) => {
    canvas.font = `${font} ${fontFamily}`
    canvas.fillStyle = colour
    canvas.fillText(text, left, top, WIDTH - SIDE - left)
  }

  canvas.fillStyle = colours.ground
  canvas.fillRect(0, 0, WIDTH, height)
  if (picture) drawSquare(canvas, picture)

  canvas.textBaseline = 'top'
  write(inYen(product.minprice), photo + 56, '700 64px')
  canvas.font = `400 44px ${fontFamily}`
  const fits = (line: string) => canvas.measureText(line).width <= WIDTH - 2 * SIDE
  breakLines(product.title, fits, 2).forEach((line, index) =>
    write(line, photo + 150 + index * 60, '400 44px'),
  )

  const foot = height - CODE - SIDE
  canvas.fillStyle = colours.thread
  for (const stitch of [0, 1, 2]) canvas.fillRect(SIDE + stitch * 40, foot + 150, 28, 6)
  const words = WIDTH - CODE - 3 * SIDE
  canvas.font = `700 40px ${fontFamily}`
  canvas.fillStyle = colours.text
  canvas.fillText(i18n.v2.selvaneShop, SIDE, foot + 184, words)
  canvas.font = `400 30px ${fontFamily}`
  canvas.fillStyle = colours.soft
  canvas.fillText(i18n.v2.experienceTip, SIDE, foot + 246, words)
  drawCode(canvas, link, { left: WIDTH - SIDE - CODE, top: foot, size: CODE })

  return savedAsPicture(element)
}
