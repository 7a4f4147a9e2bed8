/*
 * Holds the texts of the community pages in English, simplified and traditional Chinese, and
 * Japanese, and passes them through ownWords as one table.
 */
import { ownWords } from '@/common/ownWords'

/**
 * Each entry has the same four language keys, so a new text needs all four to match the others.
 * The entries follow and followed read alike in English and Japanese but differ in Chinese, which
 * is why they can't be merged. The 150 characters in textHint are only wording: nothing here
 * counts them, so a changed rule has to be rewritten in four places.
 */
export const words = ownWords({
  discover: { en: 'Discover', zh_CN: '发现', zh_TW: '發現', ja_JP: '発見' },
  follow: { en: 'Following', zh_CN: '关注', zh_TW: '關注', ja_JP: 'フォロー中' },
  followed: { en: 'Following', zh_CN: '已关注', zh_TW: '已關注', ja_JP: 'フォロー中' },
  friends: { en: 'Friends', zh_CN: '已互粉', zh_TW: '已互粉', ja_JP: '相互フォロー' },
  member: { en: 'Member name', zh_CN: '用户名称', zh_TW: '用戶名稱', ja_JP: 'ユーザー名' },
  post: { en: 'Post', zh_CN: '发布', zh_TW: '發布', ja_JP: '投稿' },
  more: { en: 'Read all', zh_CN: '查看全文', zh_TW: '查看全文', ja_JP: '全文を見る' },
  titleHint: {
    en: 'A title brings more likes~',
    zh_CN: '填写标题会有更多赞哦~',
    zh_TW: '填寫標題會有更多讚哦~',
    ja_JP: 'タイトルを付けると「いいね」が増えます',
  },
  textHint: {
    en: 'Tip: posts of more than 150 characters may be recommended~',
    zh_CN: '温馨小提示：超过150字有机会被推荐上热门哦~',
    zh_TW: '溫馨小提示：超過150字有機會被推薦上熱門哦~',
    ja_JP: 'ヒント：150文字以上の投稿は人気に選ばれるかもしれません',
  },
  related: { en: 'Related goods', zh_CN: '关联商品', zh_TW: '關聯商品', ja_JP: '関連商品' },
  relatedNote: {
    en: 'You get points when members buy them',
    zh_CN: '用户购买关联的商品可获得积分',
    zh_TW: '用戶購買關聯的商品可獲得積分',
    ja_JP: 'ユーザーが購入するとポイントがもらえます',
  },
  addPicture: { en: 'Add pictures', zh_CN: '添加图片', zh_TW: '新增圖片', ja_JP: '写真を追加' },
  shop: { en: 'Showa Corner', zh_CN: '昭和杂货', zh_TW: '昭和雜貨', ja_JP: '昭和雑貨店' },
  sampleTitle: {
    en: 'A weekend at the flea market',
    zh_CN: '周末的旧物市集',
    zh_TW: '週末的舊物市集',
    ja_JP: '週末ののみの市',
  },
  sampleText: {
    en: 'It opens at six, with tea bowls, cameras and kimonos on every table. Bring coins and take your time: the best things lie at the bottom of the boxes. After noon prices fall, and the keepers like to tell where each piece comes from.',
    zh_CN:
      '清晨六点开市，摊位上摆满了茶碗、相机和和服。带上零钱，慢慢逛，最好的东西往往藏在箱底。午后摊主们会降价，也乐意讲讲每件旧物的来历。',
    zh_TW:
      '清晨六點開市，攤位上擺滿了茶碗、相機和和服。帶上零錢，慢慢逛，最好的東西往往藏在箱底。午後攤主們會降價，也樂意講講每件舊物的來歷。',
    ja_JP:
      '朝六時に始まり、茶碗やカメラ、着物が並びます。小銭を用意してゆっくり見て回りましょう。良い品は箱の底にあるものです。午後は値下げもあり、店主が品物の来歴を話してくれます。',
  },
})
