import type { Localised } from '@/request/languages'
import { get, type Id } from './wrapper'

/** A marketplace or shop through which the service buys. */
export interface SiteInfo extends Localised<'name' | 'description' | 'tag' | 'appDecorationPath'> {
  id: number
  /** Address of the wide logo. */
  banner: string
  /** Address of the small logo. */
  icon: string
  /** 1: a promotion runs. */
  isJoinActivity?: number
  /** Sells second-hand goods, of which the cart takes one each. */
  addCartRestriction: boolean
  /** Names the filters that a search at the site offers. */
  markStr: string
  /** Can be searched by picture. */
  isSearchPhoto: boolean
  link: string
  /** 1: is handled fast. */
  own: number
}

export interface SiteCategory extends Localised<'name'> {
  id: number
}

export interface CategorySites {
  siteCategory: SiteCategory
  sites: SiteInfo[]
}

/** Something to know before buying at a site; the content is HTML. */
export type SiteNote = Localised<'title' | 'content'>

export const getAllSiteApi = get<SiteInfo[]>('/app/site/getAll')
export const getRecommendAllSiteApi = get<SiteInfo[]>('/app/site/getRecommendAll')
export const getSiteCategoryApi = get<SiteCategory[]>('/app/site/getCategory')
export const getCategorySiteApi = get<SiteInfo[], { categoryId: number }>('/app/site/getCategorySite')
export const getCategorySiteListApi = get<CategorySites[]>('/app/site/getCategorySiteList')
export const getSiteDetailApi = get<SiteInfo, { id: Id }>('/app/site/getDetail')
export const getSiteExtendApi = get<SiteNote[], { id: Id }>('/app/site/getExtend')
