/*
 * Keeps the size of the stored files as text in megabytes, measured when the page loads and again
 * after clearing.
 */
import { ref } from 'vue'
import { i18n } from '@/common/i18n'
import { clearPictures } from '@/common/pictureCache'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { files } from '@/container/files'
import { onLoad } from '@/container/hooks'

/** The copies of pictures on the phone: their size, and deleting them. */
export function usePictureCopies() {
  const size = ref('')
  // A size of 1572864 is 1.5 after two divisions by 1024, and is shown as `1.50M`.
  const measure = async () => void (size.value = `${((await files.size()) / 1024 / 1024).toFixed(2)}M`)
  onLoad(measure)
  return {
    size,
    clear: waiting(async () => {
      await clearPictures()
      // `size` doesn't follow the files by itself.
      await measure()
      $toastUtils.tips(i18n.v2.mine23)
    }),
  }
}
