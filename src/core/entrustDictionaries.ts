interface Entry {
  key: number;
  name: string;
}

/** The ways in which an owner signs his mandate. */
export const SIGNED_ON_PAPER = 1;
export const SIGNED_ONLINE = 2;

export const EntrustmentTypeEnum: Entry[] = [
  { key: SIGNED_ONLINE, name: '线上签署委托' },
  { key: SIGNED_ON_PAPER, name: '线下签署委托' },
];

/** Of an agreement on paper. */
export const delegateTypeEnum: Entry[] = [
  { key: 1, name: '忠诚委托' },
  { key: 2, name: '保价委托' },
];

/** How long the owner has held the property. */
export const PropertyYearsEnum: Entry[] = [
  { key: 1, name: '不满两年' },
  { key: 2, name: '满两年' },
  { key: 3, name: '满五年' },
];

export const onlyOneHouseEnum: Entry[] = [
  { key: 1, name: '是' },
  { key: 2, name: '否' },
];

export const hypStatusEnum: Entry[] = [
  { key: 1, name: '无抵押' },
  { key: 2, name: '有抵押' },
];

/** How the land-use right was obtained. */
export const userRightGetMethodEnum: Entry[] = [
  { key: 1, name: '出让' },
  { key: 2, name: '划拨' },
];

export const priceIncludesEnum: Entry[] = [
  { key: 1, name: '包含家具家电' },
  { key: 2, name: '不包含家具家电' },
];

/** Whether the house is let. */
export const rentConditionEnum: Entry[] = [
  { key: 1, name: '无' },
  { key: 2, name: '有，且承担人放弃优先购买权' },
];

/** Who pays the deposit of a VIP agreement. */
export const pledgeTypeEnum: Entry[] = [
  { key: 1, name: 'VIP服务人' },
  { key: 2, name: '商圈经理' },
  { key: 3, name: '业主' },
];

/** Codes travel as numbers or as texts. */
export const nameOf = (entries: readonly Entry[], code: unknown) =>
  entries.find(({ key }) => String(key) === String(code ?? ''))?.name ?? '';

/** The kinds of paper, as audits name them. */
export const certificateTypeEnum: Entry[] = [
  { key: 0, name: 'VIP委托协议' },
  { key: 1, name: '房产证' },
  { key: 2, name: '钥匙委托凭证' },
  { key: 3, name: '书面委托凭证' },
  { key: 7, name: '书面委托凭证' },
  { key: 8, name: '房产证' },
];

/** The kinds of paper, as tip-offs name them. */
export const CERTIFICATE_KIND = {
  vip: 0,
  key: 2,
  entrust: 3,
  deedTax: 4,
  contract: 5,
  certificate: 8,
  survey: 101,
} as const;

const DAY = 86_400_000;

/** In its first days only those who found and look after a house may file its papers. */
export const isInProtection = (createdAt: number, now: number, limitDay: number) => now - createdAt <= limitDay * DAY;
