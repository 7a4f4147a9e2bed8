import { Hono } from 'hono'
import { type LanguageCode, languageNamed, languages } from '../../src/request/languages'
import { articleIn } from './articles'

/** Pages of the service's web host that the phone's browser opens, with the articles that they show. */
const articles = { '/Rule5.aspx': '4506', '/Rule4.aspx': '4496' }

/** A browser names its languages, the preferred one first. */
export const browserLanguage = (accepted = ''): LanguageCode => languageNamed(accepted) ?? 'en'

const style = `
body{max-width:40em;margin:0 auto;padding:24px 16px;color:#1f1f1f;font:16px/1.6 -apple-system,Roboto,Arial,sans-serif}
button{height:48px;padding:0 16px;border:0;border-radius:8px;background:#cf2e4a;color:#fff;font:inherit;font-size:16px;font-weight:600}`

/** The frame of every such page, in the app's letters and colours; the content may bring more styles. */
export const webPage = (language: LanguageCode, title: string, content: string) =>
  `<!doctype html><html lang="${languages[language].tag}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>${style}</style>
<h1>${title}</h1>${content}`

export const webPages = new Hono()

for (const [path, id] of Object.entries(articles))
  webPages.get(path, context => {
    const language = browserLanguage(context.req.header('accept-language'))
    const { name, conts } = articleIn(language, id)
    return context.html(webPage(language, name, conts))
  })
