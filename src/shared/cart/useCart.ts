import { inject, type InjectionKey, provide, proxyRefs } from 'vue'
import type { CartOptions } from './options'
import { useCartChanges } from './useCartChanges'
import { useCartView } from './useCartView'
import { useCartWays } from './useCartWays'

function makeCart(options: CartOptions) {
  const view = useCartView(options)
  return proxyRefs({ options, ...view, ...useCartChanges(view), ...useCartWays(options, view) })
}

const cartKey: InjectionKey<ReturnType<typeof makeCart>> = Symbol('cart')

/** Makes the cart of a page; the components below use it with `useCart`. */
export function provideCart(options: CartOptions) {
  const cart = makeCart(options)
  provide(cartKey, cart)
  return cart
}

export const useCart = () => inject(cartKey)!
