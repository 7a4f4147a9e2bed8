/*
 * Mounts the list of extra services and taps its tick boxes, to check the fee shown and the
 * packages emitted.
 */
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { setLanguage } from '@/common/i18n'
import CustomCollapse from './CustomCollapse.vue'

test('packages are ticked to be compressed, and their fee is told', async () => {
  // The expected texts below are English, so the language must be set before mounting.
  await setLanguage('en')
  const compression = {
    content: 'We let the air out',
    tip: '300 a package',
    isShowPro: true,
    proList: [{ PackageNo: 'a' }, { PackageNo: 'b' }],
    CompressionFee: 300,
    CompressionFeeShow: 'JPY 300',
  }
  const collapse = mount(CustomCollapse, { props: { list: [{ title: 'Compress', compression }] } })
  // The box for all packages comes before those of the single ones.
  const [all, first] = collapse.findAll('.tick-box')
  const told = () => collapse.text().replace(/\s+/g, ' ')
  expect(told()).toContain('Compress (Optional)')
  expect(told()).not.toContain('(JPY')

  await first!.trigger('click')
  // The fee is per package: 300 for one, 600 for both.
  expect(told()).toContain('Select all (JPY 300)')
  await all!.trigger('click')
  expect(told()).toContain('Select all (JPY 600)')
  await all!.trigger('click')
  expect(told()).not.toContain('(JPY')
  // Each tap emits the whole list of ticked packages, not just the change.
  expect(collapse.emitted('compress')).toEqual([
    [['a'], 0],
    [['a', 'b'], 0],
    [[], 0],
  ])
})
