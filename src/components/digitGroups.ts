import { type FunctionalComponent, h } from 'vue'

/** An amount cut into words and groups of three digits: "NZD 1234.50" gives "NZD 1" and the group "234", then ".50". */
export function digitGroups(amount: string): { text: string; isGroup: boolean }[] {
  return amount
    .replace(/(?<![\d.])\d{4,}/g, digits => digits.replace(/\B(?=(\d{3})+$)/g, '\u0000'))
    .split('\u0000')
    .flatMap((part, index) => {
      if (index === 0) return [{ text: part, isGroup: false }]
      return [
        { text: part.slice(0, 3), isGroup: true },
        { text: part.slice(3), isGroup: false },
      ]
    })
    .filter(({ text }) => text)
}

/** Shows a number with its thousands set apart; the comma is drawn, so that the text stays the server's. */
export const DigitGroups: FunctionalComponent<{ of?: string | number | null }> = ({ of }) =>
  digitGroups(String(of ?? '')).map(({ text, isGroup }) => (isGroup ? h('i', text) : text))
DigitGroups.props = ['of']
