/** The condition as a card says it: new, nearly new, used, to be released. */
export type Condition = '新品' | '新古' | '中古' | '予約'

/** Number, site, picture, yen, condition, then the title in Japanese, English and Chinese; last the price before a discount. */
type Row = [
  id: number,
  site: number,
  art: string,
  yen: number,
  condition: Condition,
  ja: string,
  en: string,
  zh: string,
  was?: number,
]

/** The goods by category. Sites: see `sites.ts`. */
// prettier-ignore
export const goodsByCategory: Record<number, Row[]> = {
  // Figures
  101: [
    [10101, 1, 't-rex', 6600, '新品', 'ソフビ怪獣 復刻版 緑クリア成形 23cm', 'Soft vinyl monster, reissue, clear green, 23 cm', '软胶怪兽 复刻版 透明绿 23cm'],
    [10102, 2, 'robot', 18700, '中古', '変形ロボ 復刻DX 合金 箱・説明書付き', 'Transforming robot DX, die-cast, with box and manual', '变形机器人 复刻DX 合金 带盒和说明书'],
    [10103, 3, 'sauropod', 3200, '中古', '恐竜フィギュア ブラキオサウルス 30cm 台座付き', 'Brachiosaurus figure, 30 cm, with stand', '恐龙模型 腕龙 30cm 带底座'],
    [10104, 3, 'japanese-dolls', 45000, '中古', '雛人形 親王飾り 木目込み 屏風・雪洞付き', 'Hina dolls, emperor and empress, with screen and lanterns', '雏人形 天皇皇后 木目込 带屏风和灯笼'],
    [10105, 6, 'alien-monster', 1650, '予約', 'ドット侵略者 アクリルスタンド 全8種コンプリート', 'Pixel invaders acrylic stands, complete set of 8', '像素入侵者 亚克力立牌 全8种'],
    [10106, 2, 'ghost', 2480, '新古', '光るおばけ ソフビ 蓄光カラー 15cm', 'Glowing ghost, soft vinyl, 15 cm', '夜光小幽灵 软胶 15cm', 3100],
    [10107, 3, 'goblin', 9800, '中古', '天狗面 木彫り 壁掛け 昭和期 民芸品', 'Tengu mask, carved wood, Showa-era folk craft', '天狗面具 木雕 壁挂 昭和时期民艺品'],
    [10108, 1, 'dragon', 12800, '新品', '龍神 可動フィギュア 全高25cm 彩色済み完成品', 'Dragon god, articulated figure, 25 cm, painted', '龙神 可动手办 全高25cm 涂装完成品'],
    [10109, 153, 'nesting-dolls', 3960, '新品', 'こけし風マトリョーシカ 5個組 手描き', 'Kokeshi-style nesting dolls, set of 5, hand-painted', '小芥子风套娃 5件套 手绘'],
  ],
  // Plush toys
  102: [
    [10201, 1, 'teddy-bear', 4980, '新品', 'くまのぬいぐるみ Mサイズ 洗える ギフト箱入り', 'Teddy bear, size M, washable, in a gift box', '小熊毛绒玩具 M号 可水洗 礼盒装'],
    [10202, 3, 'penguin', 1800, '中古', '皇帝ペンギン ぬいぐるみ 水族館限定 タグ付き', 'Emperor penguin plush, aquarium exclusive, with tag', '帝企鹅毛绒玩具 水族馆限定 带吊牌'],
    [10203, 102, 'otter', 2200, '新品', 'コツメカワウソ もちもちクッション 40cm', 'Otter cushion, soft and squishy, 40 cm', '小爪水獭 软糯抱枕 40cm'],
    [10204, 2, 'octopus', 1280, '新古', 'たこのぬいぐるみ リバーシブル 2色', 'Octopus plush, reversible, two colours', '章鱼毛绒玩具 双面翻转 两色'],
    [10205, 153, 'seal', 3300, '新品', 'ごまふあざらし 抱き枕 60cm 国内縫製', 'Spotted seal body pillow, 60 cm, sewn in Japan', '斑海豹抱枕 60cm 日本缝制', 3960],
  ],
  // Games and cards
  103: [
    [10301, 2, 'video-game', 7980, '中古', 'ゲームコントローラー 純正 パープル 動作品', 'Game controller, original, purple, working', '游戏手柄 原装 紫色 功能正常'],
    [10302, 3, 'joystick', 5500, '中古', 'レトロ ジョイスティック 8ビット機用 清掃済み', 'Retro joystick for 8-bit consoles, cleaned', '复古摇杆 8位机用 已清洁'],
    [10303, 1, 'flower-playing-cards', 2640, '新品', '花札 黒 桐箱入り 職人手貼り', 'Hanafuda cards, black, in a paulownia box', '花札 黑 桐木盒装 手工裱糊'],
    [10304, 7, 'joker', 28800, '中古', 'トレーディングカード ホログラム 初期版 美品', 'Trading card, holographic, first edition, very good', '集换式卡牌 全息 初版 品相佳'],
    [10305, 7, 'mahjong-red-dragon', 4200, '新古', '麻雀牌 竹背 手彫り 専用ケース付き', 'Mahjong tiles, bamboo-backed, hand-carved, with case', '麻将牌 竹背 手工雕刻 带专用盒'],
    [10306, 1, 'puzzle-piece', 1980, '新品', 'ジグソーパズル 1000ピース 富嶽三十六景', 'Jigsaw puzzle, 1000 pieces, views of Mount Fuji', '拼图 1000片 富岳三十六景'],
    [10307, 2, 'game-die', 980, '新品', 'ダイス 7個セット 天然石 瑪瑙', 'Dice, set of 7, natural agate', '骰子 7颗套装 天然玛瑙'],
    [10308, 3, 'yo-yo', 1500, '中古', 'ハイパーヨーヨー 90年代 当時物 紐新品', 'Yo-yo from the nineties, with new string', '90年代溜溜球 当年原物 新绳'],
    [10309, 1, 'water-pistol', 8900, '新品', '電動エアガン 18歳以上用 バッテリー付き', 'Electric airsoft gun for adults, with battery', '电动气枪 18岁以上 带电池'],
  ],
  // Cameras
  201: [
    [20101, 1, 'camera', 32800, '新品', '35mmフィルムカメラ 50mmレンズ付き', '35 mm film camera with 50 mm lens', '35mm胶片相机 附50mm镜头'],
    [20102, 3, 'film-projector', 12800, '中古', '昭和レトロ 8mm映写機 動作確認済み', 'Showa-era 8 mm film projector, tested', '昭和复古 8mm放映机 已确认可用'],
    [20103, 2, 'camera-with-flash', 15400, '中古', 'コンパクトカメラ 単焦点 フラッシュ内蔵 整備済み', 'Compact camera, fixed lens, built-in flash, serviced', '便携相机 定焦 内置闪光灯 已保养', 18200],
    [20104, 3, 'video-camera', 8900, '中古', '8ミリビデオカメラ 充電器・バッグ付き', '8 mm video camera with charger and bag', '8毫米摄像机 带充电器和包'],
    [20105, 125, 'movie-camera', 24000, '中古', '16mmシネカメラ ゼンマイ式 革ケース付き', '16 mm cine camera, spring-driven, with leather case', '16mm电影摄影机 发条式 带皮套'],
    [20106, 4, 'film-frames', 1980, '新古', '35mmカラーフィルム 36枚撮り 3本セット 期限内', '35 mm colour film, 36 exposures, 3 rolls', '35mm彩色胶卷 36张 3卷装 保质期内'],
  ],
  // Audio and video
  202: [
    [20201, 1, 'headphone', 19800, '新品', '密閉型ヘッドホン ハイレゾ対応 折りたたみ', 'Closed-back headphones, high resolution, foldable', '封闭式耳机 支持高解析度 可折叠', 24750],
    [20202, 3, 'radio', 4300, '中古', 'トランジスタラジオ 木目調 昭和40年代 受信確認済み', 'Transistor radio, wood finish, 1960s, tested', '晶体管收音机 木纹 昭和40年代 可正常收听'],
    [20203, 2, 'television', 22000, '中古', 'ブラウン管テレビ 14型 レトロゲーム用 リモコン付き', 'CRT television, 14 inches, for retro games, with remote', '显像管电视 14寸 复古游戏用 带遥控器'],
    [20204, 125, 'studio-microphone', 38000, '中古', 'コンデンサーマイク 放送局仕様 ショックマウント付き', 'Condenser microphone, broadcast model, with shock mount', '电容麦克风 广播级 带防震架'],
    [20205, 3, 'telephone', 6800, '中古', '赤電話 ダイヤル式 昭和レトロ 清掃済み', 'Red rotary telephone, Showa era, cleaned', '红色拨盘电话 昭和复古 已清洁'],
    [20206, 2, 'videocassette', 1200, '中古', 'VHS 特撮映画 劇場版 全3巻セット', 'VHS, special-effects films, set of 3', 'VHS 特摄电影 剧场版 全3卷'],
  ],
  // Computers
  203: [
    [20301, 1, 'keyboard', 14300, '新品', 'メカニカルキーボード 日本語配列 静音赤軸', 'Mechanical keyboard, Japanese layout, silent red switches', '机械键盘 日文布局 静音红轴'],
    [20302, 1, 'computer-mouse', 3980, '新品', '静音ワイヤレスマウス 小型 充電式', 'Silent wireless mouse, small, rechargeable', '静音无线鼠标 小型 充电式'],
    [20303, 2, 'floppy-disk', 3400, '中古', 'PCゲーム 5インチ版 箱・マニュアル完備', 'PC game on floppy disks, complete with box and manual', 'PC游戏 软盘版 盒子说明书齐全'],
    [20304, 4, 'pager', 2500, '中古', 'ポケベル 90年代 スケルトン インテリアに', 'Pager from the nineties, transparent case, for display', '90年代寻呼机 透明外壳 装饰用'],
    [20305, 1, 'battery', 3480, '新品', 'モバイルバッテリー 20000mAh 急速充電', 'Power bank, 20,000 mAh, fast charging', '移动电源 20000mAh 快充'],
    [20306, 3, 'mobile-phone', 24800, '中古', 'スマートフォン 128GB SIMフリー 画面きれい', 'Smartphone, 128 GB, unlocked, clean screen', '智能手机 128GB 无锁 屏幕完好'],
  ],
  // Clothes
  301: [
    [30101, 1, 'kimono', 24200, '新品', '浴衣 3点セット 綿100% 藍染め朝顔柄', 'Yukata set of 3, cotton, indigo morning glories', '浴衣3件套 纯棉 蓝染牵牛花'],
    [30102, 5, 'coat', 18700, '新品', 'ウールブレンド ステンカラーコート', 'Wool-blend coat with soutien collar', '羊毛混纺 翻领大衣', 26400],
    [30103, 5, 't-shirt', 3190, '新品', 'ヘビーウェイト Tシャツ 吊り編み', 'Heavyweight T-shirt, loopwheel cotton', '重磅T恤 吊编棉'],
    [30104, 3, 'jeans', 16500, '中古', 'セルビッチデニム W32 岡山製 色落ち良好', 'Selvedge jeans, W32, made in Okayama, fine fading', '赤耳牛仔裤 W32 冈山产 落色漂亮'],
    [30105, 4, 'scarf', 4800, '新古', 'カシミヤ マフラー 未使用 タグ付き', 'Cashmere scarf, unused, with tag', '羊绒围巾 未使用 带吊牌'],
    [30106, 8, 'socks', 1320, '新品', 'ベビーソックス 3足組 13-15cm 日本製', 'Baby socks, 3 pairs, 13 to 15 cm, made in Japan', '婴儿袜 3双装 13-15cm 日本制'],
    [30107, 5, 'dress', 12100, '新品', 'リネン混 ワンピース 五分袖', 'Linen-blend dress, half sleeves', '亚麻混纺连衣裙 五分袖'],
    [30108, 102, 'martial-arts-uniform', 8800, '新品', '空手着 上下帯付き 11号帆布 刺繍可', 'Karate uniform with belt, canvas', '空手道服 上下装带腰带 帆布'],
    [30109, 153, 'gloves', 2970, '新品', '鹿革手袋 手縫い 裏起毛', 'Deerskin gloves, hand-sewn, lined', '鹿皮手套 手工缝制 内里起绒'],
  ],
  // Shoes
  302: [
    [30201, 1, 'running-shoe', 11800, '新品', 'ランニングシューズ 軽量 幅広 反発ソール', 'Running shoes, light, wide, responsive sole', '跑鞋 轻量 宽楦 回弹鞋底', 13900],
    [30202, 3, 'hiking-boot', 9600, '中古', '登山靴 ゴアテックス 26.5cm 使用3回', 'Hiking boots, waterproof, 26.5 cm, worn 3 times', '登山靴 防水 26.5cm 使用3次'],
    [30203, 5, 'high-heeled-shoe', 8250, '新品', 'ポインテッドパンプス 7cmヒール 痛くない', 'Pointed pumps, 7 cm heel, comfortable', '尖头高跟鞋 7cm 不磨脚'],
    [30204, 3, 'thong-sandal', 3600, '新古', '雪駄 畳表 鹿革鼻緒 26cm', 'Setta sandals, tatami sole, deerskin straps, 26 cm', '雪驮 草编鞋面 鹿皮鞋带 26cm'],
    [30205, 8, 'mans-shoe', 7150, '新品', 'キッズ ファーストシューズ 12.5cm 箱付き', 'First shoes for children, 12.5 cm, with box', '幼儿学步鞋 12.5cm 带盒'],
  ],
  // Bags and accessories
  303: [
    [30301, 3, 'handbag', 21000, '中古', 'レザーハンドバッグ 一枚革 ヴィンテージ', 'Leather handbag, single hide, vintage', '真皮手提包 整张皮 古董'],
    [30302, 8, 'backpack', 9900, '新品', 'キッズリュック 保育園 名札付き 撥水', 'Backpack for children, water-repellent, with name tag', '儿童双肩包 带名牌 防泼水'],
    [30303, 125, 'watch', 52000, '中古', '機械式腕時計 手巻き 1960年代 オーバーホール済み', 'Mechanical watch, hand-wound, 1960s, overhauled', '机械腕表 手动上链 1960年代 已保养'],
    [30304, 1, 'folding-hand-fan', 2750, '新品', '京扇子 桜 木箱入り', 'Kyoto folding fan, cherry blossom, in a wooden box', '京扇 樱花 木盒装'],
    [30305, 5, 'sunglasses', 7480, '新品', '鯖江製サングラス 偏光レンズ', 'Sunglasses from Sabae, polarised', '鲭江产太阳镜 偏光镜片'],
    [30306, 3, 'ring', 14800, '中古', 'シルバーリング 唐草彫り 15号 刻印あり', 'Silver ring, engraved arabesque, size 15', '银戒指 唐草雕刻 15号 有刻印'],
    [30307, 4, 'purse', 2300, '中古', 'がま口財布 西陣織 未使用に近い', 'Clasp purse, Nishijin silk, like new', '口金钱包 西阵织 近乎未使用'],
    [30308, 153, 'closed-umbrella', 6380, '新品', '甲州織 長傘 16本骨 晴雨兼用', 'Umbrella, Koshu weave, 16 ribs, for rain and sun', '甲州织长柄伞 16骨 晴雨两用'],
    [30309, 3, 'crystal-ball', 6200, '中古', '水晶玉 天然 60mm 台座付き', 'Crystal ball, natural, 60 mm, with stand', '水晶球 天然 60mm 带底座'],
    [30310, 3, 'mirror', 2400, '中古', '手鏡 べっ甲調 昭和レトロ', 'Hand mirror, tortoiseshell look, Showa era', '手镜 玳瑁风 昭和复古'],
    [30311, 1, 'gem-stone', 1280000, '新品', '一粒ダイヤ ネックレス 1.0ct 鑑定書付き', 'Diamond necklace, 1.0 ct, with certificate', '单钻项链 1.0克拉 带鉴定书'],
  ],
  // Books
  401: [
    [40101, 10, 'books', 4500, '中古', '古典文学全集 全12巻 函付き 月報揃い', 'Collected classics, 12 volumes, in slipcases', '古典文学全集 全12卷 带函套'],
    [40102, 2, 'open-book', 2980, '中古', '設定資料集 初版 帯付き', 'Art and design works, first edition, with band', '设定资料集 初版 带腰封'],
    [40103, 10, 'map-of-japan', 3800, '中古', '日本全国古地図 復刻版 筒入り', 'Old map of Japan, reprint, in a tube', '日本全国古地图 复刻版 筒装'],
    [40104, 1, 'notebook-with-decorative-cover', 1540, '新品', '和綴じノート 千代紙 A5', 'Japanese-bound notebook, chiyogami paper, A5', '和式线装笔记本 千代纸 A5'],
    [40105, 10, 'scroll', 16000, '中古', '掛軸 山水図 絹本 共箱', 'Hanging scroll, landscape on silk, with box', '挂轴 山水图 绢本 带原盒'],
    [40106, 6, 'closed-book', 3300, '予約', '画集 限定版 描き下ろしケース入り', 'Illustration book, limited edition, in a new case', '画集 限定版 特绘收纳盒'],
    [40107, 3, 'blue-book', 1200, '中古', '文庫本 名作ミステリー 10冊セット', 'Classic mysteries, paperbacks, set of 10', '文库本 经典推理 10册套装'],
    [40108, 3, 'orange-book', 2400, '中古', '料理本 家庭の和食 3冊まとめ売り', 'Japanese home cooking, 3 books', '料理书 家常日餐 3册合售'],
    [40109, 3, 'ledger', 1900, '新古', '御朱印帳 西陣織 未使用', 'Temple seal book, Nishijin silk, unused', '御朱印帐 西阵织 未使用'],
    [40110, 3, 'newspaper', 3500, '中古', '昭和の新聞 復刻 縮刷版 函付き', 'Showa-era newspapers, reprint, in a slipcase', '昭和报纸 复刻 缩印版 带函套'],
  ],
  // Music and films
  402: [
    [40201, 2, 'optical-disk', 2860, '中古', 'シティポップ名盤 CD 紙ジャケット リマスター', 'City pop classic, CD, paper sleeve, remastered', '城市流行名盘 CD 纸套 重制版', 3300],
    [40202, 6, 'dvd', 8580, '予約', 'TVアニメ Blu-ray BOX 初回生産限定', 'TV animation Blu-ray box, first limited edition', 'TV动画 蓝光盒装 首批限定'],
    [40203, 10, 'musical-score', 1100, '中古', 'ピアノ楽譜 映画音楽集 書き込みなし', 'Piano score, film music, no markings', '钢琴乐谱 电影音乐集 无笔记'],
    [40204, 3, 'musical-notes', 2700, '中古', 'アニソン CD 20枚 まとめ売り 帯付き', 'Anime songs, 20 CDs, with bands', '动漫歌曲 CD 20张合售 带侧标'],
  ],
  // Stationery
  403: [
    [40301, 1, 'fountain-pen', 13200, '新品', '万年筆 14金ペン先 細字 コンバーター付き', 'Fountain pen, 14 k nib, fine, with converter', '钢笔 14K金笔尖 细字 带吸墨器'],
    [40302, 3, 'abacus', 3900, '中古', 'そろばん 播州 23桁 樺玉', 'Abacus from Banshu, 23 rods, birch beads', '播州算盘 23档 桦木珠'],
    [40303, 102, 'artist-palette', 5720, '新品', '透明水彩 24色 陶器パレットセット', 'Watercolours, 24 colours, with ceramic palette', '透明水彩 24色 陶瓷调色盘套装'],
    [40304, 153, 'paintbrush', 1870, '新品', '熊野筆 絵筆 3本組', 'Kumano brushes, set of 3', '熊野笔 画笔 3支装'],
    [40305, 6, 'rosette', 880, '新品', '推し活ロゼット 缶バッジ対応 全6色', 'Rosette for badges, 6 colours', '应援玫瑰花徽章托 全6色'],
    [40306, 3, 'crayon', 850, '新古', '色鉛筆・クレヨン まとめ売り 未使用', 'Coloured pencils and crayons, unused', '彩色铅笔和蜡笔 合售 未使用'],
    [40307, 3, 'love-letter', 1100, '新古', 'レターセット 昭和レトロ 8点', 'Stationery sets, Showa style, 8 pieces', '信纸套装 昭和复古 8件'],
  ],
  // Tableware and tea
  501: [
    [50101, 2, 'teapot', 4980, '中古', '常滑焼 急須 朱泥 茶こし付き 360ml', 'Tokoname teapot, red clay, with strainer, 360 ml', '常滑烧 急须茶壶 朱泥 带滤网 360ml', 5860],
    [50102, 3, 'teacup-without-handle', 2800, '中古', '萩焼 湯呑 夫婦セット 共箱', 'Hagi tea cups, a pair, with box', '萩烧 茶杯 夫妻对杯 带原盒'],
    [50103, 1, 'bento-box', 3850, '新品', '曲げわっぱ 弁当箱 秋田杉 一段', 'Bentwood lunch box, Akita cedar', '曲木便当盒 秋田杉 单层'],
    [50104, 153, 'chopsticks', 1650, '新品', '若狭塗箸 貝入り 夫婦セット', 'Wakasa lacquered chopsticks with shell, a pair', '若狭漆筷 嵌贝 夫妻套装'],
    [50105, 153, 'steaming-bowl', 2420, '新品', '美濃焼 ラーメン鉢 蓮華付き', 'Mino ramen bowl with spoon', '美浓烧 拉面碗 带汤匙', 2860],
    [50106, 125, 'amphora', 88000, '中古', '備前焼 壺 登り窯 在銘', 'Bizen jar, wood-fired, signed', '备前烧 壶 登窑 有铭'],
    [50107, 153, 'sake', 5280, '新品', '錫の酒器 徳利とぐい呑み 高岡銅器', 'Tin sake set, flask and cup, from Takaoka', '锡酒器 酒壶和酒杯 高冈'],
    [50108, 4, 'tumbler-glass', 3500, '新古', '江戸切子 ロックグラス 瑠璃 箱付き', 'Edo cut-glass tumbler, lapis, with box', '江户切子 威士忌杯 琉璃色 带盒'],
    [50109, 3, 'bowl-with-spoon', 3100, '中古', '益子焼 飯碗 4客 民藝', 'Mashiko rice bowls, set of 4, folk craft', '益子烧 饭碗 4个 民艺'],
    [50110, 3, 'hot-beverage', 1800, '中古', '昭和レトロ コーヒーカップ 花柄 5客', 'Showa-era coffee cups, flowers, set of 5', '昭和复古 咖啡杯 花纹 5个'],
  ],
  // Kitchen
  502: [
    [50201, 1, 'kitchen-knife', 16280, '新品', '三徳包丁 165mm 青紙二号 黒打ち', 'Santoku knife, 165 mm, blue steel, black finish', '三德刀 165mm 青纸二号 黑打'],
    [50202, 2, 'cooking', 5980, '新品', '南部鉄器 フライパン 24cm IH対応', 'Nambu cast-iron pan, 24 cm, for induction', '南部铁器 平底锅 24cm 适用电磁炉'],
    [50203, 102, 'honey-pot', 2160, '新品', '国産百花蜜 500g 非加熱', 'Japanese wildflower honey, 500 g, raw', '日本产百花蜜 500g 未加热'],
    [50204, 1, 'shallow-pan-of-food', 7700, '新品', '土鍋 伊賀焼 8号 3-4人用', 'Clay pot from Iga, for 3 to 4 people', '伊贺烧砂锅 8号 3-4人用', 9900],
  ],
  // Home
  503: [
    [50301, 1, 'red-paper-lantern', 3080, '新品', '提灯 赤 文字入れ可 LED対応', 'Red paper lantern, fit for LED', '红灯笼 可写字 适配LED'],
    [50302, 3, 'mantelpiece-clock', 11500, '中古', '置時計 真鍮 振り子 昭和初期 稼働品', 'Mantel clock, brass, early Showa, running', '座钟 黄铜 钟摆 昭和初期 可走时'],
    [50303, 3, 'wind-chime', 2600, '新古', '江戸風鈴 金魚 手描き', 'Edo wind chime, goldfish, hand-painted', '江户风铃 金鱼 手绘'],
    [50304, 125, 'chair', 34000, '中古', '曲木チェア 1970年代 座面張替済み', 'Bentwood chair, 1970s, reupholstered', '曲木椅 1970年代 座面已翻新'],
    [50305, 1, 'carp-streamer', 6050, '新品', '鯉のぼり ベランダ用 1.5m 3匹セット', 'Carp streamers for balconies, 1.5 m, set of 3', '鲤鱼旗 阳台用 1.5m 3条装'],
    [50306, 153, 'candle', 2200, '新品', '和ろうそく 絵付け 4本 桐箱', 'Japanese candles, painted, 4 in a box', '和蜡烛 彩绘 4支 桐盒'],
    [50307, 3, 'framed-picture', 7200, '中古', '木版画 風景 額装 昭和', 'Woodblock print, landscape, framed', '木版画 风景 装框 昭和'],
    [50308, 102, 'alarm-clock', 3740, '新品', 'ツインベル目覚まし時計 静音秒針', 'Twin-bell alarm clock, silent', '双铃闹钟 静音秒针'],
  ],
  // Tools and crafts
  504: [
    [50401, 1, 'carpentry-saw', 4180, '新品', '両刃鋸 240mm 替刃式 三木', 'Double-edged saw, 240 mm, from Miki', '双刃锯 240mm 可换刃 三木'],
    [50402, 3, 'toolbox', 5200, '中古', '昭和の大工道具箱 鉋・鑿セット', 'Carpenter’s toolbox with planes and chisels', '昭和木工工具箱 刨子凿子套装'],
    [50403, 102, 'yarn', 1430, '新品', '手編み毛糸 メリノ 40g×5玉', 'Merino yarn, 5 balls of 40 g', '手编毛线 美利奴 40g×5团'],
    [50404, 2, 'telescope', 27500, '中古', '天体望遠鏡 屈折式 80mm 三脚付き', 'Refracting telescope, 80 mm, with tripod', '天文望远镜 折射式 80mm 带三脚架'],
    [50405, 2, 'microscope', 30000, '中古', '生物顕微鏡 40-1000倍 木箱付き', 'Biological microscope, 40 to 1000 times, in a wooden box', '生物显微镜 40-1000倍 带木盒'],
  ],
  // Instruments
  601: [
    [60101, 3, 'violin', 39800, '中古', 'バイオリン 4/4 1978年製 弓・ケース付き', 'Violin, full size, 1978, with bow and case', '小提琴 4/4 1978年产 带弓和琴盒'],
    [60102, 125, 'guitar', 68000, '中古', 'エレキギター 国産 1982年 ハードケース付き', 'Electric guitar, made in Japan, 1982, with hard case', '电吉他 日本产 1982年 带硬盒'],
    [60103, 2, 'saxophone', 96800, '中古', 'アルトサックス 調整済み マウスピース付き', 'Alto saxophone, serviced, with mouthpiece', '中音萨克斯 已调音 带笛头'],
    [60104, 1, 'flute', 5940, '新品', '篠笛 七本調子 歌用 天地巻', 'Bamboo flute, tuned for songs', '筱笛 七本调 歌用'],
    [60105, 3, 'long-drum', 23000, '中古', '長胴太鼓 欅 一尺 台付き', 'Zelkova drum, one foot, with stand', '长胴太鼓 榉木 一尺 带架'],
  ],
  // Sports and outdoors
  602: [
    [60201, 1, 'tent', 29700, '新品', 'ソロテント 前室付き 1.6kg', 'Tent for one, with vestibule, 1.6 kg', '单人帐篷 带前厅 1.6kg', 33000],
    [60202, 3, 'fishing-pole', 8400, '中古', '渓流竿 和竿 五本継ぎ 竹袋付き', 'Bamboo trout rod, 5 pieces, with bag', '溪流竿 和竿 五节 带袋'],
    [60203, 2, 'baseball', 1980, '中古', 'サインボール 90年代 ケース入り', 'Signed baseball from the nineties, in a case', '签名棒球 90年代 带盒'],
    [60204, 102, 'badminton', 6930, '新品', 'バドミントンラケット 軽量 ガット張り上げ済み', 'Badminton racket, light, strung', '羽毛球拍 轻量 已穿线'],
    [60205, 3, 'skateboard', 7000, '中古', 'オールドスクール スケートボード 80年代', 'Old-school skateboard, 1980s', '老派滑板 80年代'],
    [60206, 4, 'roller-skate', 5600, '中古', 'ローラースケート 24cm 80年代デザイン', 'Roller skates, 24 cm, 1980s design', '轮滑鞋 24cm 80年代设计'],
    [60207, 2, 'firecracker', 1480, '新品', '手持ち花火 国産 80本セット', 'Hand-held fireworks, made in Japan, set of 80', '手持烟花 日本产 80支装'],
  ],
  // Sweets and food
  701: [
    [70101, 153, 'dango', 1296, '新品', '三色だんご 冷凍 12本 個包装', 'Three-coloured dango, frozen, 12 sticks', '三色团子 冷冻 12串 独立包装'],
    [70102, 1, 'rice-cracker', 1080, '新品', '草加せんべい 堅焼き醤油 20枚', 'Soka rice crackers, soy sauce, 20 pieces', '草加仙贝 硬烤酱油 20片'],
    [70103, 102, 'chocolate-bar', 1620, '新品', '生チョコレート 抹茶 宇治 20粒', 'Fresh chocolate, Uji matcha, 20 pieces', '生巧克力 宇治抹茶 20粒'],
    [70104, 153, 'candy', 756, '新品', '手まり飴 京都 缶入り', 'Temari sweets from Kyoto, in a tin', '手鞠糖 京都 罐装'],
    [70105, 1, 'canned-food', 2480, '新品', 'ホールトマト缶 国産 12缶', 'Whole tomatoes from Japan, 12 tins', '整番茄罐头 日本产 12罐'],
  ],
  // Beauty
  801: [
    [80101, 1, 'lotion-bottle', 2178, '新品', '化粧水 しっとり 500ml 米ぬか', 'Moisturising lotion, rice bran, 500 ml', '化妆水 滋润型 500ml 米糠', 2640],
    [80102, 5, 'lipstick', 3520, '新品', 'リップスティック 紅花 限定色', 'Lipstick with safflower, limited colour', '口红 红花 限定色'],
    [80103, 153, 'soap', 990, '新品', '釜焚き石けん 椿油 2個入り', 'Kettle-boiled soap, camellia oil, 2 pieces', '釜煮香皂 山茶油 2块装'],
    [80104, 3, 'hair-pick', 4600, '新古', 'つげ櫛 薩摩 椿彫り ケース付き', 'Satsuma boxwood comb, carved, with case', '黄杨木梳 萨摩 山茶雕刻 带盒'],
  ],
}

/** The goods with which the recommendations begin. */
export const firstGoods = [
  20102, 50101, 10101, 20101, 60101, 10102, 10201, 30101, 50102, 30103, 40301, 20202, 50301, 20201, 30304,
  10104, 50302, 30301, 50405, 30311, 20306, 30309, 10309, 60207, 20305, 30310,
]
