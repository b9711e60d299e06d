const words = (text: string) => text.split(',').map((word) => word.trim().split(' '));

const surnames = words(
  '王 wang,李 li,张 zhang,刘 liu,陈 chen,杨 yang,赵 zhao,黄 huang,周 zhou,吴 wu,孙 sun,胡 hu,朱 zhu,高 gao,林 lin,何 he,郭 guo,罗 luo,梁 liang,宋 song,郑 zheng,谢 xie,韩 han,唐 tang,冯 feng,于 yu,董 dong,程 cheng,曹 cao,许 xu,彭 peng',
);
const givenNames = words(
  '子涵 zihan,浩宇 haoyu,梓萱 zixuan,嘉豪 jiahao,雅琪 yaqi,俊熙 junxi,佳琪 jiaqi,志鹏 zhipeng,晓燕 xiaoyan,文涛 wentao,丽娜 lina,建平 jianping,海燕 haiyan,立军 lijun,慧敏 huimin,国栋 guodong,雪梅 xuemei,振华 zhenhua,玉洁 yujie,晨曦 chenxi,一诺 yinuo,天佑 tianyou,婉婷 wanting,锦程 jincheng,诗琪 shiqi,宏伟 hongwei,春燕 chunyan,永强 yongqiang,若曦 ruoxi,昊天 haotian,美玲 meiling,家辉 jiahui,晓峰 xiaofeng,秀英 xiuying,明轩 mingxuan,思敏 simin,剑波 jianbo',
);

/** "王子涵 wangzihan" and so on: more than a thousand different people. */
export function personNamed(index: number) {
  const [surname, sound] = surnames[index % surnames.length];
  const [givenName, givenSound] = givenNames[index % givenNames.length];
  return `${surname}${givenName} ${sound}${givenSound}`;
}

/** In the order of their sounds, as an address book has them. */
export const compareNames = new Intl.Collator('zh-CN-u-co-pinyin').compare;

/** The first characters in that order that begin with each letter. */
const letters = words(
  '阿 A,八 B,擦 C,搭 D,婀 E,发 F,噶 G,哈 H,击 J,喀 K,垃 L,妈 M,拿 N,哦 O,啪 P,七 Q,然 R,撒 S,塌 T,挖 W,夕 X,丫 Y,匝 Z',
);
/** Characters that sound otherwise as a surname. */
const readOtherwise = words('单 S,区 O,仇 Q,曾 Z,查 Z,翟 Z,覃 Q,解 X');

/** The letter under which a name stands. */
export function initialOf([first = '']: string) {
  if (/[a-z]/i.test(first)) return first.toUpperCase();
  const surname = readOtherwise.find(([character]) => character === first);
  const [, letter = '#'] = surname ?? letters.findLast(([character]) => compareNames(character, first) <= 0) ?? [];
  return letter;
}

/** As far as a name tells. */
export const isFemale = (name: string) =>
  /女士|阿姨|[兰婷敏丽娟慧颖妍怡洁雪琪萱娜琳燕瑶蕊悦雯玲英梅芳红霞倩莉媛若雨薇婧彤婉诗宁欣静]/.test(name);

/** A face that goes with the name. */
export const portraitOf = (name: string, number: number) => `portrait-${number}-${isFemale(name) ? 1 : 2}`;
