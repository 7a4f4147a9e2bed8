export const SIZE = { width: 120, height: 35 }

/** There is no X, I and S are twice as likely as the others, and the first A is never chosen. */
const CHARACTERS = 'ABCDEFGHIJKLIMNOPQRSTUVWSYZ1234567890'

/** A whole number above `min`, up to `max`. */
const between = (min: number, max: number) => min + 1 + Math.floor(Math.random() * (max - min))

const colour = (min: number, max: number) =>
  `rgb(${between(min, max)},${between(min, max)},${between(min, max)})`

export const newCode = () => Array.from({ length: 4 }, () => CHARACTERS[between(0, 36)]).join('')

/** Leaning letters under dots. */
export function drawCode(canvas: CanvasRenderingContext2D, code: string) {
  canvas.fillStyle = '#fff'
  canvas.fillRect(0, 0, SIZE.width, SIZE.height)
  canvas.font = '18px sans-serif'
  canvas.textBaseline = 'top'
  for (const [position, letter] of [...code].entries()) {
    canvas.save()
    canvas.fillStyle = colour(80, 150)
    canvas.translate(30 * position + 15, 23)
    canvas.rotate((between(-30, 30) * Math.PI) / 180)
    canvas.fillText(letter, -10, -15)
    canvas.restore()
  }
  for (let dot = 0; dot < 40; dot++) {
    canvas.fillStyle = colour(150, 200)
    canvas.beginPath()
    canvas.arc(between(0, SIZE.width), between(0, SIZE.height), 1, 0, 2 * Math.PI)
    canvas.fill()
  }
}
