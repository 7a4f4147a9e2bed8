/** Serves the app and the local service with hot reload. */
import { install, run } from './install.mjs'

install()
run('npx', ['vite'])
