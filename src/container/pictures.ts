import { beginErrand } from './system'

/** Kinds of pictures that the app takes. A phone that stores its photos in another one converts them for it. */
const accepted = 'image/png,image/jpeg,image/gif'

/**
 * Opens the phone's camera or its album; answers no files when the person turns back. Phones older than iOS 16.4 don't
 * tell of that: nothing may stay locked until then.
 */
export function pickPictures(source: 'camera' | 'album', isMultiple = false): Promise<File[]> {
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = accepted
  input.multiple = isMultiple && source === 'album'
  if (source === 'camera') input.setAttribute('capture', 'environment')
  const endErrand = beginErrand()
  return new Promise(resolve => {
    const answer = () => {
      endErrand()
      input.remove()
      resolve([...(input.files ?? [])])
    }
    input.addEventListener('change', answer)
    input.addEventListener('cancel', answer)
    // Some phones forget an input that stands nowhere while their camera is open.
    input.hidden = true
    document.body.append(input)
    input.click()
  })
}
