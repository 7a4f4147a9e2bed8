import { fileURLToPath } from 'node:url'
import { VantResolver } from '@vant/auto-import-resolver'
import vue from '@vitejs/plugin-vue'
import type { Plugin as PostcssPlugin } from 'postcss'
import IconsResolver from 'unplugin-icons/resolver'
import Icons from 'unplugin-icons/vite'
import Components from 'unplugin-vue-components/vite'
import type { Plugin } from 'vite'
import { defineConfig } from 'vitest/config'

/** Lets a stylesheet say `24rpx`: 750 rpx are the width of the phone's screen. */
const rpx: PostcssPlugin = {
  postcssPlugin: 'rpx',
  Declaration(declaration) {
    if (declaration.value.includes('rpx'))
      declaration.value = declaration.value.replace(/(-?[\d.]+)rpx\b/g, 'calc($1 * var(--rpx))')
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
      dts: 'src/kit.d.ts',
    }),
    localService,
  ],
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  css: { postcss: { plugins: [rpx] } },
  // The notices of the libraries that the app carries; those of its pictures are in public/licences.txt.
  build: { license: { fileName: 'libraries.md' } },
  cacheDir: process.env.VITE_CACHE,
  server: { port: Number(process.env.PORT) || 5180, strictPort: true },
  test: {
    include: ['src/**/*.test.ts', 'service/**/*.test.ts'],
    environment: 'happy-dom',
    restoreMocks: true,
    server: { deps: { inline: ['vant'] } },
  },
})
