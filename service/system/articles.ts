import { readFileSync } from 'node:fs'
import type { Article } from '../../src/api/system'
import type { LanguageCode } from '../../src/request/languages'
import { type Words, wordsIn } from '../texts'

/** Paragraphs, lists and small headings, as the files below `articles/` write them. */
function toHtml(text: string): string {
  return text
    .trim()
    .split(/\n{2,}/)
    .map(block => {
      if (block.startsWith('### ')) return `<h3>${block.slice(4)}</h3>`
      if (!block.startsWith('- ')) return `<p>${block}</p>`
      const rows = block.split('\n').map(row => `<li>${row.slice(2)}</li>`)
      return `<ul>${rows.join('')}</ul>`
    })
    .join('')
}

/** The articles of one language by id: "# 4452 Shopping guide" begins one. */
function readArticles(language: string): Map<string, Article> {
  const text = readFileSync(new URL(`articles/${language}.md`, import.meta.url), 'utf8')
  const articles = text.split(/^# /m).slice(1)
  return new Map(
    articles.map(article => {
      const [, id, name, conts] = article.match(/^(\d+) (.+)\n([^]*)$/) ?? []
      return [id, { name, conts: toHtml(conts) }]
    }),
  )
}

const [english, chinese, japanese] = ['en', 'zh', 'ja'].map(readArticles)

/** Shown instead of an article that nobody has written. */
const standIn = '0'

export function articleIn(language: LanguageCode, id: string): Article {
  const [en, zh, ja] = [english, chinese, japanese].map(
    articles => articles.get(id) ?? articles.get(standIn)!,
  )
  const words = (part: keyof Article): Words => [en[part], zh[part], ja[part]]
  return { name: wordsIn(language, words('name')), conts: wordsIn(language, words('conts')) }
}
