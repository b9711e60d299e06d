/** What advertising for homes may not promise or claim. */
const forbiddenWords = [
  ...['国家级', '世界级', '顶级', '顶尖', '极品', '极致', '王牌', '冠军', '史无前例', '绝无仅有', '独一无二'],
  ...['最佳', '最好', '最优', '最低', '最低价', '最便宜', '最划算', '最后一套', '全网最低', '史上最低'],
  ...['销量第一', '排名第一', '第一品牌', 'No.1', 'TOP1', '100%', '百分之百', '绝对', '万能'],
  ...['升值', '升值空间', '升值潜力', '增值', '保值', '稳赚', '必涨', '抄底', '投资回报', '回报率', '包租', '无风险'],
  ...['零首付', '0首付', '首付贷', '包贷款', '包过户', '包落户', '包入学', '保证入学', '学位保证'],
  ...['跳楼价', '仅此一次', '再不买就晚了', '风水宝地', '皇家', '豪门'],
];

/** Those that a text holds, in large or small letters. */
export function forbiddenIn(text: string) {
  const searched = text.toLowerCase();
  return forbiddenWords.filter((word) => searched.includes(word.toLowerCase()));
}
