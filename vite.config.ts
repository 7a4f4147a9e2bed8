import { fileURLToPath } from 'node:url'
import { VantResolver } from '@vant/auto-import-resolver'
import vue from '@vitejs/plugin-vue'
import type { Plugin as PostcssPlugin } from 'postcss'
import IconsResolver from 'unplugin-icons/resolver'
import Icons from 'unplugin-icons/vite'
import Components from 'unplugin-vue-components/vite'
import { loadEnv, type Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import { faultsOf } from './scripts/settings.mjs'

/** Lets a stylesheet say `24rpx`: 750 rpx are the width of the phone's screen. */
const rpx: PostcssPlugin = {
  postcssPlugin: 'rpx',
  Declaration(declaration) {
    if (declaration.value.includes('rpx'))
      declaration.value = declaration.value.replace(/(-?[\d.]+)rpx\b/g, 'calc($1 * var(--rpx))')
  },
}

/** Our styles always win over the kit's, whatever their selectors and the order of the files. */
const kitLayer: PostcssPlugin = {
  postcssPlugin: 'kit-layer',
  Once(root, { atRule }) {
    if (!root.source?.input.file?.includes('/node_modules/vant/')) return
    const layer = atRule({ name: 'layer', params: 'kit', nodes: [] })
    layer.append(root.nodes)
    root.append(layer)
  },
}

/**
 * Changes somebody else's code. If that code looks different one day, the build stops, so that nobody overlooks it.
 */
function patch(code: string, pattern: string | RegExp, change: string | ((...found: string[]) => string)) {
  const patched = code.replace(pattern, change as string)
  if (patched === code) throw new Error(`Nothing to patch any more: ${pattern}`)
  return patched
}

/** The kit's icon font as a file of its own: the first page draws none of its icons. */
const kitFont: Plugin = {
  name: 'kit-font',
  apply: 'build',
  enforce: 'pre',
  transform(css, id) {
    if (!/vant\/es\/icon\/index\.css$/.test(id)) return
    // Older browsers would fetch another form of it from a server of its maker.
    return patch(css, /src:url\(data:font\/woff2[^,]*,([^)]+)\)[^}]*/, (_, base64) => {
      const source = Buffer.from(base64!, 'base64')
      const font = this.emitFile({ type: 'asset', name: 'kit-icons.woff2', source })
      return `src:url(__VITE_ASSET__${font}__) format("woff2")`
    })
  },
}

/**
 * Fetches the texts of the phone's language together with the app. Otherwise they would be asked for only when it
 * runs.
 */
const fetchWords = (files: Record<string, string>) => `<script>
      const files = ${JSON.stringify(files)}
      const phone = /^en/i.test(navigator.language) ? 'en' : 'zh_CN'
      let chosen
      try {
        chosen = JSON.parse(localStorage.getItem('CU_LANG'))
      } catch {} // some browsers forbid storage
      const link = document.createElement('link')
      Object.assign(link, { rel: 'modulepreload', crossOrigin: '', href: files[chosen || phone] || files.zh_CN })
      document.head.append(link)
    </script>`

/** The launch picture doesn't wait for the stylesheets, and the texts come together with the app. */
const firstSeconds: Plugin = {
  name: 'first-seconds',
  apply: 'build',
  /** The first stylesheet is in the body. Those of later pages come after it, so their rules win. */
  transform(code, id) {
    if (id.includes('vite/preload-helper')) return patch(code, 'document.head.append', 'document.body.append')
  },
  transformIndexHtml: {
    order: 'post',
    handler(html, { bundle = {} }) {
      const words = Object.values(bundle).flatMap(file => {
        const [, code] = (file.type === 'chunk' && file.facadeModuleId?.match(/locales\/(\w+)\.ts$/)) || []
        return code ? [[code, `/${file.fileName}`]] : []
      })
      const styles = html.match(/<link rel="stylesheet"[^>]*>/g) ?? []
      return styles
        .reduce((rest, link) => rest.replace(link, ''), html)
        .replace('<script type="module"', '<script data-first type="module"')
        .replace('</head>', `${words.length ? fetchWords(Object.fromEntries(words)) : ''}</head>`)
        .replace(
          '<div id="app">',
          `${styles.join('').replaceAll('<link', '<link data-first')}\n    <div id="app">`,
        )
    },
  },
}

/**
 * What the first page needs comes in one file, and what nearly every member opens next in another. What follows an
 * order or a payment comes together with the page that pays: by then a newer build may have taken the place of this one.
 */
const files = [
  { name: 'first', tags: ['$initial' as const], priority: 1 },
  {
    name: 'next',
    test: /features\/(payment\/|(product\/Product|cart\/Cart|centre\/Mine|orders\/ProductOrders|search\/Search|checkout\/Checkout)Page\.vue)/,
  },
  { name: 'older-cashier', test: /features\/older\/cashier\// },
]

/** Wrong settings stop the build: members would be the first to notice them. */
const checkedSettings: Plugin = {
  name: 'checked-settings',
  apply: 'build',
  configResolved({ mode }) {
    const faults = faultsOf(loadEnv(mode, fileURLToPath(new URL('.', import.meta.url))))
    if (faults.length) throw new Error(`These settings can't be built, see .env:\n${faults.join('\n')}`)
  },
}

/** During development the local service answers in the same process, and is read anew when its code changes. */
const localService: Plugin = {
  name: 'local-service',
  apply: 'serve',
  configureServer(server) {
    if (process.env.VITEST) return
    server.middlewares.use(async (request, response, next) => {
      try {
        const { answer } = await server.ssrLoadModule('/service/development.ts')
        await answer(request, response, next)
      } catch (error) {
        next(error)
      }
    })
  },
}

export default defineConfig({
  plugins: [
    // Pictures lie in public/ under addresses that the server knows too.
    vue({ template: { transformAssetUrls: false } }),
    Icons({ compiler: 'vue3', defaultClass: 'sv-icon' }),
    Components({
      dirs: [],
      resolvers: [VantResolver(), IconsResolver({ prefix: 'i' })],
      dts: false,
    }),
    localService,
    checkedSettings,
    kitFont,
    firstSeconds,
  ],
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  css: { postcss: { plugins: [rpx, kitLayer] } },
  // The notices of the libraries that the app carries; those of its pictures are in public/licences.txt.
  build: {
    // The oldest that the app runs on; index.html turns older ones away.
    target: ['ios15.5', 'chrome105', 'firefox125'],
    license: { fileName: 'libraries.md' },
    rolldownOptions: { output: { codeSplitting: { groups: files } } },
  },
  cacheDir: process.env.VITE_CACHE,
  server: { port: Number(process.env.PORT) || 5180, strictPort: true },
  test: {
    // Newer versions of Node have a storage of their own, which would take the place of the browser's in the tests.
    execArgv: ['--no-experimental-webstorage'].filter(flag => process.allowedNodeEnvironmentFlags.has(flag)),
    include: ['{src,service,scripts}/**/*.test.ts'],
    environment: 'happy-dom',
    setupFiles: 'src/common/i18n.setup.ts',
    restoreMocks: true,
    server: { deps: { inline: ['vant'] } },
  },
})
