import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  discover: ['发现', '發現', 'Discover', '発見'],
  follow: ['关注', '關注', 'Following', 'フォロー中'],
  followed: ['已关注', '已關注', 'Following', 'フォロー中'],
  friends: ['已互粉', '已互粉', 'Friends', '相互フォロー'],
  member: ['用户名称', '用戶名稱', 'Member name', 'ユーザー名'],
  post: ['发布', '發布', 'Post', '投稿'],
  more: ['查看全文', '查看全文', 'Read all', '全文を見る'],
  titleHint: [
    '填写标题会有更多赞哦~',
    '填寫標題會有更多讚哦~',
    'A title brings more likes~',
    'タイトルを付けると「いいね」が増えます',
  ],
  textHint: [
    '温馨小提示：超过150字有机会被推荐上热门哦~',
    '溫馨小提示：超過150字有機會被推薦上熱門哦~',
    'Tip: posts of more than 150 characters may be recommended~',
    'ヒント：150文字以上の投稿は人気に選ばれるかもしれません',
  ],
  related: ['关联商品', '關聯商品', 'Related goods', '関連商品'],
  relatedNote: [
    '用户购买关联的商品可获得积分',
    '用戶購買關聯的商品可獲得積分',
    'You get points when members buy them',
    'ユーザーが購入するとポイントがもらえます',
  ],
  addPicture: ['添加图片', '新增圖片', 'Add pictures', '写真を追加'],
  shop: ['昭和杂货', '昭和雜貨', 'Showa Corner', '昭和雑貨店'],
  sampleTitle: ['周末的旧物市集', '週末的舊物市集', 'A weekend at the flea market', '週末ののみの市'],
  sampleText: [
    '清晨六点开市，摊位上摆满了茶碗、相机和和服。带上零钱，慢慢逛，最好的东西往往藏在箱底。午后摊主们会降价，也乐意讲讲每件旧物的来历。',
    '清晨六點開市，攤位上擺滿了茶碗、相機和和服。帶上零錢，慢慢逛，最好的東西往往藏在箱底。午後攤主們會降價，也樂意講講每件舊物的來歷。',
    'It opens at six, with tea bowls, cameras and kimonos on every table. Bring coins and take your time: the best things lie at the bottom of the boxes. After noon prices fall, and the keepers like to tell where each piece comes from.',
    '朝六時に始まり、茶碗やカメラ、着物が並びます。小銭を用意してゆっくり見て回りましょう。良い品は箱の底にあるものです。午後は値下げもあり、店主が品物の来歴を話してくれます。',
  ],
})
