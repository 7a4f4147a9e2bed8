/*
 * Holds the texts of the service pages in English, simplified Chinese, traditional Chinese and
 * Japanese, and passes them through ownWords so that other modules can read a text by its name
 * alone. The names are grouped by where the texts appear: tabs, filter, notes, cards, the request
 * with its three kinds of service, fees and the detail of an order. Some texts serve two places:
 * baseSplitFee, extraSplitFee and packageDiscard label the rows before ordering as well as those
 * of an existing order, so a new wording shows in both.
 */
import { ownWords } from '@/common/ownWords'

/**
 * Some names are put together or looked up in code, so a search for their plain use can miss them.
 * The kinds photo, split and discard are read here directly by serviceName and with "Short"
 * appended by shortName; a new kind therefore needs both entries, and unknown and unknownShort
 * catch the rest. The text goodsLeft has a {count} mark, placed differently in each sentence,
 * which a new translation must keep. The tests compare several simplified Chinese texts literally,
 * among them 基础分箱费, 总计 and 待支付, so a change there needs a change in the tests.
 */
export const words = ownWords({
  title: { en: 'Value-added services', zh_CN: '增值服务', zh_TW: '增值服務', ja_JP: 'オプションサービス' },

  // Tabs
  available: { en: 'Apply', zh_CN: '服务申请', zh_TW: '申請服務', ja_JP: '申し込み' },
  underWay: { en: 'In progress', zh_CN: '处理中', zh_TW: '處理中', ja_JP: '対応中' },
  history: { en: 'History', zh_CN: '申请记录', zh_TW: '申請紀錄', ja_JP: '申し込み履歴' },

  // Search and filter
  search: { en: 'Search', zh_CN: '搜索', zh_TW: '搜尋', ja_JP: '検索' },
  filterTitle: { en: 'Filter services', zh_CN: '筛选服务', zh_TW: '篩選服務', ja_JP: 'サービスの絞り込み' },
  reset: { en: 'Reset', zh_CN: '重置', zh_TW: '重設', ja_JP: 'リセット' },

  // Notes
  notes: { en: 'Service notes', zh_CN: '服务说明', zh_TW: '服務說明', ja_JP: 'サービスについて' },
  note1: {
    en: 'After you apply, our customer service takes care of it.',
    zh_CN: '提交申请后，将有客服为您跟进处理。',
    zh_TW: '送出申請後，客服將為您跟進處理。',
    ja_JP: 'お申し込み後は、カスタマーサポートが対応します。',
  },
  note2: {
    en: 'To change or withdraw it, please contact online customer service.',
    zh_CN: '如需修改或撤销，请联系在线客服。',
    zh_TW: '如需修改或取消，請聯絡線上客服。',
    ja_JP: '変更や取り消しは、オンラインサポートにご連絡ください。',
  },
  note3: {
    en: 'The latest announcement on the platform holds for all service standards.',
    zh_CN: '具体服务标准以平台最新公告为准。',
    zh_TW: '具體服務標準以平台最新公告為準。',
    ja_JP: 'サービスの基準は、最新のお知らせをご確認ください。',
  },
  understood: { en: 'Got it', zh_CN: '我知道了', zh_TW: '我知道了', ja_JP: 'わかりました' },

  // Kinds
  photo: { en: 'Photo service', zh_CN: '拍照服务', zh_TW: '拍照服務', ja_JP: '写真撮影サービス' },
  split: { en: 'Split service', zh_CN: '分箱服务', zh_TW: '分箱服務', ja_JP: '荷物の分割サービス' },
  discard: { en: 'Discard service', zh_CN: '废弃服务', zh_TW: '棄置服務', ja_JP: '廃棄サービス' },
  unknown: { en: 'Service', zh_CN: '未知服务', zh_TW: '未知服務', ja_JP: 'サービス' },
  photoShort: { en: 'Photos', zh_CN: '拍照', zh_TW: '拍照', ja_JP: '写真撮影' },
  splitShort: { en: 'Split', zh_CN: '分箱', zh_TW: '分箱', ja_JP: '荷物の分割' },
  discardShort: { en: 'Discard', zh_CN: '废弃', zh_TW: '棄置', ja_JP: '廃棄' },
  unknownShort: { en: 'Service', zh_CN: '服务', zh_TW: '服務', ja_JP: 'サービス' },

  // Cards
  apply: { en: 'Apply for service', zh_CN: '申请服务', zh_TW: '申請服務', ja_JP: 'サービスを申し込む' },
  cancel: { en: 'Cancel service', zh_CN: '取消服务', zh_TW: '取消服務', ja_JP: 'サービスの取り消し' },
  details: { en: 'View details', zh_CN: '查看详情', zh_TW: '查看詳情', ja_JP: '詳細を見る' },
  isServingHint: {
    en: 'The warehouse is working on your service with priority. You will be notified when it is done.',
    zh_CN: '您的服务仓库正在加急处理中,在处理完成后,会以通知的方式联系您,请注意查看!',
    zh_TW: '倉庫正在加急處理您的服務，處理完成後會以通知聯絡您，請留意查看！',
    ja_JP: '倉庫で優先的に対応しています。完了しましたら通知でお知らせします。',
  },

  // Request
  chooseKind: {
    en: 'Choose the service',
    zh_CN: '选择服务类型',
    zh_TW: '選擇服務類型',
    ja_JP: 'サービスの種類を選ぶ',
  },
  noOrder: {
    en: 'The package is missing',
    zh_CN: '缺少订单信息',
    zh_TW: '缺少訂單資訊',
    ja_JP: '荷物の情報がありません',
  },
  unreadableOrder: {
    en: 'The package could not be read',
    zh_CN: '订单信息解析失败',
    zh_TW: '無法讀取訂單資訊',
    ja_JP: '荷物の情報を読み込めませんでした',
  },
  submit: {
    en: 'Submit the request',
    zh_CN: '提交服务申请',
    zh_TW: '送出服務申請',
    ja_JP: 'サービスを申し込む',
  },
  submitting: { en: 'Submitting...', zh_CN: '提交中...', zh_TW: '送出中...', ja_JP: '送信中…' },
  submitted: { en: 'Submitted', zh_CN: '提交成功', zh_TW: '送出成功', ja_JP: '申し込みました' },
  chooseService: {
    en: 'Please choose a service',
    zh_CN: '请选择服务',
    zh_TW: '請選擇服務',
    ja_JP: 'サービスを選択してください',
  },
  noFee: {
    en: 'The service is not ready yet. Please try again later',
    zh_CN: '服务配置未加载，请稍候再试',
    zh_TW: '服務設定尚未載入，請稍後再試',
    ja_JP: 'サービスの情報を読み込めていません。しばらくしてからお試しください',
  },

  // Photos
  photoMethod: {
    en: 'Choose the photos',
    zh_CN: '请选拍照方式',
    zh_TW: '請選擇拍照方式',
    ja_JP: '撮影方法を選ぶ',
  },
  singlePhotos: {
    en: 'Photos of single items',
    zh_CN: '单品拍照',
    zh_TW: '單品拍照',
    ja_JP: '商品ごとの写真',
  },
  choosePhotoService: {
    en: 'Please choose a photo service',
    zh_CN: '请选择拍照服务',
    zh_TW: '請選擇拍照服務',
    ja_JP: '写真撮影サービスを選択してください',
  },
  choosePhotoGoods: {
    en: 'Please choose the goods to photograph',
    zh_CN: '请选择需要拍照的商品',
    zh_TW: '請選擇需要拍照的商品',
    ja_JP: '撮影する商品を選択してください',
  },

  // Split
  splitMethod: {
    en: 'Choose how to split',
    zh_CN: '请选分箱方式',
    zh_TW: '請選擇分箱方式',
    ja_JP: '分割方法を選ぶ',
  },
  splitDetails: { en: 'New packages', zh_CN: '分箱明细', zh_TW: '分箱明細', ja_JP: '分割後の荷物' },
  package: { en: 'Package', zh_CN: '包裹', zh_TW: '包裹', ja_JP: '荷物' },
  addPackage: { en: 'Add a package', zh_CN: '新增包裹', zh_TW: '新增包裹', ja_JP: '荷物を追加' },
  baseSplitFee: { en: 'Base split fee', zh_CN: '基础分箱费', zh_TW: '基本分箱費', ja_JP: '基本分割料金' },
  extraSplitFee: {
    en: 'Additional split fee',
    zh_CN: '叠加分箱费',
    zh_TW: '追加分箱費',
    ja_JP: '追加分割料金',
  },
  chooseSplitGoods: {
    en: 'Please choose the goods to split',
    zh_CN: '请选择分箱商品',
    zh_TW: '請選擇分箱商品',
    ja_JP: '分割する商品を選択してください',
  },
  goodsLeft: {
    en: 'Goods not assigned yet: {count}. Please assign them all',
    zh_CN: '还有{count}个商品未分配，请全部分配完毕',
    zh_TW: '還有{count}個商品未分配，請全部分配完畢',
    ja_JP: 'まだ振り分けていない商品が{count}点あります。すべて振り分けてください',
  },

  // Discard
  discardMethod: {
    en: 'Choose how to discard',
    zh_CN: '请选废弃方式',
    zh_TW: '請選擇棄置方式',
    ja_JP: '廃棄方法を選ぶ',
  },
  packageDiscard: { en: 'Discarded package', zh_CN: '包裹废弃', zh_TW: '包裹棄置', ja_JP: '荷物の廃棄' },
  goodsDiscard: { en: 'Discarded goods', zh_CN: '商品废弃', zh_TW: '商品棄置', ja_JP: '商品の廃棄' },

  // Fees
  fees: { en: 'Fees', zh_CN: '费用信息', zh_TW: '費用資訊', ja_JP: '料金' },
  total: { en: 'Total', zh_CN: '总计', zh_TW: '總計', ja_JP: '合計' },
  standards: {
    en: 'View the fee standards',
    zh_CN: '查看收费标准',
    zh_TW: '查看收費標準',
    ja_JP: '料金基準を見る',
  },

  // Detail
  done: {
    en: 'Service completed',
    zh_CN: '服务已完成',
    zh_TW: '服務已完成',
    ja_JP: 'サービスが完了しました',
  },
  doneHint: {
    en: 'The service is completed. Thank you for using Selvane!',
    zh_CN: '服务已完成,感谢您对Selvane服务的支持!',
    zh_TW: '服務已完成，感謝您對Selvane服務的支持！',
    ja_JP: 'サービスが完了しました。Selvaneをご利用いただきありがとうございます。',
  },
  open: { en: 'Service in progress', zh_CN: '服务处理中', zh_TW: '服務處理中', ja_JP: '対応中です' },
  openHint: {
    en: 'Your request has been submitted and is being processed. Please be patient...',
    zh_CN: '您的服务申请已提交，正在处理中，请耐心等待...',
    zh_TW: '您的服務申請已送出，正在處理中，請耐心等候...',
    ja_JP: 'お申し込みを受け付け、対応を進めています。しばらくお待ちください…',
  },
  unpaid: { en: 'Awaiting payment', zh_CN: '待支付', zh_TW: '待付款', ja_JP: 'お支払い待ち' },
  unpaidHint: {
    en: 'Please pay to start the service',
    zh_CN: '请完成支付以开始服务',
    zh_TW: '請完成付款以開始服務',
    ja_JP: 'お支払いが完了すると、サービスを開始します',
  },
  packageInfo: { en: 'Package', zh_CN: '订单包裹信息', zh_TW: '訂單包裹資訊', ja_JP: '荷物の情報' },
  serviceInfo: { en: 'Services', zh_CN: '增值服务明细', zh_TW: '增值服務明細', ja_JP: 'サービスの内訳' },
  photos: { en: 'View photos', zh_CN: '看返图', zh_TW: '查看照片', ja_JP: '写真を見る' },
  noPhotos: {
    en: 'There are no photos yet',
    zh_CN: '暂无照片',
    zh_TW: '尚無照片',
    ja_JP: '写真はまだありません',
  },
  packageNumber: { en: 'Package number', zh_CN: '包裹编号', zh_TW: '包裹編號', ja_JP: '荷物番号' },
  sizeWeight: { en: 'Volumetric weight', zh_CN: '体积重', zh_TW: '體積重', ja_JP: '容積重量' },
  payment: { en: 'Payment', zh_CN: '支付信息', zh_TW: '付款資訊', ja_JP: 'お支払い' },
  payWay: { en: 'Payment method', zh_CN: '支付方式', zh_TW: '付款方式', ja_JP: 'お支払い方法' },
  serialNumber: { en: 'Payment serial number', zh_CN: '支付流水号', zh_TW: '付款流水號', ja_JP: '決済番号' },
  payTime: { en: 'Payment time', zh_CN: '支付时间', zh_TW: '付款時間', ja_JP: 'お支払い日時' },
  orderInfo: { en: 'Service order', zh_CN: '服务单详情', zh_TW: '服務單詳情', ja_JP: 'お申し込み内容' },
  orderNumber: { en: 'Service order number', zh_CN: '服务单号', zh_TW: '服務單號', ja_JP: '申し込み番号' },
  appliedAt: { en: 'Requested at', zh_CN: '申请时间', zh_TW: '申請時間', ja_JP: '申し込み日時' },
  kind: { en: 'Service type', zh_CN: '服务类型', zh_TW: '服務類型', ja_JP: 'サービスの種類' },
  copied: { en: 'Copied', zh_CN: '已复制', zh_TW: '已複製', ja_JP: 'コピーしました' },
  weChat: { en: 'WeChat Pay', zh_CN: '微信支付', zh_TW: '微信支付', ja_JP: 'WeChat Pay' },
  aliPay: { en: 'Alipay', zh_CN: '支付宝', zh_TW: '支付寶', ja_JP: 'Alipay' },
  balance: { en: 'Balance', zh_CN: '余额支付', zh_TW: '餘額付款', ja_JP: '残高' },
  otherWay: { en: 'Other', zh_CN: '其他', zh_TW: '其他', ja_JP: 'その他' },
  unknownWay: { en: 'Unknown', zh_CN: '未知', zh_TW: '未知', ja_JP: '不明' },
})
