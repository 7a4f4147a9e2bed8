import { computed, reactive, ref, shallowRef } from 'vue'
import { type Article, getArticleByIdApi } from '@/api/system'
import type { Id } from '@/api/wrapper'
import { waiting } from '@/common/waiting'

/** An article of the server in a popup (`ArticleDialog`) or within a page: fetched when it is first wanted. */
export function useArticle(usual?: Id) {
  const article = shallowRef<Article>()
  const isShown = ref(false)
  let known: Id | undefined

  async function load(id = usual) {
    if (!id || id === known) return
    article.value = (await getArticleByIdApi({ id })).data
    known = id
  }

  /** Shows it as soon as it is there; meanwhile the page goes on. */
  async function show(id = usual) {
    await load(id)
    isShown.value = Boolean(article.value?.conts)
  }

  return reactive({
    title: computed(() => article.value?.name ?? ''),
    html: computed(() => article.value?.conts ?? ''),
    isShown,
    load,
    show,
    /** For a tap: the member waits for it. */
    open: waiting(show),
  })
}
