import { allowMultipleToast, showLoadingToast, showToast, type ToastWrapperInstance } from 'vant'
import 'vant/es/toast/style'
import { nextTick, shallowReactive } from 'vue'
import { pages } from './pages'
import { enterSheet } from './focus'

// The loading indicator and a message may stand side by side.
allowMultipleToast()

let message: ToastWrapperInstance | undefined
let indicator: ToastWrapperInstance | undefined

export interface ToastOptions {
  milliseconds: number
  hasTick?: boolean
  /** The page takes no touches meanwhile. */
  isMasked?: boolean
}

/**
 * Takes the touches meant for the page. The kit would set a class on the whole document instead, which makes a phone
 * compute the style of every element again.
 */
const mask = { overlay: true, overlayClass: 'toast-mask', overlayStyle: { background: 'none' } }

/** Screen readers read aloud whatever appears in it. */
const spoken = document.createElement('div')
spoken.setAttribute('role', 'status')
document.body.append(spoken)
/** The kit would call a message a dialog. */
const heard = { teleport: spoken, role: undefined, tabindex: undefined }

/** Once it has been drawn: what closes earlier, the kit would never remove. */
const closeToast = (shown?: ToastWrapperInstance) => void nextTick(() => shown?.close())

/** A short message; a new one takes the place of the one before. */
export function toast(text: string, { milliseconds, hasTick, isMasked }: ToastOptions) {
  closeToast(message)
  message = showToast({
    message: text,
    type: hasTick ? 'success' : 'text',
    // While the loading indicator shows, the message is below it.
    position: indicator ? 'bottom' : 'middle',
    duration: milliseconds,
    ...(isMasked && mask),
    wordBreak: 'break-word',
    ...heard,
  })
}

/** There is one loading indicator. It masks the page until `hide` is called. */
export const loadingIndicator = {
  show(text: string) {
    closeToast(indicator)
    indicator = showLoadingToast({ message: text, duration: 0, wordBreak: 'break-word', ...mask, ...heard })
  },
  hide() {
    closeToast(indicator)
    indicator = undefined
  },
}

export interface Question {
  title?: string
  text: string
  confirm: string
  /** Without a word for it there is no cancel button. */
  cancel?: string
}

export interface Choice {
  title?: string
  options: string[]
  cancel: string
}

/** What waits for an answer; `DialogHost` draws it. */
export interface Pending<Asked, Answer> {
  id: number
  asked: Asked
  isOpen: boolean
  answer: (answer: Answer) => void
}

export const questions = shallowReactive<Pending<Question, boolean>[]>([])
export const choices = shallowReactive<Pending<Choice, number | undefined>[]>([])

let lastId = 0

/**
 * Resolves when the dialog closes, in whatever way; the back key closes it with `otherwise`. When a page closes, its
 * questions disappear without an answer.
 */
function open<Asked, Answer>(
  list: Pending<Asked, Answer>[],
  asked: Asked,
  otherwise: Answer,
): Promise<Answer> {
  return new Promise(resolve => {
    const page = pages.top
    const sheets = page?.sheets
    const dismiss = () => pending.answer(otherwise)
    const pending: Pending<Asked, Answer> = shallowReactive({
      id: ++lastId,
      asked,
      isOpen: true,
      answer(answer) {
        close()
        const at = sheets?.indexOf(dismiss) ?? -1
        if (at >= 0) sheets!.splice(at, 1)
        resolve(answer)
      },
    })
    list.push(pending)
    const leave = enterSheet()
    sheets?.push(dismiss)
    const close = () => {
      pending.isOpen = false
      leave()
      page?.hooks.close.delete(close)
    }
    page?.hooks.close.add(close)
  })
}

/** Answers true when the confirm button was tapped, false when the dialog closed in any other way. */
export const ask = (question: Question) => open(questions, question, false)

/** Answers the position of the chosen option. */
export const choose = (choice: Choice) => open(choices, choice, undefined)
