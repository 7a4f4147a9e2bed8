/*
 * Turns two compact text tables into lists of countries with their calling codes and search keys,
 * one list for each language. The Chinese table serves simplified Chinese, traditional Chinese and
 * Japanese, which differ just in the column that gives the name; English has a table of its own
 * with another order of columns. Callers pick a function from tables by language and call it, and
 * only then is the text split by rowsOf and mapped to records. Rows keep the order of their table.
 */
import type { LanguageCode } from '@/request/languages'

/** A country and its calling code. Phones store these records, and accounts use their codes. */
export interface CountryCodeRow {
  /** In the language of its table. */
  cityName: string
  /** Search keys. The first letter of `py` is the letter of the row's group. */
  pinyin: string
  /**
   * For the Chinese table these are the initials of the syllables, 'agl' for 'an ge la'; for the
   * English one they are written in the table, 'ao' for Angola. Japanese names are therefore
   * grouped by the Chinese reading, not by kana.
   */
  py: string
  /** Without the plus. */
  code: string
}

/** Code, syllables of the simplified Chinese name, then the name in simplified Chinese, traditional Chinese, Japanese. */
const chinese = `
244|an ge la|安哥拉|安哥拉|アンゴラ
93|a fu han|阿富汗|阿富汗|アフガニスタン
971|a la bo lian he qiu zhang guo|阿拉伯联合酋长国|阿拉伯聯合酋長國|アラブ首長国連邦
355|a er ba ni ya|阿尔巴尼亚|阿爾巴尼亞|アルバニア
213|a er ji li ya|阿尔及利亚|阿爾及利亞|アルジェリア
376|an dao er gong he guo|安道尔共和国|安道爾共和國|アンドラ共和国
1264|an gui la dao|安圭拉岛|安圭拉島|アンギラ
1268|an ti gua he ba bu da|安提瓜和巴布达|安提瓜和巴布達|アンティグア・バーブーダ
54|a gen ting|阿根廷|阿根廷|アルゼンチン
968|a man|阿曼|阿曼|オマーン
247|a sen song|阿森松|阿森松|アセンション島
61|ao da li ya|澳大利亚|澳大利亞|オーストラリア
43|ao di li|奥地利|奧地利|オーストリア.
994|a sai bai jiang|阿塞拜疆|阿塞拜疆|アゼルバイジャン
20|ai ji|埃及|埃及|エジプト.
353|ai er lan|爱尔兰|愛爾蘭|アイルランド.
372|ai sha ni ya|爱沙尼亚|愛沙尼亞|エストニア.
251|ai sai e bi ya|埃塞俄比亚|埃塞俄比亞|エチオピア.
1242|ba ha ma|巴哈马|巴哈馬|バハマ.
973|ba lin|巴林|巴林|バーレーン.
1246|ba ba duo si|巴巴多斯|巴巴多斯|バルバドス.
375|bai e luo si|白俄罗斯|白俄羅斯|ベラルーシ.
32|bi li shi|比利时|比利時|ベルギー.
501|bo li zi|伯利兹|伯利茲|ベリーズ
48|bo lan|波兰|波蘭|ポーランド.
229|bei ning|贝宁|貝寧|ベニン
1441|bai mu da qun dao|百慕大群岛|百慕大群島|バミューダ諸島
92|ba ji si tan|巴基斯坦|巴基斯坦|パキスタン.
507|ba na ma|巴拿马|巴拿馬|パナマ.
675|ba bu ya xin ji nei ya|巴布亚新几内亚|巴布亞新幾內亞|パプアニューギニア
595|ba la gui|巴拉圭|巴拉圭|パラグアイ.
51|bi lu|秘鲁|秘魯|ペルー.
591|bo li wei ya|玻利维亚|玻利維亞|ボリビア.
267|bo ci wa na|博茨瓦纳|博茨瓦納|ボツワナ
1787|bo duo li ge|波多黎各|波多黎各|プエルトリコ.
55|ba xi|巴西|巴西|ブラジル.
354|bing dao|冰岛|冰島|アイスランド.
226|bu ji na fa suo|布基纳法索|布基納法索|ブルキナファソ
257|bu long di|布隆迪|布隆迪|ブルンジ.
850|chao xian|朝鲜|朝鮮|北朝鮮
45|dan mai|丹麦|丹麥|デンマーク.
49|de guo|德国|德國|ドイツ.
1890|duo mi ni jia gong he guo|多米尼加共和国|多米尼加共和國|ドミニカ共和国.
228|duo ge|多哥|多哥|トーゴ
684|dong sa mo ya (mei)|东萨摩亚(美)|東薩摩亞(美)|東サモア（米）
593|e gua duo er|厄瓜多尔|厄瓜多爾|エクアドル.
7|e luo si|俄罗斯|俄羅斯|ロシア.
33|fa guo|法国|法國|フランス.
594|fa shu gui ya na|法属圭亚那|法屬圭亞那|フランス領ガイアナ
689|fa shu bo li ni xi ya|法属玻利尼西亚|法屬玻利尼西亞|フランス領ポリネシア
679|fei ji|斐济|斐濟|フィジー
63|fei lv bin|菲律宾|菲律賓|フィリピン.
358|fen lan|芬兰|芬蘭|フィンランド.
220|gang bi ya|冈比亚|岡比亞|ガンビア.
506|ge si da li jia|哥斯达黎加|哥斯達黎加|コスタリカ.
53|gu ba|古巴|古巴|キューバ
57|ge lun bi ya|哥伦比亚|哥倫比亞|コロンビア.
995|ge lu ji ya|格鲁吉亚|格魯吉亞|グルジア.
242|gang guo|刚果|剛果|コンゴ.
1809|ge lin na da|格林纳达|格林納達|グレナダ.
1671|guan dao|关岛|關島|グアム島
592|gui ya na|圭亚那|圭亞那|ガイアナ.
82|han guo|韩国|韓國|韓国
509|hai di|海地|海地|ハイチ.
327|ha sa ke si tan|哈萨克斯坦|哈薩克斯坦|カザフスタン.
599|he shu an de lie si|荷属安的列斯|荷屬安的列斯|オランダ領アンティレス
31|he lan|荷兰|荷蘭|オランダ
504|hong dou la si|洪都拉斯|洪都拉斯|ホンジュラス.
331|ji er ji si tan|吉尔吉斯坦|吉爾吉斯坦|キルギス
233|jia na|加纳|加納|ガーナ.
241|jia peng|加蓬|加蓬|ガボン
420|jie ke|捷克|捷克|チェコ.
1|jia na da|加拿大|加拿大|カナダ.
224|ji nei ya|几内亚|幾內亞|ギニア.
253|ji bu ti|吉布提|吉布提|ジブチ.
855|jian pu zhai|柬埔寨|柬埔寨|カンボジア.
263|jin ba bu wei|津巴布韦|津巴布韋|「ジンバブエ
237|ka mai long|喀麦隆|喀麥隆|カメルーン.
1345|kai man qun dao|开曼群岛|開曼群島|ケイマン諸島
974|ka ta er|卡塔尔|卡塔爾|カタール.
254|ken ni ya|肯尼亚|肯尼亞|ケニア.
225|ke te di wa|科特迪瓦|科特迪瓦|コートジボワール.
965|ke wei te|科威特|科威特|クウェート.
682|ku ke qun dao|库克群岛|庫克群島|クック諸島
856|lao wo|老挝|老撾|ラオス.
371|la tuo wei ya|拉脱维亚|拉脫維亞|ラトビア.
961|li ba nen|黎巴嫩|黎巴嫩|レバノン.
674|nao lu|瑙鲁|瑙魯|ナウル
266|lai suo tuo|莱索托|萊索托|レソト
231|li bi li ya|利比里亚|利比裏亞|リベリア.
218|li bi ya|利比亚|利比亞|リビア
423|lie zhi dun shi deng|列支敦士登|列支敦士登|リヒテンシュタイン.
370|li tao wan|立陶宛|立陶宛|リトアニア.
262|liu ni wang|留尼旺|留尼旺|レユニオン
352|lu sen bao|卢森堡|盧森堡|ルクセンブルク.
40|luo ma ni ya|罗马尼亚|羅馬尼亞|ルーマニア.
261|ma da jia si jia|马达加斯加|馬達加斯加|マダガスカル.
880|meng jia la guo|孟加拉国|孟加拉國|バングラデシュ.
265|ma la wei|马拉维|馬拉維|マラウイ.
60|ma lai xi ya|马来西亚|馬來西亞|马来西亚
960|ma er dai fu|马尔代夫|馬爾代夫|モルディブ
223|ma li|马里|馬裏|マリ
356|ma er ta|马耳他|馬耳他|マルタ
1|mei guo|美国|美國|アメリカ
1670|ma li ya na qun dao|马里亚那群岛|馬裏亞那群島|マリアナ諸島
596|ma ti ni ke|马提尼克|馬提尼克|マルティニーク
95|mian dian|缅甸|緬甸|ミャンマー.
230|mao li qiu si|毛里求斯|毛裏求斯|モーリシャス.
52|mo xi ge|墨西哥|墨西哥|メキシコ.
373|mo er duo wa|摩尔多瓦|摩爾多瓦|モルドバ
377|mo na ge|摩纳哥|摩納哥|モナコ
976|meng gu|蒙古|蒙古|モンゴル.
1664|meng te sai la te dao|蒙特塞拉特岛|蒙特塞拉特島|モンセラット島
212|mo luo ge|摩洛哥|摩洛哥|モロッコ.
258|mo sang bi ke|莫桑比克|莫桑比克|モザンビーク.
264|na mi bi ya|纳米比亚|納米比亞|ナミビア.
977|ni bo er|尼泊尔|尼泊爾|ネパール.
27|nan fei|南非|南非|南アフリカ共和国
381|nan si la fu|南斯拉夫|南斯拉夫|ユーゴスラビア.
505|ni jia la gua|尼加拉瓜|尼加拉瓜|ニカラグア.
227|ni ri er|尼日尔|尼日爾|ニジェール
234|ni ri li ya|尼日利亚|尼日利亞|ナイジェリア.
47|nuo wei|挪威|挪威|ノルウェー.
351|pu tao ya|葡萄牙|葡萄牙|ポルトガル.
81|ri ben|日本|日本|日本
46|rui dian|瑞典|瑞典|スウェーデン.
41|rui shi|瑞士|瑞士|スイス.
357|sai pu lu si|塞浦路斯|塞浦路斯|キプロス.
1758|sheng lu xi ya|圣卢西亚|聖盧西亞|セントルシア.
1784|sheng wen sen te|圣文森特|聖文森特|セントビンセント
1784|sheng wen sen te dao|圣文森特岛|聖文森特島|セントビンセント島
378|sheng ma li nuo|圣马力诺|聖馬力諾|サンマリノ
239|sheng duo mei he pu lin xi bi|圣多美和普林西比|聖多美和普林西比|サントメプリンシペ
966|sha te a la bo|沙特阿拉伯|沙特阿拉伯|サウジアラビア.
221|sai nei jia er|塞内加尔|塞內加爾|セネガル
248|sai she er|塞舌尔|塞舌爾|セーシェル
232|sai la li ang|塞拉利昂|塞拉利昂|シエラレオネ
421|si luo fa ke|斯洛伐克|斯洛伐克|スロバキア
677|suo luo men qun dao|所罗门群岛|所羅門群島|ソロモン諸島
252|suo ma li|索马里|索馬裏|ソマリア.
94|si li lan ka|斯里兰卡|斯裏蘭卡|スリランカ
1758|sheng lu xi ya|圣卢西亚|聖盧西亞|セントルシア.
503|sa er wa duo|萨尔瓦多|薩爾瓦多|エルサルバドル.
249|su dan|苏丹|蘇丹|スーダン.
268|si wei shi lan|斯威士兰|斯威士蘭|スワジランド.
992|ta ji ke si tan|塔吉克斯坦|塔吉克斯坦|タジキスタン.
255|tan sang ni ya|坦桑尼亚|坦桑尼亞|タンザニア.
66|tai guo|泰国|泰國|タイ
676|tang jia|汤加|湯加|トンガ
1809|te li ni da he duo ba ge|特立尼达和多巴哥|特立尼達和多巴哥|トリニダード・トバゴ
216|tu ni si|突尼斯|突尼斯|突尼斯チュニジア.
90|tu er qi|土耳其|土耳其|トルコ.
993|tu ku man si tan|土库曼斯坦|土庫曼斯坦|トルクメニスタン.
673|wen lai|文莱|文萊|ブルネイ.
502|wei di ma la|危地马拉|危地馬拉|グアテマラ.
58|wei nei rui la|委内瑞拉|委內瑞拉|ベネズエラ.
256|wu gan da|乌干达|烏幹達|ウガンダ.
380|wu ke lan|乌克兰|烏克蘭|ウクライナ.
598|wu la gui|乌拉圭|烏拉圭|ウルグアイ.
233|wu zi bie ke si tan|乌兹别克斯坦|烏茲別克斯坦|ウズベキスタン.
30|xi la|希腊|希臘|ギリシャ.
34|xi ban ya|西班牙|西班牙|スペイン.
64|xin xi lan|新西兰|新西蘭|ニュージーランド.
65|xin jia po|新加坡|新加坡|シンガポール.
36|xiong ya li|匈牙利|匈牙利|ハンガリー.
685|xi sa mo ya|西萨摩亚|西薩摩亞|西サモア
963|xu li ya|叙利亚|敘利亞|シリア.
374|ya mei ni ya|亚美尼亚|亞美尼亞|アルメニア.
1876|ya mai jia|牙买加|牙買加|ジャマイカ.
84|yue nan|越南|越南|ベトナム.
962|yue dan|约旦|約旦|ヨルダン.
967|ye men|也门|也門|イエメン.
972|yi se lie|以色列|以色列|イスラエル.
39|yi da li|意大利|意大利|イタリア.
91|yin du|印度|印度|インド.
62|yin du ni xi ya|印度尼西亚|印度尼西亞|インドネシア.
98|yi lang|伊朗|伊朗|イラン.
964|yi la ke|伊拉克|伊拉克|イラク.
44|ying guo|英国|英國|英国
260|zan bi ya|赞比亚|贊比亞|ザンビア.
86|zhong guo|中国|中國|中国
853|zhong guo ao men|中国澳门|中國澳門|中国マカオ
886|zhong guo tai wan|中国台湾|中國臺灣|台湾省
852|zhong guo xiang gang|中国香港|中國香港|中国香港
235|zha de|乍得|乍得|チャド.
56|zhi li|智利|智利|チリ.
236|zhong fei gong he guo|中非共和国|中非共和國|中央アフリカ共和国
243|zha yi er|扎伊尔|紮伊爾|ザイール
350|zhi bu luo tuo|直布罗陀|直布羅陀|ジブラルタル`

/** Name, short key, code; and the long key where it isn't the name. */
const english = `
Angola|ao|244
Afghanistan|af|93
Albania|al|355
Algeria|Al|213
Andorra|ad|376
Anguilla|ai|1264
Antigua and barbuda|ag|1268
Argentina|ar|54|argentina
Armenia|am|374
Ascension|asensong|247
Australia|au|61|australia
Austria|at|43
Azerbaijan|az|994
Bahamas|bs|1242
Bahrain|bh|973
Bangladesh|bd|880
Barbados|bb|1246
Belarus|by|375
Belgium|be|32\t
Belize|bz|501
Benin|bj|229
Bermuda is.|bm|1441
Bolivia|bo|591
Botswana|bw|267
Brazil|br|55
Brunei|bn|673
Burkina-faso|bf|226
Burma|bu|95
Burundi|bi|257
Cameroon|cm|237
Canada|ca|1
Cayman is.|ca|1345
Central african republic|cf|236
Chad|ch|235
Chile|cl|56
China|cn|86
Colombia|co|57
Congo|cg|242
Cook is.|ck|682
Costa rica|cr|506
Cuba|cu|53
Cyprus|cy|357
Czech republic|cz|420
Denmark|dk|45
Djibouti|dj|253
Dominica rep.|do|1890
Ecuador|ec|593
Egypt|eg|20
El salvador|ei|503
Estonia|ee|372
Ethiopia|et|251
Fiji|fj|679
Finland|fi|358
France|fr|33
French guiana|fr|594
Gabon|ga|241
Gambia|gm|220
Georgia|ge|995
Germany|ge|49
Ghana|gh|233
Gibraltar|gi|350
Greece|gr|30
Grenada|gd|1809
Guam|gu|1671
Guatemala|gt|502
Guinea|gn|224
Guyana|gy|592
Haiti|ht|509
Honduras|hn|504
Hungary|hu|36
Iceland|is|354
India|in|91
Indonesia|id|62
Iran|ir|98
Iraq|iq|964
Ireland|ie|353
Israel|il|972
Italy|it|39
Ivory coast|Ivo|225
Jamaica|jm|1876
Japan|jp|81
Jordan|jo|962
Kampuchea|kh|855
Kazakstan|kz|327
Kenya|ke|254
Korea|kr|82
Kuwait|kw|965
Kyrgyzstan|kg|331
Laos|la|856
Latvia|lv|371
Lebanon|lb|961
Lesotho|ls|266
Liberia|lr|231
Libya|ly|218
Liechtenstein|li|423
Lithuania|lt|370
Luxembourg|lu|352
Macao|mo|853
Madagascar|mg|261
Malawi|mw|265
Malaysia|my|60
Maldives|mv|960
Mali|ml|223
Malta|mt|356
Mariana is|maliyanaqundao|1670
Martinique|matinike|596
Mauritius|mu|230
Mexico|mx|52
Moldova republic of|md|373
Monaco|mc|377
Mongolia|mn|976
Montserrat is|ms|1664
Morocco|ma|212
Mozambique|mz|258
Namibia|na|264
Nauru|nr|674
Nepal|np|977
Netherlands antilles|ne|599
Netherlands|nl|31
New zealand|nz|64
Nicaragua|ni|505
Niger|ne|227
Nigeria|ng|234
North korea|nk|850
Norway|no|47
Oman|om|968
Pakistan|pk|92
Panama|pa|507
Papua new guinea|pg|675
Paraguay|py|595
Peru|pe|51
Philippines|ph|63
Poland|pl|48
French polynesia|pf|689
Portugal|pt|351
Puerto rico|pr|1787
Qatar|qa|974
Reunion|re|262
Romania|ro|40
Russia|ru|7
Saint lucia|sa|1758
Saint vincent|vc|1784
Samoa eastern|sa|684
Samoa western|sa|685
San marino|sm|378
Sao tome and principe|st|239
Saudi arabia|sa|966
Senegal|sn|221
Seychelles|sc|248
Sierra leone|sl|232
Singapore|sg|65
Slovakia|sk|421
Solomon is|sb|677
Somali|so|252
South africa|so|27
Spain|sp|34
Sri lanka|sr|94
St.lucia|st|1758
St.vincent|vc|1784
Sudan|sd|249
Swaziland|sz|268
Sweden|se|46
Switzerland|sw|41
Syria|sy|963
Tajikstan|tj|992
Tanzania|tz|255
Thailand|th|66
Togo|tg|228
Tonga|to|676
Trinidad and tobago|tt|1809
Tunisia|tn|216
Turkey|tr|90
Turkmenistan|tm|993
Uganda|ug|256
Ukraine|ua|380
United arab emirates|un|971
United kingdom|un|44|united kingdom
America|am|1
Uruguay|uy|598
Uzbekistan|uz|233
Venezuela|ve|58
Vietnam|vn|84
Yemen|ye|967
Yugoslavia|yu|381
Zimbabwe|zw|263
Zaire|zr|243
Zambia|zm|260|zambia`

/**
 * Splits a table into rows and cells. The slice drops the line break after the opening backtick,
 * which would otherwise give a first row without a country. The last row must end right at the
 * closing backtick for the same reason. Nothing is escaped or trimmed, so a bar inside a name
 * would shift the cells after it.
 */
const rowsOf = (table: string) =>
  table
    .slice(1)
    .split('\n')
    .map(row => row.split('|'))

/**
 * Makes the reader for one name column of the Chinese table: 2 is simplified Chinese, 3
 * traditional Chinese and 4 Japanese, after the code in 0 and the syllables in 1. With column 4,
 * the row '244|an ge la|安哥拉|安哥拉|アンゴラ' gives the name 'アンゴラ', the pinyin 'angela', the py 'agl' and
 * the code '244'. The other two languages get the same keys and code, so a change to a row's
 * syllables changes the search in all three.
 */
const named = (column: number) => (): CountryCodeRow[] =>
  rowsOf(chinese).map(row => {
    // The defaults count just for a row that lacks cells: it gives empty strings instead of
    // undefined, as the record's type demands.
    const [code = '', syllables = ''] = row
    // The long key is the syllables without their spaces. For the short one, the pattern takes
    // each syllable with the space before it and puts back its first letter alone. That letter is
    // optional, so that a part which begins otherwise is dropped as a whole: 'dong sa mo ya (mei)'
    // gives 'dsmy', while the long key keeps the brackets as 'dongsamoya(mei)'.
    return {
      cityName: row[column] ?? '',
      pinyin: syllables.replaceAll(' ', ''),
      py: syllables.replace(/(?:^| )([a-z])?\S*/g, '$1'),
      code,
    }
  })

/**
 * Functions rather than finished lists, so a table is parsed when its language is asked for. Every
 * call parses again and answers new records, so a caller that needs the list often should keep it.
 * The type demands an entry for each LanguageCode, so a new language won't compile without one.
 * Codes don't identify a row: 1 belongs to both Canada and America.
 */
export const tables: Record<LanguageCode, () => CountryCodeRow[]> = {
  zh_CN: named(2),
  zh_TW: named(3),
  ja_JP: named(4),
  // Here the order is name, short key, code, long key, so named can't read these rows. Most rows
  // have no fourth cell, and the default then takes the name, which is bound earlier in the same
  // pattern: 'Angola|ao|244' gets the pinyin 'Angola', but 'Argentina|ar|54|argentina' gets
  // 'argentina'. The default needs a missing cell; a row that ended in a bar would get an empty
  // key. Letter case stays as written in the table.
  en: () =>
    rowsOf(english).map(([cityName = '', py = '', code = '', pinyin = cityName]) => ({
      cityName,
      pinyin,
      py,
      code,
    })),
}
