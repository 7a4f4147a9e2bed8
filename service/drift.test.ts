// @vitest-environment node
import { readdirSync, readFileSync } from 'node:fs'
import { expect, test, vi } from 'vitest'
import { makeService } from './app'
import { makeState } from './state'

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter(name => /\.(ts|vue)$/.test(name) && !name.endsWith('.test.ts'))
  .map(name => ({ isCatalogue: name.startsWith('api/'), text: readFileSync(`src/${name}`, 'utf8') }))
/** What the rest of the app takes from there, one by one or a whole file at once. */
const used = files
  .filter(({ isCatalogue }) => !isCatalogue)
  .flatMap(({ text }) => [
    ...[...text.matchAll(/import ([^;']*?) from '@\/api\//g)].flatMap(
      ([, names]) => names!.match(/\w+/g) ?? [],
    ),
    ...[...text.matchAll(/import \* as (\w+) from '@\/api\//g)].flatMap(([, whole]) =>
      [...text.matchAll(new RegExp(`\\b${whole}\\.(\\w+)`, 'g'))].map(([, name]) => name!),
    ),
  ])

/** How the catalogue of calls writes one: a name, the kind of request, and the address. */
const declaration =
  /export const (\w+)[^]*?\b(get|post|postForm|putForm|deleteForm)\b[^;']*'((?:\/?app\/|\?t=|Purchasing\/|Elasticsearch\/)[^']*)'/
const method = { get: 'GET', post: 'POST', postForm: 'POST', putForm: 'PUT', deleteForm: 'DELETE' }

const calls = files
  .filter(({ isCatalogue }) => isCatalogue)
  .flatMap(({ text }) => text.split(/^(?=export const )/m))
  .flatMap(text => {
    const [, name, kind, path] = declaration.exec(text) ?? []
    return used.includes(name!) ? [{ method: method[kind as keyof typeof method], path: path! }] : []
  })

test('the local service knows every call that the app makes', async () => {
  const service = makeService(makeState())
  expect(calls.length, 'the catalogue is still read').toBeGreaterThan(150)
  const unknown: string[] = []
  vi.spyOn(console, 'error').mockReturnValue() // The calls are made without any values, so some of them fail.
  for (const { method, path } of calls) {
    const address = path.startsWith('?') ? `/revuzir/Face.ashx${path}` : `/${path.replace(/^\//, '')}`
    const answer = await service.request(address.replace(/\{\w+\}/g, '1'), { method, headers: { lang: '1' } })
    if (/does not know|暂不支持/.test(await answer.text())) unknown.push(`${method} ${path}`)
  }
  expect(unknown).toEqual([])
})
