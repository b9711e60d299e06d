import dayjs from 'dayjs';
import type { Authenticate } from '@/core/api/Authenticate';
import { personNamed, portraitOf } from './names';
import { permissionsOf } from './permissions';
import { type Role, roleOf } from './roles';
import { storeOf, stores } from './stores';

/** A role somebody holds: in one city, and in a store of one brand unless it belongs to the whole network. */
export interface Post {
  region: string;
  roleNum: string;
  brandId: string;
  storeId: string;
  /** What follows from the role. */
  role: string;
  roleName: string;
  authenticate: Authenticate;
}

export function postOf(place: Pick<Post, 'region' | 'roleNum' | 'brandId' | 'storeId'>): Post {
  const { role, name } = roleOf(place.roleNum);
  return { ...place, role, roleName: name, authenticate: permissionsOf(role) };
}

export type Employment = 'joining' | 'working' | 'gone';

/** As records name it: 0 has not begun yet, 2 has left. */
export const employmentCodes = { joining: 0, working: 1, gone: 2 } as const;

export interface Account {
  id: string;
  publicId: string;
  loginName: string;
  password: string;
  name: string;
  phone: string;
  userCode: string;
  /** The number of the licence to practise; empty until it is given. */
  practiceNumber: string;
  /** Of the identity card. */
  certificateNumber: string;
  /** The square portrait, which lists show. */
  photoId: string;
  /** The upright one, for cards and posters. */
  uprightPhotoId: string;
  /** A picture of the code by which others add this person in WeChat. */
  weChatCodeId?: string;
  /** That code stands on the person's business card. */
  showsWeChatCode?: boolean;
  employment: Employment;
  /** The account is closed for now, whatever the employment is. */
  isSealed: boolean;
  /** The day, as YYYY-MM-DD. */
  joinedOn: string;
  /** The same, for somebody who is gone. */
  leftOn?: string;
  /** The group of the store, or the department, that the person belongs to. */
  groupId: string;
  groupName: string;
  /** Which of its channels, for those of the channel department. */
  channelType?: number;
  /** Every post the person may change to. */
  posts: Post[];
  /** To which he has changed last; the next sign-in opens it. */
  chosenPost?: Post;
  /** Of somebody who has left and come back, the oldest first. */
  earlierJobs: (Job & { returnedAt: number })[];
  /** Has to choose a password before anything else. */
  firstLogin: boolean;
  /** Signs in with a code sent to the phone as well. */
  needsCode: boolean;
  hasApp: boolean;
  /** 0 has not proved who he is, 1 under review, 2 certified, 3 refused. */
  realNameStatus: 0 | 1 | 2 | 3;
  /** Grows with each change of password, and when he is sealed or leaves; tokens of an older one are dead. */
  passwordVersion: number;
}

/** Somebody who asks, in the post of his session; of everybody else no more is known than what posts he has. */
export type User = Account & Post & { post: Post };

/** One time in which somebody has worked here, from his first day to his last. */
export type Job = Pick<Account, 'posts' | 'groupId' | 'groupName' | 'joinedOn' | 'leftOn'>;

/** Signs in, decides and is told: neither coming nor gone, nor sealed. */
export const worksHere = ({ employment, isSealed }: Pick<Account, 'employment' | 'isSealed'>) =>
  employment === 'working' && !isSealed;

const PASSWORD = 'Vuva2026';

const everyday = 'luyuan';

/** The staff of the first stores: owner, manager, agents. */
const staff: Record<string, string> = {
  'store-1': `沈国平 shenguoping,周敏 zhoumin,陆远 ${everyday},许佳宁 xujianing,顾晨 guchen,钱思雨 qiansiyu,吴昊 wuhao`,
  'store-2':
    '徐建华 xujianhua,蒋欣 jiangxin,朱文杰 zhuwenjie,陈静怡 chenjingyi,潘磊 panlei,陶晓雯 taoxiaowen,严俊 yanjun',
  'store-3':
    '金卫东 jinweidong,韩雪 hanxue,沈一鸣 shenyiming,孙悦 sunyue,葛鹏飞 gepengfei,陆婷婷 lutingting,费翔宇 feixiangyu',
  'store-4':
    '曹明辉 caominghui,唐薇 tangwei,高子轩 gaozixuan,丁雨桐 dingyutong,袁浩然 yuanhaoran,施倩 shiqian,殷志强 yinzhiqiang',
  'store-5':
    '陆永康 luyongkang,谢婉清 xiewanqing,华俊杰 huajunjie,董欣怡 dongxinyi,邵阳 shaoyang,汤佳慧 tangjiahui,马骏 majun',
  'store-6':
    '郑海峰 zhenghaifeng,姚莉 yaoli,范一凡 fanyifan,宋雨萱 songyuxuan,俞凯 yukai,石梦瑶 shimengyao,方志远 fangzhiyuan',
  'store-7': '倪建国 nijianguo,夏琳 xialin,秦朗 qinlang,胡诗涵 hushihan,薛飞 xuefei,余晓彤 yuxiaotong,戴文博 daiwenbo',
  'store-8':
    '凌志刚 lingzhigang,任倩倩 renqianqian,毛宇航 maoyuhang,江若溪 jiangruoxi,龚伟 gongwei,尤嘉怡 youjiayi,贺强 heqiang',
};
const ranks = ['030', '020', '040', '040', '040', '040', '040'];

/** Everybody who works for the whole network. */
const office: [person: string, roleNum: string, department: string][] = [
  ['傅明远 fumingyuan', '010', '苏州东区'],
  ['梁晓峰 liangxiaofeng', '110', '新房事业部'],
  ['邱雅婷 qiuyating', '120', '新房事业部'],
  ['卢思远 lusiyuan', '130', '新房事业部'],
  ['杜佳豪 dujiahao', '140', '渠道部'],
  ['叶知秋 yezhiqiu', '001', '信息技术部'],
  ['彭立新 penglixin', '002', '苏州城市公司'],
  ['罗振宇 luozhenyu', '003', '苏州城市公司'],
  ['程亦凡 chengyifan', '150', '拓展部'],
  ['孟庆华 mengqinghua', '160', '拓展部'],
  ['白鹿鸣 bailuming', '210', '实勘部'],
  ['邹毅 zouyi', '210', '实勘部'],
  ['康婧 kangjing', '220', '实勘部'],
  ['史可为 shikewei', '230', '权证部'],
  ['田蕊 tianrui', '230', '权证部'],
  ['熊晖 xionghui', '240', '品质管理部'],
  ['苏小满 suxiaoman', '310', '直播运营部'],
  ['季安然 jianran', '310', '直播运营部'],
  ['万里 wanli', '410', '财务部'],
];

/** Where those of an office role work; nowhere for the roles of a store. */
export const departmentOf = (roleNum: string) => office.find(([, held]) => held === roleNum)?.[2] ?? '';

/** New homes, surveys, transfers and live streams of both cities are in the hands of the same people. */
const inBothCities = ['新房事业部', '实勘部', '权证部', '直播运营部'];
const postsInWuxi = office
  .filter(([, , department]) => inBothCities.includes(department))
  .map(([person, roleNum]) => [person.split(' ')[1], [{ region: 'wx', roleNum, brandId: '', storeId: '' }]]);

/** Posts held beside the first one. */
const furtherPosts: Record<string, Parameters<typeof postOf>[0][]> = {
  luyuan: [
    { region: 'sz', roleNum: '310', brandId: '', storeId: '' },
    { region: 'sz', roleNum: '020', brandId: '12', storeId: 'store-4' },
    { region: 'wx', roleNum: '040', brandId: '12', storeId: 'store-9' },
  ],
  zhoumin: [{ region: 'sz', roleNum: '040', brandId: '11', storeId: 'store-1' }],
  wanli: [{ region: 'sz', roleNum: '240', brandId: '', storeId: '' }],
  ...Object.fromEntries(postsInWuxi),
};

const peculiar: Record<string, Partial<Account>> = {
  xujianing: { needsCode: true },
  guchen: { firstLogin: true },
  wuhao: { hasApp: false },
  panlei: { realNameStatus: 0 },
  qiansiyu: { certificateNumber: '320505199608141229' },
  lutingting: { certificateNumber: '320583199105192330' },
  dujiahao: { channelType: 1 },
};

/** In which he signs in: the last one that he has changed to, if he still has it. */
export const postAtSignIn = ({ posts, chosenPost }: Account) => posts.find((post) => post === chosenPost) ?? posts[0];

/** Of each request who asks it. */
export const takePost = (account: Account, post = postAtSignIn(account)): User =>
  Object.assign(account, post, { post });

interface Hired {
  name: string;
  loginName: string;
  post: Post;
  groupId: string;
  groupName: string;
  employment: Employment;
  isSealed?: boolean;
  channelType?: number;
}

/** Those that agents belong to. */
export const groupsOfStore = (storeId: string) =>
  ['一组', '二组'].map((groupName, index) => ({ groupId: `${storeId}-${index + 1}`, groupName }));

/** The seed names everybody so: "陆远 luyuan". */
function named(person: string) {
  const [name, loginName] = person.split(' ');
  return { name, loginName };
}

/** Somebody in a store, by his place there: the owner, the manager, then the agents of both groups in turn. */
function inStore(storeId: string, person: string, place: number, employment: Employment = 'working'): Hired {
  const { region = 'sz', brandId = '' } = storeOf(storeId) ?? {};
  return {
    ...named(person),
    post: postOf({ region, roleNum: ranks[place] ?? '040', brandId, storeId }),
    ...(place < 2 ? { groupId: '', groupName: '' } : groupsOfStore(storeId)[place % 2]),
    employment,
  };
}

const inFirstStores = Object.entries(staff).flatMap(([storeId, people]) =>
  people.split(',').map((person, place) => inStore(storeId, person, place)),
);

const inDepartment = (person: string, roleNum: string, department: string, region = 'sz'): Hired => ({
  ...named(person),
  post: postOf({ region, roleNum, brandId: '', storeId: '' }),
  groupId: department,
  groupName: department,
  employment: 'working',
});

const inOffice = office.map((entry) => inDepartment(...entry));

const managerOfWuxi = inDepartment(personNamed(760), '010', '无锡大区', 'wx');

const inOtherStores = stores
  .filter(({ id }) => !staff[id])
  .flatMap(({ id }, index) => ranks.map((_, place) => inStore(id, personNamed(index * ranks.length + place), place)));

/** Every store also has somebody on its books who does not work there at present. */
const awayFrom = stores.map(({ id }, index): Hired => {
  const employment = (['gone', 'working', 'joining'] as const)[index % 3];
  return { ...inStore(id, personNamed(500 + index), ranks.length, employment), isSealed: employment === 'working' };
});

/** The colleagues of the first two photographers. */
const photographers = Array.from({ length: 20 }, (_, index) => inDepartment(personNamed(600 + index), '210', '实勘部'));

const inChannels = Array.from({ length: 9 }, (_, index) => ({
  ...inDepartment(personNamed(700 + index), '140', '渠道部'),
  channelType: (index % 2) + 1,
}));

/** Newcomers of the office, whom no department has taken in yet. */
const withoutDepartment = ['410', '140', '410'].map((roleNum, index) =>
  inDepartment(personNamed(720 + index), roleNum, ''),
);

/** The colleagues of the first two anchors. */
const anchors = Array.from({ length: 20 }, (_, index) => inDepartment(personNamed(740 + index), '310', '直播运营部'));

/** As the state gives them: district, day of birth, a number within the day, and a digit that proves the others. */
function identityNumber(index: number) {
  const born = dayjs('1978-03-04').add((index * 373) % 8400, 'day');
  const digits = `32050${(index % 4) + 5}${born.format('YYYYMMDD')}${String(((index * 37) % 900) + 100)}`;
  const sum = [...digits].reduce((total, digit, place) => total + Number(digit) * (2 ** (17 - place) % 11), 0);
  return digits + '10X98765432'[sum % 11];
}

const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

/** The account of somebody who is number `index` on the books. */
export function hire({ post, isSealed = false, ...hired }: Hired, index: number): Account {
  const daysHere = (index * 53 + 700) % 2200;
  const portrait = portraitOf(hired.name, index + 1);
  return {
    id: `10000000-0000-4000-8000-${String(index + 1).padStart(12, '0')}`,
    publicId: `20000000-0000-4000-8000-${String(index + 1).padStart(12, '0')}`,
    password: PASSWORD,
    phone: `138${String(51200000 + index * 7919)}`,
    userCode: `${20481 + index}`,
    practiceNumber: `3205${202_600_000 + index * 37}`,
    certificateNumber: identityNumber(index),
    photoId: portrait,
    uprightPhotoId: portrait,
    ...hired,
    isSealed,
    joinedOn: daysAgo(daysHere),
    leftOn: hired.employment === 'gone' ? daysAgo(Math.min(daysHere, (index * 7) % 60)) : undefined,
    posts: [post],
    earlierJobs: [],
    firstLogin: false,
    needsCode: false,
    hasApp: true,
    realNameStatus: 2,
    passwordVersion: 1,
  };
}

/** Nobody but the people of the seed holds more than the post he was hired for. */
function createPerson(hired: Hired, index: number): Account {
  const person = hire(hired, index);
  const { loginName, posts } = person;
  return { ...person, posts: [...posts, ...(furtherPosts[loginName] ?? []).map(postOf)], ...peculiar[loginName] };
}

/** Ids follow the place here, so whoever is added comes last. */
export function createPeople(): Account[] {
  return [
    ...inFirstStores,
    ...inOffice,
    ...inOtherStores,
    ...awayFrom,
    ...photographers,
    ...inChannels,
    ...withoutDepartment,
    ...anchors,
    managerOfWuxi,
  ]
    .sort((one, other) => Number(other.loginName === everyday) - Number(one.loginName === everyday))
    .map(createPerson);
}

/** An agent who has begun today and has nothing in hand yet. */
export const createNewcomer = (index: number): Account => ({
  ...hire(inStore('store-1', personNamed(761), ranks.length + 1), index),
  joinedOn: daysAgo(0),
});

/** One account of every role, to try the app with. */
export function accountsToTry(people: Account[]): { role: Role; account: Account }[] {
  const first = new Map<string, Account>();
  for (const account of people) {
    const [{ roleNum }] = account.posts;
    if (!first.has(roleNum)) first.set(roleNum, account);
  }
  return [...first].map(([roleNum, account]) => ({ role: roleOf(roleNum), account }));
}
