import { inject, type InjectionKey, provide, proxyRefs } from 'vue'
import type { CartOptions } from './options'
import { useCartChanges } from './useCartChanges'
import { useCartView } from './useCartView'
import { useCartWays } from './useCartWays'

function makeCart(options: CartOptions) {
  const { settings, server, ...view } = useCartView(options)
  return {
    options,
    settings: proxyRefs(settings),
    server: proxyRefs(server),
    view: proxyRefs(view),
    changes: proxyRefs(useCartChanges(server, view)),
    ways: useCartWays(options, server, view),
  }
}

const cartKey: InjectionKey<ReturnType<typeof makeCart>> = Symbol('cart')

/** Makes the cart of a page. The components inside get the parts that they need from `useCart`. */
export function provideCart(options: CartOptions) {
  const cart = makeCart(options)
  provide(cartKey, cart)
  return cart
}

export const useCart = () => inject(cartKey)!
