/*
 * Types into one mounted field step by step and compares two things after each step: the text on
 * the screen and the value given to the form.
 */
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import NumberField from './NumberField.vue'

test('each letter is read as it is typed; what it became shows when the field is left', async () => {
  // Each update is handed back as a prop, as `v-model` would do it. Otherwise `modelValue` would
  // stay empty and `read` could not see the result.
  const field = mount(NumberField, {
    props: {
      modelValue: '',
      most: 6,
      'onUpdate:modelValue': (modelValue: string) => field.setProps({ modelValue }),
    },
  })
  const input = field.get('input')
  const read = async (text: string) => {
    await input.setValue(text)
    return [input.element.value, field.props('modelValue')]
  }
  expect(await read('0')).toEqual(['0', '0'])
  expect(await read('05x')).toEqual(['5', '5'])
  expect(await read('5.')).toEqual(['5.', '5'])
  expect(await read('5.2')).toEqual(['5.2', '5'])
  // A dot before three digits counts as a thousands mark, so the value jumps from 5 to 5230.
  expect(await read('5.230')).toEqual(['5.230', '5230'])
  await input.trigger('blur')
  expect(input.element.value).toBe('5230')
  expect(await read('1234567')).toEqual(['123456', '123456'])

  await field.setProps({ modelValue: '' })
  expect(input.element.value, 'the form is emptied').toBe('')
})
