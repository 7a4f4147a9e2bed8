/**
 * Makes the short film of the designed pages, and the picture that is shown before it plays, into
 * `service/designs/film/`.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { chromium } from '@playwright/test'
import { findBrowser } from './browser.mjs'

/**
 * As data addresses the pictures need no server, and the canvas stays readable: with pictures from
 * elsewhere, toDataURL would throw.
 */
const art = async (name: string) =>
  `data:image/webp;base64,${await readFile(new URL(`../service/goods/art/${name}.webp`, import.meta.url), 'base64')}`

/** Runs in the browser: a pot pours tea into a cup. */
async function shoot([pot, cup]: string[]) {
  // This function is sent to the browser as text, so it can use only its arguments and what the
  // browser offers.
  const [width, height, seconds] = [750, 380, 5]
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const brush = canvas.getContext('2d')!
  const load = async (source: string) => {
    const picture = Object.assign(new Image(), { src: source })
    await picture.decode()
    return picture
  }
  const [potPicture, cupPicture] = await Promise.all([load(pot!), load(cup!)])

  // Paints everything anew from the time alone, so any moment can be drawn again, as is done for
  // the still picture.
  function draw(time: number) {
    brush.fillStyle = '#f3e5e4'
    brush.fillRect(0, 0, width, height)
    brush.fillStyle = '#ead7d6'
    brush.fillRect(0, 300, width, 80)
    // Tilted in the middle of the film, at rest at both ends.
    const tilt = Math.sin(Math.PI * Math.min(1, Math.max(0, (time - 0.5) / 4))) ** 0.5
    brush.drawImage(cupPicture, 190, 190, 150, 150)
    // The tea flows from about 1.7 to 3.3 seconds. It is drawn after the cup and before the pot,
    // which covers its upper end.
    if (tilt > 0.9) {
      brush.strokeStyle = '#8a5a3c'
      brush.lineWidth = 6
      brush.lineCap = 'round'
      brush.beginPath()
      brush.moveTo(326, 172)
      brush.quadraticCurveTo(294, 168, 290, 244)
      brush.stroke()
    }
    // Without save and restore, shift and turn would add up from frame to frame.
    brush.save()
    brush.translate(430, 140)
    // At most 0.45 radians, about 26 degrees, to the left around the point 430, 140.
    brush.rotate(-0.45 * tilt)
    brush.drawImage(potPicture, -130, -120, 260, 260)
    brush.restore()
  }

  const recorder = new MediaRecorder(canvas.captureStream(25), {
    mimeType: 'video/mp4;codecs=avc1.42001E',
    videoBitsPerSecond: 250_000,
  })
  const pieces: Blob[] = []
  recorder.ondataavailable = ({ data }) => pieces.push(data)
  // Painted before recording starts, so the film doesn't begin with an empty canvas.
  draw(0)
  recorder.start()
  const start = performance.now()
  await new Promise<void>(resolve => {
    const frame = () => {
      // Goes by the clock and not by a count of frames: a slow machine drops frames, but the film
      // keeps its five seconds.
      const time = (performance.now() - start) / 1000
      draw(time)
      if (time < seconds) requestAnimationFrame(frame)
      else resolve()
    }
    frame()
  })
  // The last data come just before the stop event, so the pieces are complete only then.
  await new Promise(resolve => {
    recorder.onstop = resolve
    recorder.stop()
  })
  const bytes = new Uint8Array(await new Blob(pieces).arrayBuffer())
  // btoa wants one character for each byte. They are made one by one, as a whole film is too many
  // arguments for a single call.
  const film = btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))
  draw(seconds / 2)
  return { film, picture: canvas.toDataURL('image/jpeg', 0.8).replace(/^.*,/, '') }
}

const browser = await chromium.launch({ executablePath: findBrowser() })
const page = await browser.newPage()
// Our compiler adds a call that keeps the functions' names. The browser doesn't know it.
await page.evaluate('globalThis.__name = action => action')
/**
 * The order matters: shoot takes the pot first, then the cup.
 */
const { film, picture } = await page.evaluate(shoot, [
  await art('teapot'),
  await art('teacup-without-handle'),
])
await browser.close()

const folder = new URL('../service/designs/film/', import.meta.url)
await mkdir(folder, { recursive: true })
await writeFile(new URL('tea.mp4', folder), film, 'base64')
await writeFile(new URL('tea.jpg', folder), picture, 'base64')
