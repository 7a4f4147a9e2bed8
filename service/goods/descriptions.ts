/*
 * Composes the HTML description of a product from fixed texts, in Japanese. `describe` chooses one
 * text by the group of the category and one by the condition, and sets the common greeting,
 * headings and farewell around them. `descriptionWords` exports the same texts with their
 * translations, so a sentence that is added to the description has to be listed there as well to
 * keep the two in step.
 */
import type { Words } from '../texts'
import { groupOf } from './categories'
import type { Condition } from './table'

/** What sellers write about goods of a kind, by the group of its category. */
const kinds: Record<number, Words> = {
  1: [
    'It stood on a shelf behind glass, away from the sun. All parts and accessories in the pictures belong to it.',
    '一直放在玻璃柜中，避免阳光直射。图片中的部件和配件全部包含在内。',
    'ガラスケースの中で、日の当たらない場所に飾っていました。写真の付属品はすべてお付けします。',
  ],
  2: [
    'We tried every function before listing it. It runs on 100 V or on the batteries named in the manual.',
    '上架前已逐一测试各项功能。使用100V电源或说明书所示电池。',
    '出品前にすべての機能を確認しました。電源は100V、または説明書に記載の電池です。',
  ],
  3: [
    'Measured lying flat; please allow for one or two centimetres. Kept in a home without pets or smokers.',
    '平铺测量，可能有1至2厘米误差。家中无宠物、无人吸烟。',
    '平置きで採寸しています。1～2cmの誤差はご了承ください。ペット・喫煙者のいない家で保管しました。',
  ],
  4: [
    'Complete, as in the pictures: nothing is missing. It travels in a waterproof sleeve between two boards.',
    '如图所示，完整无缺件。装入防水袋，并用硬纸板夹好后发货。',
    '写真のとおりで、欠品はありません。防水袋に入れ、厚紙で挟んで発送します。',
  ],
  5: [
    'Made by hand, so each piece differs a little in colour and size. Wipe it with a soft, damp cloth.',
    '手工制作，每件的颜色和尺寸略有不同。请用柔软的湿布擦拭。',
    '手作りのため、色や大きさに個体差があります。やわらかい湿った布で拭いてください。',
  ],
  6: [
    'Ready to use. We tightened all screws and cleaned it; the case shows some scratches.',
    '可直接使用。所有螺丝已紧固并做过清洁，外盒有少许划痕。',
    'すぐにお使いいただけます。ねじの増し締めと清掃をしました。ケースに小傷があります。',
  ],
  7: [
    'Best before at least 60 days after dispatch. Keep it in a cool, dry place.',
    '发货时保质期至少剩余60天。请存放于阴凉干燥处。',
    '賞味期限は発送から60日以上あります。涼しく乾いた場所で保存してください。',
  ],
  8: [
    'Unscented and free of colourants. Please test it on a small patch of skin first.',
    '无香料，无色素。请先在小块皮肤上试用。',
    '無香料・無着色です。はじめに目立たない部分でお試しください。',
  ],
}

/**
 * The type asks for a text for each condition, so a new condition doesn't compile until it has one
 * here.
 */
const conditions: Record<Condition, Words> = {
  新品: ['New and unopened.', '全新未拆封。', '新品・未開封です。'],
  新古: ['Nearly new: opened once, never used.', '近乎全新：仅拆封，未使用。', '開封のみの未使用品です。'],
  中古: [
    'Used, with the small traces that its age brings. Please look at all pictures.',
    '二手商品，有与年代相符的细微痕迹。请查看所有图片。',
    '中古品です。年代相応の小傷があります。写真をすべてご確認ください。',
  ],
  予約: [
    'Not released yet. It is sent on the day of its release.',
    '尚未发售，将于发售日发货。',
    '発売前の商品です。発売日に発送します。',
  ],
}

const greeting: Words = ['Thank you for looking.', '感谢您的浏览。', 'ご覧いただきありがとうございます。']
const farewell: Words = [
  'It travels well packed and padded.',
  '妥善包装并加缓冲材料后寄出。',
  '緩衝材を入れ、丁寧に梱包して発送します。',
]
/**
 * `describe` takes these apart by position, so their order matters, although the description
 * itself shows the details before the condition.
 */
const headings: Words[] = [
  ['Condition', '商品状态', '商品の状態'],
  ['Details', '详细说明', '商品の説明'],
  ['Shipping', '发货', '発送について'],
]

export const descriptionWords: Words[] = [
  ...Object.values(kinds),
  ...Object.values(conditions),
  greeting,
  farewell,
  ...headings,
]

/**
 * Words are ordered English, Chinese, Japanese; the first two are skipped.
 */
const japanese = ([, , text]: Words) => text

/** The description of goods, as their seller wrote it. */
export function describe(category: number, condition: Condition, picture: string): string {
  const [state, details, shipping] = headings.map(japanese)
  // The category must have three digits: 201 gives group 2, while 10101 would give 101, for which
  // `kinds` has no text.
  return [
    `<p>${japanese(greeting)}</p>`,
    `<h3>■ ${details}</h3><p>${japanese(kinds[groupOf(category)])}</p>`,
    `<p><img src="${picture}" alt=""></p>`,
    `<h3>■ ${state}</h3><p>${japanese(conditions[condition])}</p>`,
    `<h3>■ ${shipping}</h3><p>${japanese(farewell)}</p>`,
  ].join('')
}
