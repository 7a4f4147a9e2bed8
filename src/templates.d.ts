import type * as kit from 'vant'
import type { FunctionalComponent, SVGAttributes } from 'vue'

/** What templates use without an import: the kit's controls, `<van-button>`, and icons, `<i-solar-heart-linear>`. */
type Controls = { [Name in keyof typeof kit as `Van${Name}`]: (typeof kit)[Name] }
type Icons = { [name: `ISolar${string}`]: FunctionalComponent<SVGAttributes> }

declare module 'vue' {
  interface GlobalComponents extends Controls, Icons {}
}
