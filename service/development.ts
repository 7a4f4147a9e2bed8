import type { IncomingMessage, ServerResponse } from 'node:http'
import { getRequestListener } from '@hono/node-server'
import { makeService } from './app'
import { makeState } from './state'

const listen = getRequestListener(makeService(makeState()).fetch)

const own =
  /^\/(app|revuzir|Purchasing|Elasticsearch|operator|uploads|pictures|down|pay)\/|^\/(Rule\d\.aspx|chat\?)/

/** Answers what is meant for the service, and passes the app's own files on. */
export function answer(request: IncomingMessage, response: ServerResponse, next: () => void) {
  return own.test(request.url ?? '') ? listen(request, response) : next()
}
