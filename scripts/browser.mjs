import { execFileSync } from 'node:child_process'

/** The shell without windows first: it takes half the time of a whole browser. */
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome']

function find(name) {
  try {
    return execFileSync('which', [name], { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim()
  } catch {
    return undefined
  }
}

/** Journeys and benchmarks run in the browser that CHROMIUM names, or else in one that the machine has. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  for (const name of names) {
    const path = find(name)
    if (path) return path
  }
}
