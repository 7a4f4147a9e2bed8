import { beginErrand } from './system'

/** Kinds of pictures that the app takes. Phones convert photos of other kinds. */
const accepted = 'image/png,image/jpeg,image/gif'

/**
 * Opens the phone's camera or its album; answers no files when the person cancels. Before iOS 16.4 a phone never says
 * that it was cancelled, so nothing may be locked meanwhile.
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
    // While the camera is open, some phones drop an input that isn't in the document.
    input.hidden = true
    document.body.append(input)
    input.click()
  })
}
