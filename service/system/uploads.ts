/*
 * Takes in a picture, keeps its bytes in the state and serves them again. resource stores them
 * under a random name and returns the path, which uploads answers; both must be given the same
 * state.
 */
import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { type Family, Refusal } from '../frame'
import type { State } from '../state'

export interface Upload {
  type: string
  bytes: ArrayBuffer
}

/** Pictures that can carry no script, with the ending of their names. */
const endings: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/gif': 'gif',
  'image/webp': 'webp',
}

export function refuseOthers(file: unknown): asserts file is File {
  if (!(file instanceof File) || !endings[file.type])
    throw new Refusal([
      'Please choose a JPEG, PNG, GIF or WebP picture',
      '请选择 JPEG、PNG、GIF 或 WebP 图片',
      'JPEG、PNG、GIF、WebP の画像を選んでください',
    ])
}

export const resource = (state: State): Family => ({
  async 'POST /app/resource/azure'({ file }: { file: unknown }) {
    // Has to come first: it narrows file to a File and makes sure that an ending exists for the
    // name below.
    refuseOthers(file)
    const name = `${randomUUID()}.${endings[file.type]}`
    state.uploads[name] = { type: file.type, bytes: await file.arrayBuffer() }
    return { location: `/uploads/${name}` }
  },
})

export const uploads = (state: State) =>
  new Hono().get('/uploads/:name', context => {
    const upload = state.uploads[context.req.param('name')]
    if (!upload) return context.notFound()
    // Each upload gets a new UUID, so a browser may keep the picture for a year (31536000 seconds)
    // without showing an old one.
    return context.body(upload.bytes, 200, {
      'Content-Type': upload.type,
      'Cache-Control': 'max-age=31536000',
    })
  })
