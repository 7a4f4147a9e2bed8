/*
 * Builds the groups of help articles, each article with a number, a translated title and an icon.
 * The titles are read from i18n inside the function, so each call gives them in the language of
 * that moment, while a list that was kept from an earlier call still has the old ones.
 */
import type { Component } from 'vue'
import Bill from '~icons/solar/bill-list-linear'
import Danger from '~icons/solar/danger-triangle-linear'
import Document from '~icons/solar/document-text-linear'
import Notebook from '~icons/solar/notebook-linear'
import Plane from '~icons/solar/plane-linear'
import Question from '~icons/solar/question-circle-linear'
import Shield from '~icons/solar/shield-check-linear'
import Undo from '~icons/solar/undo-left-round-linear'
import Headphones from '~icons/solar/headphones-round-linear'
import { i18n } from '@/common/i18n'

interface HelpArticle {
  id: number
  title: string
  /**
   * The imported component itself, not its name, so an article with a new icon needs an import
   * too.
   */
  icon: Component
}

/** The articles that explain the service, in the language of the moment. */
export const helpGroups = (): { title: string; articles: HelpArticle[] }[] => [
  {
    title: i18n.v2.rule1,
    articles: [
      { id: 4452, title: i18n.userTips, icon: Notebook },
      { id: 4453, title: i18n.Gjwl, icon: Plane },
      { id: 4454, title: i18n.Fygc, icon: Bill },
    ],
  },
  {
    title: i18n.v2.rule2,
    articles: [
      { id: 4455, title: i18n.afterService, icon: Headphones },
      { id: 4456, title: i18n.refundsAndReturns, icon: Undo },
      { id: 4457, title: i18n.FAQ, icon: Question },
    ],
  },
  {
    title: i18n.v2.rule3,
    articles: [
      { id: 4496, title: i18n.privacyPolicy, icon: Shield },
      { id: 4459, title: i18n.Disclaimer, icon: Document },
      { id: 4460, title: i18n.dangerousGoods, icon: Danger },
    ],
  },
]
