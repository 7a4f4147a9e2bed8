/**
 * Draws the art of the sample goods into `service/goods/art/`, where it is committed, and describes there what each
 * looks like. Run it after naming new art in the tables of `service/`: `npx tsx scripts/goodsArt.ts`
 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import sharp from 'sharp'
import { kinds } from '../service/goods/kinds'
import { gridOf } from '../service/goods/looks'

const { icons } = createRequire(import.meta.url)('@iconify-json/fluent-emoji/icons.json') as {
  icons: Record<string, { body: string }>
}

const service = new URL('../service/', import.meta.url)
const sources = readdirSync(service, { recursive: true, encoding: 'utf8' })
  .filter(name => name.endsWith('.ts') && !name.endsWith('.test.ts'))
  .map(name => readFileSync(new URL(name, service), 'utf8'))

/** How the tables name art: `art: 'camera'`, `photo('camera'` and the third column of the goods. */
const named = /(?:\bart: |\bphoto\(|^ +\[\d+, \d+, )'([a-z0-9-]+)'/gm

const names = new Set([
  ...sources.flatMap(source => [...source.matchAll(named)].map(([, name]) => name)),
  ...Object.values(kinds).flatMap(rows => rows.map(([art]) => art)),
])

for (const name of names) {
  const file = new URL(`goods/art/${name}.webp`, service)
  if (existsSync(file)) continue
  if (!icons[name]) throw new Error(`No icon is called ${name}`)
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="560" height="560" viewBox="0 0 32 32">${icons[name].body}</svg>`
  await sharp(Buffer.from(drawing)).webp({ quality: 82, alphaQuality: 90, effort: 6 }).toFile(file.pathname)
  console.log(name)
}

const art = new URL('goods/art/', service)
const looks: Record<string, string> = {}
for (const file of readdirSync(art).filter(name => name.endsWith('.webp'))) {
  const { data, info } = await sharp(new URL(file, art).pathname)
    .resize(96, 96)
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true })
  const grid = gridOf({ pixels: new Uint8Array(data), width: info.width })
  looks[file.slice(0, -'.webp'.length)] = Buffer.from(grid.flat()).toString('base64')
}
writeFileSync(new URL('looks.json', art), `${JSON.stringify(looks, null, 2)}\n`)
