// @vitest-environment jsdom
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import RichText from './RichText.vue'

/**
 * Gives the markup as the document holds it after mounting, not the string that was passed in.
 */
const shown = (html: string) => mount(RichText, { props: { html } }).find('.rich-text').element.innerHTML

// Some elements go with all they contain, such as `script` and `form`. Others stay and lose single
// attributes: the link with a `javascript:` address keeps its text but has no `href`.
test.each([
  ['<p>茶<script>alert(1)</script></p>', '<p>茶</p>'],
  ['<img src="https://a.example/1.png" onerror="alert(1)">', '<img src="https://a.example/1.png">'],
  ['<img src="//a.example/1.png">', '<img>'],
  ['<a href="javascript:alert(1)">x</a>', '<a>x</a>'],
  ['<a href="https://a.example/" target="_top">x</a>', '<a href="https://a.example/">x</a>'],
  ['<iframe src="https://a.example"></iframe><form><input name="password"></form>', ''],
  ['<style>*{display:none}</style><b class="sv-bar">x</b>', '<b>x</b>'],
])('%s', (html, expected) => {
  expect(shown(html)).toBe(expected)
})
