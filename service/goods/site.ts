/*
 * Answers requests about the sites that goods come from, grouped by category or one at a time. All
 * data comes from the fixed tables in the sites module, and siteInfo shapes each site for the app.
 */
import type { CategorySites, SiteInfo, SiteNote } from '../../src/api/site'
import { type Family, Refusal } from '../frame'
import { notesOf, siteById, siteCategories, siteCategory, siteInfo, sites } from './sites'

const inCategory = (category: number) => sites.filter(site => site.category === category).map(siteInfo)

/**
 * Object keys are strings, so they are turned back into numbers to match site.category.
 */
const categories = Object.keys(siteCategories).map(Number)

/**
 * Ids arrive as text. An unreadable one becomes NaN, matches no site and is refused like an
 * unknown one.
 */
function find(id: unknown) {
  const site = siteById(Number(id))
  if (!site) throw new Refusal(['We don’t know this site', '未找到该站点', 'サイトが見つかりません'])
  return site
}

export const site: Family = {
  'GET /app/site/getAll': (): SiteInfo[] => sites.map(siteInfo),
  'GET /app/site/getRecommendAll': (): SiteInfo[] => sites.map(siteInfo),
  'GET /app/site/getCategory': () => categories.map(siteCategory),
  'GET /app/site/getCategorySite': ({ categoryId }: { categoryId: string }) => inCategory(Number(categoryId)),
  /** Only real shops are listed, not the site that stands for goods bought by link. */
  'GET /app/site/getCategorySiteList': (): CategorySites[] =>
    categories.map(id => ({
      siteCategory: siteCategory(id),
      sites: inCategory(id).filter(site => site.id !== 98),
    })),
  'GET /app/site/getDetail': ({ id }: { id: string }) => siteInfo(find(id)),
  /** Products of the supplement site have no notes. */
  'GET /app/site/getExtend'({ id }: { id: string }): SiteNote[] {
    // Unlike getDetail, an unknown id is no error here and gives an empty list.
    const known = siteById(Number(id))
    return known ? notesOf(known) : []
  },
}
