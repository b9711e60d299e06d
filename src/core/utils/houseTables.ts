import type { Labels } from './labels';

/** What a house is used as; the code is the position. */
export const houseUsages = [
  '车库',
  '普通住宅',
  '别墅',
  '四合院',
  '写字楼',
  '商业',
  '工业厂房',
  '平房',
  '商住两用',
  '花园洋房',
  '新式里弄',
  '旧式里弄',
  '老公寓',
  '底商',
  '商业办公类',
  '公寓',
  '酒店式公寓',
  '住宅式公寓',
  '老公寓（住宅）公寓',
  '公寓/住宅',
  '公寓/公寓',
  '单身公寓（住宅）',
  '服务式公寓',
  '商务公寓',
];

/** The categories of a usage, where it has any; their codes count on from the first. */
export const usageCategories: Readonly<Record<number, { first: number; names: string[] } | undefined>> = {
  1: { first: 0, names: ['平层住宅', '错层住宅', '跃层住宅', '顶楼复式', '一楼带花园'] },
  2: { first: 11, names: ['叠加别墅', '联排别墅', '双拼别墅', '独栋别墅'] },
  15: { first: 21, names: ['平层公寓', '复式公寓'] },
};

/** The answers of the maintenance forms, under the names of their fields. */
export const maintenance = {
  inspectType: ['下班后可看', '提前预约随时可看', '只周末可看', '有租户需预约', '随时可看'],
  houseState: ['自住', '空置', '出租中', '经营中'],
  payConstraint: { 1: '全款', 2: '均可', 3: '贷款' },
  registerState: { 1: '有户口', 2: '无户口' },
  coreHousePropertyLimit: ['未满两年', '满两年', '满五年'],
  decorationState: ['简装', '毛坯', '精装'],
  hasPledge: ['无抵押', '有抵押'],
  pledageRepayment: ['业主自还', '客户偿还', '金融公司偿还'],
  hasSchoolPlaces: ['无学区名额', '有学区，已使用', '有学区，未使用'],
  rentPeriod: ['短租(1-3个月)', '短租(4-6个月)', '1年以内', '2年以内', '3年以内', '3年以上'],
  payment: ['押一付一', '押一付三', '押二付一', '押二付三', '半年付', '年付', '面议'],
  yesOrNo: ['否', '是'],
  /** What the second contact is to the owner. */
  otherContactRelation: ['同事', '夫妻', '家人', '情侣', '朋友', '租户', '委托人', '其他'],
} satisfies Record<string, Labels>;

export const orientations = ['东', '南', '西', '北', '东南', '西南', '西北', '东北'];

export const appliances = ['无家电', '电视', '冰箱', '洗衣机', '空调', '热水器', '微波炉', '燃气灶', '油烟机'];

/** What customers look for. */
export const propertyTypes: Labels = {
  1: '普通住宅',
  2: '别墅',
  3: '其他',
  4: '酒店式公寓',
  5: '写字楼',
  6: '底商',
  7: '车库',
  8: '工业厂房',
  9: '平房',
  10: '商业办公类',
};

export const purchasePurposes: Labels = {
  1: '刚需',
  2: '改善',
  3: '教育',
  4: '婚房',
  5: '投资',
  6: '连环单',
  7: '不限',
  8: '其他',
};

export const customerGrades: Labels = { 1: 'A级', 2: 'B级', 3: 'C级', 4: 'D级' };
