/*
 * Translates the short Japanese facts of a listing, such as condition, prefecture or shipping
 * time, into the member's language. listingWord first tries to read a word as a number of days and
 * fills a sentence from spans, then looks for the exact word in known, and leaves the rest to
 * marketWord. Both tables go through ownWords, which answers in the language that is set when an
 * entry is read, so texts shouldn't be copied into constants when the module loads.
 */
import { ownWords } from '@/common/ownWords'
import { marketWord } from '@/shared/goods/marketWords'

/** Words that many sellers use: for the condition of their goods, for places, shipping and variants. */
const known = ownWords({
  あり: { en: 'Yes', zh_CN: '有', zh_TW: '有', ja_JP: 'あり' },
  なし: { en: 'No', zh_CN: '无', zh_TW: '無', ja_JP: 'なし' },
  状態: { en: 'Condition', zh_CN: '状态', zh_TW: '狀態', ja_JP: '状態' },
  色: { en: 'Colour', zh_CN: '颜色', zh_TW: '顏色', ja_JP: '色' },
  カラー: { en: 'Colour', zh_CN: '颜色', zh_TW: '顏色', ja_JP: 'カラー' },
  長さ: { en: 'Length', zh_CN: '长度', zh_TW: '長度', ja_JP: '長さ' },
  柄: { en: 'Pattern', zh_CN: '图案', zh_TW: '圖案', ja_JP: '柄' },
  サイズ: { en: 'Size', zh_CN: '尺寸', zh_TW: '尺寸', ja_JP: 'サイズ' },
  ゆうパック: {
    en: 'Yu-Pack (Japan Post)',
    zh_CN: '日本邮政包裹',
    zh_TW: '日本郵政包裹',
    ja_JP: 'ゆうパック',
  },
  '新品、未使用': { en: 'New, unused', zh_CN: '全新、未使用', zh_TW: '全新、未使用', ja_JP: '新品、未使用' },
  在庫あり: { en: 'In stock', zh_CN: '有货', zh_TW: '有貨', ja_JP: '在庫あり' },
  未使用に近い: { en: 'Almost unused', zh_CN: '几乎未使用', zh_TW: '幾乎未使用', ja_JP: '未使用に近い' },
  目立った傷や汚れなし: {
    en: 'No visible marks',
    zh_CN: '无明显伤痕',
    zh_TW: '無明顯傷痕',
    ja_JP: '目立った傷や汚れなし',
  },
  やや傷や汚れあり: { en: 'Slight marks', zh_CN: '稍有伤痕', zh_TW: '稍有傷痕', ja_JP: 'やや傷や汚れあり' },
  傷や汚れあり: { en: 'Marked', zh_CN: '有伤痕', zh_TW: '有傷痕', ja_JP: '傷や汚れあり' },
  全体的に状態が悪い: {
    en: 'Poor condition',
    zh_CN: '状态较差',
    zh_TW: '狀態較差',
    ja_JP: '全体的に状態が悪い',
  },
  '着払い(購入者負担)': {
    en: 'Shipping not included (buyer pays)',
    zh_CN: '不含运费（买家承担）',
    zh_TW: '不含運費（買家負擔）',
    ja_JP: '着払い(購入者負担)',
  },
  未定: { en: 'Not decided', zh_CN: '未定', zh_TW: '未定', ja_JP: '未定' },
  北海道: { en: 'Hokkaido', zh_CN: '北海道', zh_TW: '北海道', ja_JP: '北海道' },
  青森県: { en: 'Aomori', zh_CN: '青森县', zh_TW: '青森縣', ja_JP: '青森県' },
  岩手県: { en: 'Iwate', zh_CN: '岩手县', zh_TW: '岩手縣', ja_JP: '岩手県' },
  宮城県: { en: 'Miyagi', zh_CN: '宫城县', zh_TW: '宮城縣', ja_JP: '宮城県' },
  秋田県: { en: 'Akita', zh_CN: '秋田县', zh_TW: '秋田縣', ja_JP: '秋田県' },
  山形県: { en: 'Yamagata', zh_CN: '山形县', zh_TW: '山形縣', ja_JP: '山形県' },
  福島県: { en: 'Fukushima', zh_CN: '福岛县', zh_TW: '福島縣', ja_JP: '福島県' },
  茨城県: { en: 'Ibaraki', zh_CN: '茨城县', zh_TW: '茨城縣', ja_JP: '茨城県' },
  栃木県: { en: 'Tochigi', zh_CN: '栃木县', zh_TW: '栃木縣', ja_JP: '栃木県' },
  群馬県: { en: 'Gunma', zh_CN: '群马县', zh_TW: '群馬縣', ja_JP: '群馬県' },
  埼玉県: { en: 'Saitama', zh_CN: '埼玉县', zh_TW: '埼玉縣', ja_JP: '埼玉県' },
  千葉県: { en: 'Chiba', zh_CN: '千叶县', zh_TW: '千葉縣', ja_JP: '千葉県' },
  東京都: { en: 'Tokyo', zh_CN: '东京都', zh_TW: '東京都', ja_JP: '東京都' },
  神奈川県: { en: 'Kanagawa', zh_CN: '神奈川县', zh_TW: '神奈川縣', ja_JP: '神奈川県' },
  新潟県: { en: 'Niigata', zh_CN: '新潟县', zh_TW: '新潟縣', ja_JP: '新潟県' },
  富山県: { en: 'Toyama', zh_CN: '富山县', zh_TW: '富山縣', ja_JP: '富山県' },
  石川県: { en: 'Ishikawa', zh_CN: '石川县', zh_TW: '石川縣', ja_JP: '石川県' },
  福井県: { en: 'Fukui', zh_CN: '福井县', zh_TW: '福井縣', ja_JP: '福井県' },
  山梨県: { en: 'Yamanashi', zh_CN: '山梨县', zh_TW: '山梨縣', ja_JP: '山梨県' },
  長野県: { en: 'Nagano', zh_CN: '长野县', zh_TW: '長野縣', ja_JP: '長野県' },
  岐阜県: { en: 'Gifu', zh_CN: '岐阜县', zh_TW: '岐阜縣', ja_JP: '岐阜県' },
  静岡県: { en: 'Shizuoka', zh_CN: '静冈县', zh_TW: '靜岡縣', ja_JP: '静岡県' },
  愛知県: { en: 'Aichi', zh_CN: '爱知县', zh_TW: '愛知縣', ja_JP: '愛知県' },
  三重県: { en: 'Mie', zh_CN: '三重县', zh_TW: '三重縣', ja_JP: '三重県' },
  滋賀県: { en: 'Shiga', zh_CN: '滋贺县', zh_TW: '滋賀縣', ja_JP: '滋賀県' },
  京都府: { en: 'Kyoto', zh_CN: '京都府', zh_TW: '京都府', ja_JP: '京都府' },
  大阪府: { en: 'Osaka', zh_CN: '大阪府', zh_TW: '大阪府', ja_JP: '大阪府' },
  兵庫県: { en: 'Hyogo', zh_CN: '兵库县', zh_TW: '兵庫縣', ja_JP: '兵庫県' },
  奈良県: { en: 'Nara', zh_CN: '奈良县', zh_TW: '奈良縣', ja_JP: '奈良県' },
  和歌山県: { en: 'Wakayama', zh_CN: '和歌山县', zh_TW: '和歌山縣', ja_JP: '和歌山県' },
  鳥取県: { en: 'Tottori', zh_CN: '鸟取县', zh_TW: '鳥取縣', ja_JP: '鳥取県' },
  島根県: { en: 'Shimane', zh_CN: '岛根县', zh_TW: '島根縣', ja_JP: '島根県' },
  岡山県: { en: 'Okayama', zh_CN: '冈山县', zh_TW: '岡山縣', ja_JP: '岡山県' },
  広島県: { en: 'Hiroshima', zh_CN: '广岛县', zh_TW: '廣島縣', ja_JP: '広島県' },
  山口県: { en: 'Yamaguchi', zh_CN: '山口县', zh_TW: '山口縣', ja_JP: '山口県' },
  徳島県: { en: 'Tokushima', zh_CN: '德岛县', zh_TW: '德島縣', ja_JP: '徳島県' },
  香川県: { en: 'Kagawa', zh_CN: '香川县', zh_TW: '香川縣', ja_JP: '香川県' },
  愛媛県: { en: 'Ehime', zh_CN: '爱媛县', zh_TW: '愛媛縣', ja_JP: '愛媛県' },
  高知県: { en: 'Kochi', zh_CN: '高知县', zh_TW: '高知縣', ja_JP: '高知県' },
  福岡県: { en: 'Fukuoka', zh_CN: '福冈县', zh_TW: '福岡縣', ja_JP: '福岡県' },
  佐賀県: { en: 'Saga', zh_CN: '佐贺县', zh_TW: '佐賀縣', ja_JP: '佐賀県' },
  長崎県: { en: 'Nagasaki', zh_CN: '长崎县', zh_TW: '長崎縣', ja_JP: '長崎県' },
  熊本県: { en: 'Kumamoto', zh_CN: '熊本县', zh_TW: '熊本縣', ja_JP: '熊本県' },
  大分県: { en: 'Oita', zh_CN: '大分县', zh_TW: '大分縣', ja_JP: '大分県' },
  宮崎県: { en: 'Miyazaki', zh_CN: '宫崎县', zh_TW: '宮崎縣', ja_JP: '宮崎県' },
  鹿児島県: { en: 'Kagoshima', zh_CN: '鹿儿岛县', zh_TW: '鹿兒島縣', ja_JP: '鹿児島県' },
  沖縄県: { en: 'Okinawa', zh_CN: '冲绳县', zh_TW: '沖繩縣', ja_JP: '沖縄県' },
})

/**
 * Sentences for times, which can't be listed word by word because the number varies. Each text
 * must contain {days} exactly once, since listingWord replaces just the first. The Japanese ones
 * are written anew too, so '2日以内に発送' is shown as '2日で発送' in Japanese.
 */
const spans = ownWords({
  shipped: {
    en: 'Ships in {days} days',
    zh_CN: '{days}天内发货',
    zh_TW: '{days}天內出貨',
    ja_JP: '{days}日で発送',
  },
  paid: {
    en: '{days} days after payment',
    zh_CN: '付款后{days}天',
    zh_TW: '付款後{days}天',
    ja_JP: '支払いから{days}日',
  },
})

/** A fact of a listing in the member's language. Unknown words stay Japanese. */
export function listingWord(word: string): string {
  // The whole word must match: perhaps '支払いから', then digits or ranges with one of three kinds of
  // tilde, then '日' and perhaps a shipping phrase. '1~2日で発送' gives no paid and '1~2' as days;
  // '支払いから3日' gives both. The ending is optional, so a bare '3日' counts as a shipping time.
  // Without a match exec answers null, and the empty array leaves both undefined.
  const [, paid, days] = /^(支払いから)?([\d~〜～]+)日(?:(?:以内に|で)発送)?$/.exec(word) ?? []
  // The prefix alone chooses the sentence: '1~2日で発送' becomes 'Ships in 1~2 days', and '支払いから3日'
  // becomes '3 days after payment'. The days hold just digits and tildes, so replace finds no
  // special dollar pattern in them.
  if (days) return spans[paid ? 'paid' : 'shipped'].replace('{days}', days)
  // The cast only quiets the compiler, as any word may come here and a missing one gives
  // undefined. '中古' isn't in known and gets its 'Used' from marketWord. The tests also expect
  // 'constructor' to come back unchanged, so known must not answer with members that objects
  // inherit.
  return known[word as keyof typeof known] ?? marketWord(word)
}
