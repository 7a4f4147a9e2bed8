/** Everything that must pass before a change is merged. Runs on a machine that has only Node. */
import { existsSync } from 'node:fs'
import { findBrowser } from './browser.mjs'
import { install, run } from './install.mjs'

/** Journeys need a browser. On Debian it can be installed, as root. */
function installBrowser() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    console.error('The journeys need Chromium: install it, or name a browser in CHROMIUM.')
    process.exit(1)
  }
  const packages = 'chromium-headless-shell fonts-noto-cjk fonts-roboto-unhinted'
  run('apt-get update -qq')
  run(`apt-get install -y -qq ${packages}`, { DEBIAN_FRONTEND: 'noninteractive' })
}

install()
if (!findBrowser()) installBrowser()

run('npm run check')
run('npm run unit')
run('npm run build')
run('npm run journeys')
