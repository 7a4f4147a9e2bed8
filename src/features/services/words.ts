import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  title: ['增值服务', '加值服務', 'Value-added services', 'オプションサービス'],

  // Tabs
  available: ['服务申请', '申請服務', 'Apply', '申し込み'],
  underWay: ['处理中', '處理中', 'In progress', '対応中'],
  history: ['申请记录', '申請紀錄', 'History', '申し込み履歴'],

  // Search and filter
  search: ['搜索', '搜尋', 'Search', '検索'],
  filter: ['筛选', '篩選', 'Filter', '絞り込み'],
  filterTitle: ['筛选服务', '篩選服務', 'Filter services', 'サービスの絞り込み'],
  reset: ['重置', '重設', 'Reset', 'リセット'],
  confirm: ['确认', '確認', 'Confirm', '確定'],

  // Notes
  notes: ['服务说明', '服務說明', 'Service notes', 'サービスについて'],
  note1: [
    '提交申请后，将有客服为您跟进处理。',
    '送出申請後，客服將為您跟進處理。',
    'After you apply, our customer service takes care of it.',
    'お申し込み後は、カスタマーサポートが対応します。',
  ],
  note2: [
    '如需修改或撤销，请联系在线客服。',
    '如需修改或取消，請聯絡線上客服。',
    'To change or withdraw it, please contact online customer service.',
    '変更や取り消しは、オンラインサポートにご連絡ください。',
  ],
  note3: [
    '具体服务标准以平台最新公告为准。',
    '具體服務標準以平台最新公告為準。',
    'The latest announcement on the platform holds for all service standards.',
    'サービスの基準は、最新のお知らせをご確認ください。',
  ],
  understood: ['我知道了', '我知道了', 'Got it', 'わかりました'],

  // Kinds
  photo: ['拍照服务', '拍照服務', 'Photo service', '写真撮影サービス'],
  split: ['分箱服务', '分箱服務', 'Split service', '荷物の分割サービス'],
  discard: ['废弃服务', '棄置服務', 'Discard service', '廃棄サービス'],
  unknown: ['未知服务', '未知服務', 'Service', 'サービス'],
  photoShort: ['拍照', '拍照', 'Photos', '写真撮影'],
  splitShort: ['分箱', '分箱', 'Split', '荷物の分割'],
  discardShort: ['废弃', '棄置', 'Discard', '廃棄'],
  unknownShort: ['服务', '服務', 'Service', 'サービス'],

  // Cards
  apply: ['申请服务', '申請服務', 'Apply for service', 'サービスを申し込む'],
  cancel: ['取消服务', '取消服務', 'Cancel service', 'サービスの取り消し'],
  help: ['联系客服', '聯絡客服', 'Contact customer service', 'サポートに連絡'],
  details: ['查看详情', '查看詳情', 'View details', '詳細を見る'],
  isServing: ['服务处理中', '服務處理中', 'Service in progress', '対応中です'],
  isServingHint: [
    '您的服务仓库正在加急处理中,在处理完成后,会以通知的方式联系您,请注意查看!',
    '倉庫正在加急處理您的服務，處理完成後會以通知聯絡您，請留意查看！',
    'The warehouse is working on your service with priority. You will be notified when it is done.',
    '倉庫で優先的に対応しています。完了しましたら通知でお知らせします。',
  ],

  // Request
  chooseKind: ['选择服务类型', '選擇服務類型', 'Choose the service', 'サービスの種類を選ぶ'],
  noOrder: ['缺少订单信息', '缺少訂單資訊', 'The package is missing', '荷物の情報がありません'],
  unreadableOrder: [
    '订单信息解析失败',
    '無法讀取訂單資訊',
    'The package could not be read',
    '荷物の情報を読み込めませんでした',
  ],
  submit: ['提交服务申请', '送出服務申請', 'Submit the request', 'サービスを申し込む'],
  submitting: ['提交中...', '送出中...', 'Submitting...', '送信中…'],
  submitted: ['提交成功', '送出成功', 'Submitted', '申し込みました'],
  chooseService: ['请选择服务', '請選擇服務', 'Please choose a service', 'サービスを選択してください'],
  noFee: [
    '服务配置未加载，请稍候再试',
    '服務設定尚未載入，請稍後再試',
    'The service is not ready yet. Please try again later',
    'サービスの情報を読み込めていません。しばらくしてからお試しください',
  ],

  // Photos
  photoMethod: ['请选拍照方式', '請選擇拍照方式', 'Choose the photos', '撮影方法を選ぶ'],
  singlePhotos: ['单品拍照', '單品拍照', 'Photos of single items', '商品ごとの写真'],
  choosePhotoService: [
    '请选择拍照服务',
    '請選擇拍照服務',
    'Please choose a photo service',
    '写真撮影サービスを選択してください',
  ],
  choosePhotoGoods: [
    '请选择需要拍照的商品',
    '請選擇需要拍照的商品',
    'Please choose the goods to photograph',
    '撮影する商品を選択してください',
  ],

  // Split
  splitMethod: ['请选分箱方式', '請選擇分箱方式', 'Choose how to split', '分割方法を選ぶ'],
  splitDetails: ['分箱明细', '分箱明細', 'New packages', '分割後の荷物'],
  package: ['包裹', '包裹', 'Package', '荷物'],
  addPackage: ['新增包裹', '新增包裹', 'Add a package', '荷物を追加'],
  baseSplitFee: ['基础分箱费', '基本分箱費', 'Base split fee', '基本分割料金'],
  extraSplitFee: ['叠加分箱费', '追加分箱費', 'Additional split fee', '追加分割料金'],
  chooseSplitGoods: [
    '请选择分箱商品',
    '請選擇分箱商品',
    'Please choose the goods to split',
    '分割する商品を選択してください',
  ],
  goodsLeft: [
    '还有{count}个商品未分配，请全部分配完毕',
    '還有{count}個商品未分配，請全部分配完畢',
    'Goods not assigned yet: {count}. Please assign them all',
    'まだ振り分けていない商品が{count}点あります。すべて振り分けてください',
  ],

  // Discard
  discardMethod: ['请选废弃方式', '請選擇棄置方式', 'Choose how to discard', '廃棄方法を選ぶ'],
  packageDiscard: ['包裹废弃', '包裹棄置', 'Discarded package', '荷物の廃棄'],
  goodsDiscard: ['商品废弃', '商品棄置', 'Discarded goods', '商品の廃棄'],

  // Fees
  fees: ['费用信息', '費用資訊', 'Fees', '料金'],
  total: ['总计', '總計', 'Total', '合計'],
  standards: ['查看收费标准', '查看收費標準', 'View the fee standards', '料金基準を見る'],

  // Detail
  done: ['服务已完成', '服務已完成', 'Service completed', 'サービスが完了しました'],
  doneHint: [
    '服务已完成,感谢您对Selvane服务的支持!',
    '服務已完成，感謝您對Selvane服務的支持！',
    'The service is completed. Thank you for using Selvane!',
    'サービスが完了しました。Selvaneをご利用いただきありがとうございます。',
  ],
  open: ['服务处理中', '服務處理中', 'Service in progress', '対応中です'],
  openHint: [
    '您的服务申请已提交，正在处理中，请耐心等待...',
    '您的服務申請已送出，正在處理中，請耐心等候...',
    'Your request has been submitted and is being processed. Please be patient...',
    'お申し込みを受け付け、対応を進めています。しばらくお待ちください…',
  ],
  unpaid: ['待支付', '待付款', 'Awaiting payment', 'お支払い待ち'],
  unpaidHint: [
    '请完成支付以开始服务',
    '請完成付款以開始服務',
    'Please pay to start the service',
    'お支払いが完了すると、サービスを開始します',
  ],
  packageInfo: ['订单包裹信息', '訂單包裹資訊', 'Package', '荷物の情報'],
  serviceInfo: ['增值服务明细', '加值服務明細', 'Services', 'サービスの内訳'],
  photos: ['看返图', '查看照片', 'View photos', '写真を見る'],
  noPhotos: ['暂无照片', '尚無照片', 'There are no photos yet', '写真はまだありません'],
  packageNumber: ['包裹编号', '包裹編號', 'Package number', '荷物番号'],
  weight: ['重量', '重量', 'Weight', '重量'],
  sizeWeight: ['体积重', '材積重', 'Volumetric weight', '容積重量'],
  payment: ['支付信息', '付款資訊', 'Payment', 'お支払い'],
  payWay: ['支付方式', '付款方式', 'Payment method', 'お支払い方法'],
  serialNumber: ['支付流水号', '付款流水號', 'Payment serial number', '決済番号'],
  payTime: ['支付时间', '付款時間', 'Payment time', 'お支払い日時'],
  orderInfo: ['服务单详情', '服務單詳情', 'Service order', 'お申し込み内容'],
  orderNumber: ['服务单号', '服務單號', 'Service order number', '申し込み番号'],
  appliedAt: ['申请时间', '申請時間', 'Requested at', '申し込み日時'],
  kind: ['服务类型', '服務類型', 'Service type', 'サービスの種類'],
  copied: ['已复制', '已複製', 'Copied', 'コピーしました'],
  weChat: ['微信支付', '微信支付', 'WeChat Pay', 'WeChat Pay'],
  aliPay: ['支付宝', '支付寶', 'Alipay', 'Alipay'],
  balance: ['余额支付', '餘額付款', 'Balance', '残高'],
  otherWay: ['其他', '其他', 'Other', 'その他'],
  unknownWay: ['未知', '未知', 'Unknown', '不明'],
})
