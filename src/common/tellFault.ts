import { nextTick } from 'vue'
import { toast } from '@/container/dialogs'
import { pages } from '@/container/pages'

/** Says what is wrong with the first field of a refused form, and leads there. */
export async function tellFault({ errors }: { errors: { message: string }[] }) {
  toast(errors[0]!.message, { milliseconds: 2000 })
  await nextTick()
  const row = pages.top?.scroller?.querySelector<HTMLElement>('.van-field:has(.van-field__error-message)')
  // A field that opens a choice can't be typed into. Its row can be pressed.
  const place = row?.querySelector<HTMLElement>('input, textarea') ?? row
  place?.scrollIntoView({ block: 'center' })
  place?.focus({ preventScroll: true })
}
