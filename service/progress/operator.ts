import { setTimeout as wait } from 'node:timers/promises'
import type { HttpBindings } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { Hono } from 'hono'
import { comingSteps, moveOn } from './steps'
import type { State } from '../state'

/** Makes the next calls of an address fail. */
export interface Fault {
  /** How the address begins, with or without its query. */
  path: string
  /**
   * `code` refuses with `code` and `message`; `slow` answers as usual, after `seconds`; `lost` does nothing and
   * doesn't answer; `unheard` does what was asked, but its answer gets lost.
   */
  as: 'code' | 'expired' | 'lost' | 'slow' | 'garbage' | 'unheard'
  times: number
  code: number
  message: string
  seconds: number
}

const usual: Omit<Fault, 'path'> = { as: 'code', times: 1, code: 500, message: 'Out of order', seconds: 30 }

/** When nothing at all comes back, a browser repeats the request by itself. So the answer begins and breaks off. */
function breakOff({ outgoing }: HttpBindings): Response {
  outgoing.writeHead(200, { 'Content-Length': 1 }).flushHeaders()
  outgoing.socket?.end()
  return RESPONSE_ALREADY_SENT
}

/** Plays the staff and the network: moves things on, and makes calls fail. */
export function operator(state: State) {
  const app = new Hono<{ Bindings: HttpBindings }>()

  app.get('/operator/next', context =>
    context.json(
      comingSteps(state).map(({ thing: { kind, sn, status }, steps }) => ({
        kind,
        sn,
        status,
        steps: steps.map(({ name }) => name),
      })),
    ),
  )

  app.post('/operator/next', async context =>
    context.json(moveOn(state, await context.req.json().catch(() => ({})))),
  )

  app.post('/operator/fault', async context => {
    const fault: Fault = { ...usual, ...(await context.req.json()) }
    state.faults.push(fault)
    return context.json(fault)
  })

  app.use(async (context, next) => {
    const { pathname, search } = new URL(context.req.url)
    const fault = state.faults.find(({ path, times }) => times > 0 && (pathname + search).startsWith(path))
    if (!fault) return next()
    fault.times--

    const refuse = (code: number, message: string) =>
      context.json({ code, message, msg: message, data: null })
    switch (fault.as) {
      case 'code':
        return refuse(fault.code, fault.message)
      case 'expired':
        return refuse(401, fault.message)
      case 'garbage':
        return context.html('<h1>502 Bad Gateway</h1>', 502)
      case 'slow':
        await context.req.text() // Read here: the call may still run when the sender has closed the connection.
        await wait(fault.seconds * 1000)
        return next()
      case 'unheard':
        await next()
        context.res = undefined // else its headers would be laid over the next one
        context.res = breakOff(context.env)
        return
      case 'lost':
        return breakOff(context.env)
    }
  })

  return app
}
