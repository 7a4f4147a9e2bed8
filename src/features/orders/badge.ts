import { OrderType } from '@/api/codes'

const suffixes: Partial<Record<string, string>> = { en: 'en', ja_JP: 'jp', zh_TW: 'ft' }

/** The picture that names an order's type; that of forwarded goods has no words. */
export function badgeOf(type: number | undefined | null, language: string): string {
  const suffix = type === OrderType.forwarded ? 'zh' : (suffixes[language] ?? 'zh')
  return `/static/images/dedidi/order/${type ?? OrderType.normal}_${suffix}.png`
}
