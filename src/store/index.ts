import { reactive } from 'vue'
import { windowStorage } from '@/container/storage'
import { app } from './modules/app'
import { buy } from './modules/buy'
import { member } from './modules/member'
import { order } from './modules/order'
import { permission } from './modules/permission'

const modules = [member, buy, app, order, permission] as const

type Module = (typeof modules)[number]
type Together<Union> = (Union extends unknown ? (part: Union) => void : never) extends (
  whole: infer Whole,
) => void
  ? Whole
  : never

type State = Together<ReturnType<Module['state']>>
type Mutations = Together<Module['mutations']>
type ValueOf<Name extends keyof Mutations> = Mutations[Name] extends (
  state: never,
  value: infer Value,
) => void
  ? Value
  : never

const actions = { ...order.actions, ...permission.actions }
type Actions = typeof actions
type ValueOfAction<Name extends keyof Actions> =
  Parameters<Actions[Name]> extends [unknown, infer Value, ...unknown[]] ? [value: Value] : []

const initialState = () => Object.assign({}, ...modules.map(module => module.state())) as State

/** The state that an earlier run in this window saved. Fields that it lacks have their initial value. */
function restored(): State {
  const initial = initialState()
  const saved = windowStorage.read<State>('state')
  return saved && typeof saved === 'object' && !Array.isArray(saved)
    ? { ...initial, ...saved, ...member.state(), ...permission.state() }
    : initial
}

const mutations = Object.assign({}, ...modules.map(module => module.mutations)) as Mutations

/** The state that several pages share. It is saved whole after every change, and comes back at the next start. */
export const $store = {
  state: reactive(restored()) as State,

  commit<Name extends keyof Mutations>(
    name: Name,
    ...value: undefined extends ValueOf<Name> ? [value?: ValueOf<Name>] : [value: ValueOf<Name>]
  ) {
    const mutate = mutations[name] as (state: State, value: unknown) => void
    mutate($store.state, value[0])
    windowStorage.write('state', $store.state)
  },

  /** Resets everything, except what is still in storage. */
  reset() {
    Object.assign($store.state, initialState())
  },

  dispatch<Name extends keyof Actions>(name: Name, ...[value]: ValueOfAction<Name>) {
    const act = actions[name] as (commit: unknown, value: unknown, state: State) => unknown
    return act($store.commit, value, $store.state) as ReturnType<Actions[Name]>
  },
}
