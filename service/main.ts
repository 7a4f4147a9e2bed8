/*
 * Starts the HTTP server on one shared state and prints its address and the login of the first
 * account.
 */
import { serve } from '@hono/node-server'
import { makeSite } from './app'
import { makeState } from './state'

/**
 * A PORT that is unset, 0 or not a number gives 5180.
 */
const port = Number(process.env.PORT) || 5180
const state = makeState()
const [{ member, password }] = state.accounts

const server = serve({ fetch: makeSite(state).fetch, port }, () => {
  console.log(`Selvane runs on http://localhost:${port}`)
  console.log(`Sign in with ${member.email} and ${password}`)
})

// Only a taken port gets a friendly message; other errors are thrown.
server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error
  console.error(`Port ${port} is taken. Choose another one: PORT=5181 npm start`)
  process.exitCode = 1
})
