/*
 * Turns scores into words and holds the table of what a house is rated by. Each entry of
 * `scoreGroups` ties the key of a group to the key of its average, a title, a tracking action and
 * the labels of its items. The name types below are derived from that table, so a group or item
 * added there widens them by itself.
 */
import { BURIED_API } from './BURIED_API';

/**
 * Highest threshold first, as `find` takes the first band that fits: 35 misses 50 and stops at 30,
 * "良好". In rising order 80 would end as "一般". Below 20 or above 100 no band counts.
 */
const bands = [
  { from: 50, text: '优秀' },
  { from: 30, text: '良好' },
  { from: 20, text: '一般' },
] as const;

/** What a score of 0 to 100 is worth. */
export const houseScoreBadge = (score = 0) => (score <= 100 && bands.find(({ from }) => score >= from)?.text) || '较差';

/** What a house is rated by, in the order it is explained. */
export const scoreGroups = [
  {
    group: 'agentHeatScoreVO',
    average: 'agentAverageScore',
    name: '经纪人热度',
    action: BURIED_API.PERDETAIL_HOUSERATE_JJRRD,
    items: {
      browseScore: '7天内浏览',
      shareScore: '7天内分享',
      followScore: '关注人数',
      chatScore: '在线咨询',
    },
  },
  {
    group: 'operationScoreVO',
    average: 'operationAverageScore',
    name: '作业情况',
    action: BURIED_API.PERDETAIL_HOUSERATE_ZYQK,
    items: {
      takeLookScore: '3天内带看',
      sameStoreTakeLookScore: '同门店带看',
      crossStoreTakeLookScore: '跨门店带看',
      voiceFollowUpScore: '90天内语音跟进',
      wordFollowUpScore: '90天内文字跟进',
      houseCharacteristicScore: '房源亮点',
    },
  },
  {
    group: 'costEffectiveScoreVO',
    average: 'costAverageScore',
    name: '性价比',
    action: BURIED_API.PERDETAIL_HOUSERATE_XJB,
    items: {
      netAveragePriceScore: '全网挂牌均价优势',
      platformAveragePriceScore: '平台挂牌均价优势',
      netTotalPriceScore: '全网总价排行',
      lastMonthClinchScore: '上月度成交',
      netClinchAveragePriceScore: '全网成交均价优势',
      clinchCycleScore: '成交周期优势',
    },
  },
  {
    group: 'ownerWillScoreVO',
    average: 'willAverageScore',
    name: '业主意愿',
    action: BURIED_API.PERDETAIL_HOUSERATE_YZYY,
    items: {
      entrustScore: '签署委托',
      keyScore: '钥匙委托',
      priceChangeScore: '价格调整',
      inspectScore: '看房方便',
    },
  },
  {
    group: 'baseInfoScoreVO',
    average: 'baseAverageScore',
    name: '基本属性',
    action: BURIED_API.PERDETAIL_HOUSERATE_JJXX,
    items: {
      surveyScore: '实勘图片',
      vrScore: 'VR实勘',
      certificateScore: '证件信息',
      orientationScore: '朝向楼层',
      facilityScore: '周边配套',
    },
  },
] as const;

/**
 * Spreads over the union, since a plain `keyof` yields only keys that all members share, and the
 * groups have no item in common.
 */
type KeysOf<Union> = Union extends unknown ? keyof Union : never;

export type ScoreGroupName = (typeof scoreGroups)[number]['group'];
export type ScoreAverageName = (typeof scoreGroups)[number]['average'];
export type ScoreItemName = KeysOf<(typeof scoreGroups)[number]['items']>;

/** What a group can add to the score of the house. */
export const GROUP_MOST = 25;
