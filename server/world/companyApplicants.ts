/** A request after the other: why it was sent back, that it passed, or that it still waits. */
export type History = (string | typeof PASSED | typeof WAITING)[];

const PASSED = true;
const WAITING = null;

/** How many steps of its opening are done stands at the end. */
export type OpeningStore = [name: string, address: string, history: History, finished?: number];

interface Applicant {
  facts: string;
  history: History;
  stores: OpeningStore[];
  /** How many; two when absent. */
  accounts?: number;
  /** Its owner has confirmed what was entered. */
  isConfirmed?: true;
}

/** `facts` are name, credit code, legal person, his telephone and identity number, trade area and address. */
export const applicants: Applicant[] = [
  {
    facts:
      '苏州安栖房产经纪有限公司,91320594MA1W7XK35Q,沈伟民,13962184071,320502198203112418,湖东,苏州大道东 398 号 2 幢 901 室',
    history: [WAITING],
    stores: [['湖东二店', '星湖街 328 号 105 室', [WAITING]]],
  },
  {
    facts:
      '苏州新巢不动产代理有限公司,91320508MA20KP4T6H,吴晓岚,13771934382,320586197911122441,平江新城,人民北路 1188 号 206 室',
    history: [WAITING],
    stores: [['平泷路店', '平泷路 251 号 1 层', [WAITING]]],
  },
  {
    facts:
      '昆山宜住房地产经纪有限公司,91320583MA1YD92M0E,赵启明,13862604693,320583198606132438,玉山,前进西路 566 号 1 层',
    history: [PASSED],
    stores: [['震川路店', '震川西路 111 号 108 室', ['店面合同缺少出租方签名，请补齐后重新提交']]],
    accounts: 0,
  },
  {
    facts:
      '苏州邻里家房产经纪有限公司,91320594MA1N9N29L8,顾建良,13782366642,320594198003028454,斜塘,松涛街 188 号 3 幢 201 室',
    history: ['营业执照照片模糊，看不清经营范围', '加盟合同缺少最后一页，请补拍后重新提交'],
    stores: [],
  },
  {
    facts:
      '苏州安居客栈房产代理有限公司,91320508MA1YP0R4UU,朱丽华,13849234531,320508196901023745,石路,金门路 158 号 1 层',
    history: [PASSED],
    stores: [],
  },
  {
    facts:
      '常熟虞城置业顾问有限公司,91320581MA1NC71853,钱永明,13955360604,320581198804202473,虞山,海虞南路 18 号 302 室',
    history: ['对公账号与营业执照上的公司名称不一致', PASSED],
    stores: [
      ['方塔店', '方塔东街 62 号 1 层', [PASSED], 3],
      ['琴川店', '琴川路 208 号 103 室', [PASSED], 1],
    ],
  },
  {
    facts:
      '苏州木桥房屋中介有限公司,91320506MA1M16CU8U,孙秀芳,13944393475,320506198003194688,木渎,金山路 96 号 2 幢 105 室',
    history: ['法人证件照（反面）未上传'],
    stores: [],
  },
  {
    facts:
      '苏州狮山居房产经纪有限公司,91320505MA1X6MQQJ5,何梦洁,13622543512,320505199310233454,狮山,塔园路 379 号 1 层',
    history: [PASSED],
    stores: [['塔园路店', '塔园路 381 号 101 室', [PASSED], 4]],
  },
  {
    facts:
      '苏州枫桥夜泊房产经纪有限公司,91320505MA1WWGE9WF,陆志刚,13838764704,320505198804289736,枫桥,马运路 266 号 108 室',
    history: ['加盟合同未加盖公章', WAITING],
    stores: [],
  },
  {
    facts:
      '张家港港城房产经纪有限公司,91320582MA22M7TT47,徐海英,13760085966,320582196604037183,杨舍,人民东路 11 号 1 层',
    history: [PASSED],
    stores: [['步行街店', '杨舍步行街 35 号 1 层', ['门店门头照拍到的是旧招牌', '店面合同已过期', WAITING]]],
  },
  {
    facts:
      '苏州青剑湖畔置业有限公司,91320594MA213F9EX0,俞晓东,13871240327,320594198409283703,青剑湖,星湖街 1388 号 206 室',
    history: [PASSED],
    stores: [['青剑湖二店', '九章路 58 号 107 室', [PASSED]]],
  },
  {
    facts:
      '苏州独墅湖教育置业顾问有限公司,91320594MA224KDRBH,汪文静,13893162163,320594198905111396,独墅湖,若水路 398 号 1 层',
    history: [PASSED],
    stores: [['月亮湾店', '星湖街 2688 号 1 层', [PASSED], 5]],
  },
  {
    facts: '苏州横塘房屋租赁有限公司,91320505MA1NX3YMY7,范国平,13833951489,320505197004202925,横塘,晋源路 88 号 1 层',
    history: [WAITING],
    stores: [],
  },
  // Three more of an owner who has a store in the network.
  {
    facts:
      '苏州金鸡湖畔置业有限公司,91320594MA25QK7D3X,沈国平,13851207919,320594197002099379,湖东,现代大道 1699 号 8 幢 106 室',
    history: [PASSED],
    stores: [],
    accounts: 5,
  },
  {
    facts:
      '苏州国平房产代理有限公司,91320508MA1TB6R20N,沈国平,13851207919,320594197002099379,平江新城,江天路 18 号 103 室',
    history: [PASSED],
    stores: [],
    isConfirmed: true,
  },
  {
    facts:
      '昆山国平置业顾问有限公司,91320583MA26H8W95P,沈国平,13851207919,320594197002099379,玉山,前进中路 288 号 1 层',
    history: [PASSED],
    stores: [],
    accounts: 3,
  },
];

/** What the register of companies has of those that work already, by their id, and the number of their legal person. */
export const registered: Record<string, [uccCode: string, identityNumber: string]> = {
  c1: ['91320594MA1RGKJ9ME', '320594197002099379'],
  c2: ['91320508MA1XLC7TNR', '320508197512166472'],
  c3: ['91320505MA1T628P1M', '320505198512245862'],
  c4: ['91320211MA1Q3H7K2C', '320211197308164914'],
};
