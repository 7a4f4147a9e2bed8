import { computed, reactive, ref, shallowRef } from 'vue'
import { type Article, getArticleByIdApi } from '@/api/system'
import type { Id, Manner } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'

/** An article of the server in a popup (`ArticleDialog`) or within a page: fetched when it is first needed. */
export function useArticle(usual?: Id) {
  const article = shallowRef<Article>()
  const isShown = ref(false)
  let known: Id | undefined

  async function fetchArticle(id = usual, manner?: Manner) {
    if (!id || id === known) return
    article.value = (await getArticleByIdApi({ id }, manner)).data
    known = id
  }

  /** Without a text there is nothing to show. */
  const showText = () => (isShown.value = Boolean(article.value?.conts))

  return reactive({
    title: computed(() => article.value?.name ?? ''),
    html: computed(() => article.value?.conts ?? ''),
    isShown,
    /** If the article can't be loaded, the page works without it. */
    load: (id?: Id) => fetchArticle(id, 'quiet'),
    /** Shows it as soon as it has been loaded. The page doesn't wait for it. */
    async show(id?: Id) {
      await fetchArticle(id, 'quiet')
      showText()
    },
    /** For a tap: the member waits for it. */
    open: waiting(async (id?: Id) => {
      await fetchArticle(id)
      if (!showText()) $toastUtils.tips(i18n.v2.NotData)
    }),
  })
}
