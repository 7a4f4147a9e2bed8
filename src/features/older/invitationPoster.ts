/*
 * Paints a poster in layers: a white ground, the background picture, the code for the link, and a
 * logo on a white square in the middle of the code. A later layer covers the earlier ones, so the
 * order must stay.
 */
import { drawCode, loadPicture, savedAsPicture } from '@/shared/sharing/drawing'

const WIDTH = 558
const HEIGHT = 700
const CODE = { left: 178, top: 316, size: 203 }
const LOGO = 38
const SHARPNESS = 2

export const logo = '/member/static/images/login/logo.png'

/** A picture that invites friends, with the code that lets them join. */
export async function drawInvitation(link: string): Promise<Blob> {
  const element = document.createElement('canvas')
  element.width = WIDTH * SHARPNESS
  element.height = HEIGHT * SHARPNESS
  const canvas = element.getContext('2d')!
  // Lengths below are in poster units, while the canvas has 1116 by 1400 pixels.
  canvas.scale(SHARPNESS, SHARPNESS)
  canvas.fillStyle = '#fff'
  canvas.fillRect(0, 0, WIDTH, HEIGHT)
  canvas.drawImage(
    await loadPicture('/static/images/dedidi/invite/poster_popup_img.png'),
    0,
    0,
    WIDTH,
    HEIGHT,
  )
  drawCode(canvas, link, CODE)
  const middle = [CODE.left + CODE.size / 2, CODE.top + CODE.size / 2] as const
  canvas.fillStyle = '#fff'
  // The square is 44 wide, which leaves 3 around the logo.
  canvas.fillRect(middle[0] - LOGO / 2 - 3, middle[1] - LOGO / 2 - 3, LOGO + 6, LOGO + 6)
  canvas.drawImage(await loadPicture(logo), middle[0] - LOGO / 2, middle[1] - LOGO / 2, LOGO, LOGO)
  return savedAsPicture(element)
}
