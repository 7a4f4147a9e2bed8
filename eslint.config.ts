import { readdirSync } from 'node:fs'
import { defineConfigWithVueTs, vueTsConfigs } from '@vue/eslint-config-typescript'
import type { Linter, Rule } from 'eslint'
import prettier from 'eslint-config-prettier'
import vue from 'eslint-plugin-vue'

/** Imports point down this list, and no feature imports another, except for the renderer of designed pages. */
const layers = ['features', 'shared', 'components', 'store', 'api', 'common', 'request', 'container']
const features = readdirSync('src/features')

/** Files directly in `src`, such as the route table, import all layers, so no layer may import them. */
const above = readdirSync('src', { withFileTypes: true })
  .filter(entry => entry.isFile())
  .map(({ name }) => name.replace(/\.ts$/, ''))

/** The app may run against any server, so nothing in `src` imports the local service. */
const outside = ['^(\\.\\./)+service/', `^(@/|(\\.\\./)+)(${above.join('|')})$`]

/** The usual rule doesn't see files that are fetched while the app runs. */
const fetched: Rule.RuleModule = {
  create: ({ options, report }) => ({
    ImportExpression(node) {
      const { source } = node
      const isForbidden = (regex: string) =>
        source.type === 'Literal' && new RegExp(regex).test(String(source.value))
      if (options.some(isForbidden)) report({ node, message: 'Imports point down the layers, these too.' })
    },
  }),
  meta: { schema: false },
}

/** Types run nowhere, so they may come from anywhere. */
const without = (folder: string, others: string): Linter.Config => ({
  files: [`src/${folder}/**`],
  ignores: ['**/*.test.ts'],
  plugins: { layers: { rules: { fetched } } },
  rules: {
    'layers/fetched': ['error', others, ...outside],
    '@typescript-eslint/no-restricted-imports': [
      'error',
      { patterns: [others, ...outside].map(regex => ({ regex, allowTypeImports: true })) },
    ],
  },
})

const oneWay = [
  ...layers
    .slice(1)
    .map((layer, index) => without(layer, `^(@/|(\\.\\./)+)(${layers.slice(0, index + 1).join('|')})/`)),
  ...features.map(feature => {
    const others = features.filter(other => other !== feature && other !== 'design')
    return without(`features/${feature}`, `^(@/features/|(\\.\\./)+)(${others.join('|')})/`)
  }),
]

/** The oldest phones that the app runs on lack these, and no build can add them. */
const tooNew = [
  {
    selector: 'Literal[regex.pattern=/\\(\\?<[=!]/]',
    message: 'iOS 15 knows no lookbehind, and reads nothing of a file that has one.',
  },
  {
    selector: 'CallExpression[callee.property.name=/^(toSorted|toSpliced|toReversed|with)$/]',
    message: 'iOS 15 doesn’t know this: copy the list first.',
  },
]
const oldPhones: Linter.Config = {
  files: ['src/**'],
  ignores: ['**/*.test.ts'],
  rules: {
    'no-restricted-syntax': ['error', ...tooNew],
    'vue/no-restricted-syntax': ['error', ...tooNew],
  },
}

/** One file says how a price looks. Words that quote a currency, and tests, may name it. */
const byHand = 'common/price.ts writes prices: inYen, yenLast, or YEN for the currency alone.'
const currency = (...kinds: string[]): Linter.RuleEntry => [
  'error',
  ...tooNew,
  ...kinds.map(kind => ({
    selector: `${kind}[value${kind === 'TemplateElement' ? '.raw' : ''}=/JPY/]`,
    message: byHand,
  })),
]
const onePrice: Linter.Config = {
  files: ['src/**'],
  ignores: ['**/*.test.ts', '**/sampleRecord.ts', '**/words.ts', 'src/locales/**', 'src/common/price.ts'],
  rules: {
    'no-restricted-syntax': currency('Literal', 'TemplateElement'),
    'vue/no-restricted-syntax': currency('Literal', 'TemplateElement', 'VLiteral', 'VText'),
  },
}

export default defineConfigWithVueTs(
  { ignores: ['dist', 'public', '**/*.d.ts'] },
  vue.configs['flat/recommended'],
  vueTsConfigs.recommended,
  ...oneWay,
  // The table of design blocks fetches those of the older mall when a design has one.
  { files: ['src/features/design/widgets.ts'], rules: { 'layers/fetched': 'off' } },
  oldPhones,
  onePrice,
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
