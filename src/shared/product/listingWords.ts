import { ownWords } from '@/common/ownWords'
import { marketWord } from '@/shared/goods/marketWords'

/** What sellers say again and again: of the state of their goods, where they live, how they ship, and what can be chosen. */
const known = ownWords({
  あり: ['有', '有', 'Yes', 'あり'],
  なし: ['无', '無', 'No', 'なし'],
  状態: ['状态', '狀態', 'Condition', '状態'],
  色: ['颜色', '顏色', 'Colour', '色'],
  カラー: ['颜色', '顏色', 'Colour', 'カラー'],
  長さ: ['长度', '長度', 'Length', '長さ'],
  柄: ['图案', '圖案', 'Pattern', '柄'],
  サイズ: ['尺寸', '尺寸', 'Size', 'サイズ'],
  ゆうパック: ['日本邮政包裹', '日本郵政包裹', 'Yu-Pack (Japan Post)', 'ゆうパック'],
  '新品、未使用': ['全新、未使用', '全新、未使用', 'New, unused', '新品、未使用'],
  在庫あり: ['有货', '有貨', 'In stock', '在庫あり'],
  未使用に近い: ['几乎未使用', '幾乎未使用', 'Almost unused', '未使用に近い'],
  目立った傷や汚れなし: ['无明显伤痕', '無明顯傷痕', 'No visible marks', '目立った傷や汚れなし'],
  やや傷や汚れあり: ['稍有伤痕', '稍有傷痕', 'Slight marks', 'やや傷や汚れあり'],
  傷や汚れあり: ['有伤痕', '有傷痕', 'Marked', '傷や汚れあり'],
  全体的に状態が悪い: ['状态较差', '狀態較差', 'Poor condition', '全体的に状態が悪い'],
  '着払い(購入者負担)': [
    '不含运费（买家承担）',
    '不含運費（買家負擔）',
    'Shipping not included (buyer pays)',
    '着払い(購入者負担)',
  ],
  未定: ['未定', '未定', 'Not decided', '未定'],
  北海道: ['北海道', '北海道', 'Hokkaido', '北海道'],
  青森県: ['青森县', '青森縣', 'Aomori', '青森県'],
  岩手県: ['岩手县', '岩手縣', 'Iwate', '岩手県'],
  宮城県: ['宫城县', '宮城縣', 'Miyagi', '宮城県'],
  秋田県: ['秋田县', '秋田縣', 'Akita', '秋田県'],
  山形県: ['山形县', '山形縣', 'Yamagata', '山形県'],
  福島県: ['福岛县', '福島縣', 'Fukushima', '福島県'],
  茨城県: ['茨城县', '茨城縣', 'Ibaraki', '茨城県'],
  栃木県: ['栃木县', '栃木縣', 'Tochigi', '栃木県'],
  群馬県: ['群马县', '群馬縣', 'Gunma', '群馬県'],
  埼玉県: ['埼玉县', '埼玉縣', 'Saitama', '埼玉県'],
  千葉県: ['千叶县', '千葉縣', 'Chiba', '千葉県'],
  東京都: ['东京都', '東京都', 'Tokyo', '東京都'],
  神奈川県: ['神奈川县', '神奈川縣', 'Kanagawa', '神奈川県'],
  新潟県: ['新潟县', '新潟縣', 'Niigata', '新潟県'],
  富山県: ['富山县', '富山縣', 'Toyama', '富山県'],
  石川県: ['石川县', '石川縣', 'Ishikawa', '石川県'],
  福井県: ['福井县', '福井縣', 'Fukui', '福井県'],
  山梨県: ['山梨县', '山梨縣', 'Yamanashi', '山梨県'],
  長野県: ['长野县', '長野縣', 'Nagano', '長野県'],
  岐阜県: ['岐阜县', '岐阜縣', 'Gifu', '岐阜県'],
  静岡県: ['静冈县', '靜岡縣', 'Shizuoka', '静岡県'],
  愛知県: ['爱知县', '愛知縣', 'Aichi', '愛知県'],
  三重県: ['三重县', '三重縣', 'Mie', '三重県'],
  滋賀県: ['滋贺县', '滋賀縣', 'Shiga', '滋賀県'],
  京都府: ['京都府', '京都府', 'Kyoto', '京都府'],
  大阪府: ['大阪府', '大阪府', 'Osaka', '大阪府'],
  兵庫県: ['兵库县', '兵庫縣', 'Hyogo', '兵庫県'],
  奈良県: ['奈良县', '奈良縣', 'Nara', '奈良県'],
  和歌山県: ['和歌山县', '和歌山縣', 'Wakayama', '和歌山県'],
  鳥取県: ['鸟取县', '鳥取縣', 'Tottori', '鳥取県'],
  島根県: ['岛根县', '島根縣', 'Shimane', '島根県'],
  岡山県: ['冈山县', '岡山縣', 'Okayama', '岡山県'],
  広島県: ['广岛县', '廣島縣', 'Hiroshima', '広島県'],
  山口県: ['山口县', '山口縣', 'Yamaguchi', '山口県'],
  徳島県: ['德岛县', '德島縣', 'Tokushima', '徳島県'],
  香川県: ['香川县', '香川縣', 'Kagawa', '香川県'],
  愛媛県: ['爱媛县', '愛媛縣', 'Ehime', '愛媛県'],
  高知県: ['高知县', '高知縣', 'Kochi', '高知県'],
  福岡県: ['福冈县', '福岡縣', 'Fukuoka', '福岡県'],
  佐賀県: ['佐贺县', '佐賀縣', 'Saga', '佐賀県'],
  長崎県: ['长崎县', '長崎縣', 'Nagasaki', '長崎県'],
  熊本県: ['熊本县', '熊本縣', 'Kumamoto', '熊本県'],
  大分県: ['大分县', '大分縣', 'Oita', '大分県'],
  宮崎県: ['宫崎县', '宮崎縣', 'Miyazaki', '宮崎県'],
  鹿児島県: ['鹿儿岛县', '鹿兒島縣', 'Kagoshima', '鹿児島県'],
  沖縄県: ['冲绳县', '沖繩縣', 'Okinawa', '沖縄県'],
})

const spans = ownWords({
  shipped: ['{days}天内发货', '{days}天內出貨', 'Ships in {days} days', '{days}日で発送'],
  paid: ['付款后{days}天', '付款後{days}天', '{days} days after payment', '支払いから{days}日'],
})

/** A fact of a listing as the member reads it; what nobody knows stays Japanese. */
export function listingWord(word: string): string {
  const [, paid, days] = /^(支払いから)?([\d~〜～]+)日(?:(?:以内に|で)発送)?$/.exec(word) ?? []
  if (days) return spans[paid ? 'paid' : 'shipped'].replace('{days}', days)
  return known[word as keyof typeof known] ?? marketWord(word)
}
