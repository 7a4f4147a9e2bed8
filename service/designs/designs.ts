import type { ActivityDesign } from '../../src/api/system'
import { type Family, Refusal } from '../frame'
import { homePage, type Part, showcasePage } from './pages'
import type { State } from '../state'

const design = (name: string, parts: Part[]): ActivityDesign => ({
  name,
  content: JSON.stringify(parts),
  BackGroundImage: '',
  BackGroundColor: '#ffffff',
})

/** The page with a part of every kind. */
const showcase = 900

export const designs = ({ goods }: State): Family => ({
  'GET /app/system/activityDesign'({ id }: { id?: string }, { language }) {
    if (!id) return design('Selvane', homePage(language, goods))
    if (Number(id) === showcase) return design('Showcase', showcasePage(language, goods))
    throw new Refusal(['This page has ended', '该页面已下线', 'このページは終了しました'])
  },
})
