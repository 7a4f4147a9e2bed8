/*
 * Holds the texts for choosing, uploading and removing pictures, and the reasons shown while the
 * phone asks for a permission, in four languages.
 */
import { ownWords } from '@/common/ownWords'

/**
 * sift puts the kind of the file in place of {kind}, such as webp for a.webp, so each translation
 * has to keep that mark. The two reasons have a heading before the line break and the explanation
 * after it; whyAlbum serves two Android permissions, for writing to storage and for reading
 * images.
 */
export const words = ownWords({
  refusedKind: {
    en: 'Files of the kind {kind} cannot be used',
    zh_CN: '不允许选择{kind}格式的文件',
    zh_TW: '不允許選擇{kind}格式的檔案',
    ja_JP: '{kind} 形式のファイルは使えません',
  },
  uploadFailed: {
    en: 'The upload failed. Please try again',
    zh_CN: '上传失败，请重试',
    zh_TW: '上傳失敗，請重試',
    ja_JP: 'アップロードできませんでした。もう一度お試しください',
  },
  remove: { en: 'Remove', zh_CN: '删除', zh_TW: '刪除', ja_JP: '削除' },
  whyCamera: {
    en: 'Access to the camera\nTolviMall needs the camera so that you can scan codes, upload pictures and set your avatar. Everything else works without it',
    zh_CN:
      '正在获取摄像机权限\nTolviMall需要访问摄像头，以便您能通过扫码、上传图片、设置头像。拒绝或取消授权不影响使用其他服务',
    zh_TW:
      '正在取得相機權限\nTolviMall需要存取相機，以便您掃碼、上傳圖片、設定頭像。拒絕或取消授權不影響使用其他服務',
    ja_JP:
      'カメラへのアクセス\nコードの読み取り、画像のアップロード、プロフィール写真の設定に使います。許可しなくても他のサービスはご利用いただけます',
  },
  whyAlbum: {
    en: 'Access to your photos\nTolviMall needs your photos so that you can scan codes, upload pictures and set your avatar. Everything else works without them',
    zh_CN:
      '正在获取相册权限\nTolviMall需要访问相册，以便您能通过扫码、上传图片、设置头像。拒绝或取消授权不影响使用其他服务',
    zh_TW:
      '正在取得相簿權限\nTolviMall需要存取相簿，以便您掃碼、上傳圖片、設定頭像。拒絕或取消授權不影響使用其他服務',
    ja_JP:
      '写真へのアクセス\nコードの読み取り、画像のアップロード、プロフィール写真の設定に使います。許可しなくても他のサービスはご利用いただけます',
  },
})
