/** Everything that must hold before a change lands. Runs on a machine that has only Node. */
import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { install, run } from './install.mjs'

/** Journeys need a browser; on Debian, as root, it can be had. */
function findChromium() {
  const names = ['chromium', 'chromium-browser', 'google-chrome']
  for (const name of names) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8' }).trim()
    } catch {
      // the next one
    }
  }
  return undefined
}

function installChromium() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    console.error('The journeys need Chromium: install it, or name a browser in CHROMIUM.')
    process.exit(1)
  }
  const packages = ['chromium', 'fonts-noto-cjk', 'fonts-roboto-unhinted']
  run('apt-get', ['update', '-qq'])
  run('apt-get', ['install', '-y', '-qq', ...packages], { DEBIAN_FRONTEND: 'noninteractive' })
}

install()
if (!process.env.CHROMIUM && !findChromium()) installChromium()

run('npm', ['run', 'check'])
run('npm', ['run', 'unit'])
run('npm', ['run', 'build'])
run('npm', ['run', 'journeys'], { CHROMIUM: process.env.CHROMIUM ?? findChromium() })
