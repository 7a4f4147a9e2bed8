/** Types and style, all at the same time. */
import { spawn } from 'node:child_process'

const checks = [
  'vue-tsc --noEmit -p src',
  'vue-tsc --noEmit',
  'eslint . --max-warnings 0',
  'prettier --check --log-level warn .',
]

for (const check of checks)
  spawn(`npx ${check}`, { shell: true, stdio: 'inherit' }).on('exit', status => {
    process.exitCode ||= status ?? 1
  })
