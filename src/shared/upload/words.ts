import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  refusedKind: [
    '不允许选择{kind}格式的文件',
    '不允許選擇{kind}格式的檔案',
    'Files of the kind {kind} cannot be used',
    '{kind} 形式のファイルは使えません',
  ],
  uploadFailed: [
    '上传失败，请重试',
    '上傳失敗，請重試',
    'The upload failed. Please try again',
    'アップロードできませんでした。もう一度お試しください',
  ],
  remove: ['删除', '刪除', 'Remove', '削除'],
})
