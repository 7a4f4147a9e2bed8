import { spawnSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

/**
 * Runs a command and shows its output. If it fails, the script ends. The shell knows by which name npm can be launched,
 * and says when there is none.
 */
export function run(command, settings = {}) {
  const { status } = spawnSync(command, {
    shell: true,
    stdio: 'inherit',
    env: { ...process.env, ...settings },
  })
  if (status !== 0) process.exit(status ?? 1)
}

const changed = path => (existsSync(path) ? statSync(path).mtimeMs : 0)

/** Installs what the lock file names, unless that has been done. */
export function install() {
  if (changed('node_modules/.package-lock.json') < changed('package-lock.json'))
    run('npm ci --no-audit --no-fund')
}

if (process.argv[1] === fileURLToPath(import.meta.url)) install()
