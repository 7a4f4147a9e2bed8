/** Serves the app together with the local service; installs and builds first, where something is newer. */
import { existsSync, readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { install, run } from './install.mjs'

const settings = ['.env', '.env.local', '.env.production', '.env.production.local']
const builtFrom = ['src', 'public', 'index.html', 'vite.config.ts', 'package-lock.json', ...settings]

/**
 * When the path, or anything below it, last changed. The time of the folder itself changes when files are deleted.
 */
function newest(path) {
  if (!existsSync(path)) return 0
  const entry = statSync(path)
  const below = entry.isDirectory() ? readdirSync(path, { recursive: true }) : []
  return Math.max(entry.mtimeMs, ...below.map(name => statSync(join(path, name)).mtimeMs))
}

install()
if (newest('dist/index.html') < Math.max(...builtFrom.map(newest))) run('npm run build')

const { register } = await import('tsx/esm/api')
register()
await import('../service/main.ts')
