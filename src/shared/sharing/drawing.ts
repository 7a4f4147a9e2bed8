import encodeQR from 'qr'

/** The same time limit as for calls of the server. */
const PATIENCE = 25_000

/** Loads a picture in a way that lets the canvas be saved afterwards, if its host agrees. */
export async function loadPicture(address: string, isToBeSaved = true): Promise<HTMLImageElement> {
  const picture = new Image()
  if (isToBeSaved) picture.crossOrigin = 'anonymous'
  picture.src = address
  const giveUp = new Promise((_, reject) => {
    setTimeout(() => reject(new Error('The picture did not come')), PATIENCE)
  })
  await Promise.race([picture.decode(), giveUp])
  return picture
}

/** The same; nothing for a picture that comes, but may only be looked at. */
export async function loadDrawable(address: string): Promise<HTMLImageElement | undefined> {
  try {
    return await loadPicture(address)
  } catch {
    await loadPicture(address, false)
  }
}

interface Place {
  left: number
  top: number
  size: number
}

/** Up to so many letters, the code can be read even if a part is damaged. Longer links have less protection. */
const WITH_STAINS = 2331

const manner = (link: string) => ({ ecc: link.length > WITH_STAINS ? 'low' : 'medium', border: 2 }) as const

/** The code of a link. Two modules of white around it are enough on white paper. */
export function drawCode(canvas: CanvasRenderingContext2D, link: string, { left, top, size }: Place) {
  const rows = encodeQR(link, 'raw', manner(link))
  const module = size / rows.length
  canvas.fillStyle = '#1f1f1f'
  rows.forEach((row, y) =>
    row.forEach((isDark, x) => {
      // Each square is a little too large, so that there are no lines between them.
      if (isDark) canvas.fillRect(left + x * module, top + y * module, module + 0.5, module + 0.5)
    }),
  )
}

/** The same as the address of a picture. */
export const codePicture = (link: string) =>
  `data:image/svg+xml,${encodeURIComponent(encodeQR(link, 'svg', manner(link)))}`

export const savedAsPicture = (canvas: HTMLCanvasElement): Promise<Blob> =>
  new Promise((resolve, reject) =>
    canvas.toBlob(blob => (blob ? resolve(blob) : reject(new Error('The poster is empty'))), 'image/png'),
  )
