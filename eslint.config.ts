import { defineConfigWithVueTs, vueTsConfigs } from '@vue/eslint-config-typescript'
import type { Linter } from 'eslint'
import prettier from 'eslint-config-prettier'
import vue from 'eslint-plugin-vue'

/** Imports point one way: features → components → common, api, store → request → container. */
const layers = ['features', 'components', 'common', 'request', 'container']
const peers: Record<string, string[]> = { common: ['common', 'api', 'store', 'locales'] }
const foldersOf = (layer: string) => peers[layer] ?? [layer]

const oneWay: Linter.Config[] = layers.slice(1).map((layer, index) => ({
  files: foldersOf(layer).map(folder => `src/${folder}/**`),
  ignores: ['**/*.test.ts'],
  rules: {
    // Types run nowhere, so they may come from above.
    '@typescript-eslint/no-restricted-imports': [
      'error',
      {
        patterns: layers
          .slice(0, index + 1)
          .flatMap(foldersOf)
          .map(folder => ({ group: [`@/${folder}/**`], allowTypeImports: true })),
      },
    ],
  },
}))

export default defineConfigWithVueTs(
  { ignores: ['dist', 'public', '**/*.d.ts'] },
  vue.configs['flat/recommended'],
  vueTsConfigs.recommended,
  ...oneWay,
  {
    rules: {
      // A prop that isn't given is undefined, and its type says so.
      'vue/require-default-prop': 'off',
      'vue/prop-name-casing': 'off',
      'vue/no-v-html': 'error',
    },
  },
  // The one view that shows a server's HTML, after cleaning it.
  { files: ['src/components/RichText.vue'], rules: { 'vue/no-v-html': 'off' } },
  prettier,
)
