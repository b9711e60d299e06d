/*
 * Defines the two rankings, the date presets and the request that fills a ranking. rankTabsOf
 * narrows the tabs to the user's rights and gives them their colours, and a tab it returns goes
 * back into loadRanking, which calls that tab's own getRows. Days come from daysOf, whether a
 * preset or a range was chosen.
 */
import dayjs from 'dayjs';
import type { Period } from '@/component/shared/pickers/period';
import { AppStorage } from '@/core/AppStorage';
import { dateFormat1, timeTypeToStartTime } from '@/core/utils/dates';
import { rankingApi } from '@/services/rankingService';
import type { SkinResource } from '@/store/slices/appReducer';

/**
 * "as const" keeps the keys literal, which makes RankKey the union of 'store' and 'agent' instead
 * of string.
 */
const tabs = [
  {
    key: 'store',
    name: '门店',
    right: 'honorModulesStoreRankingList',
    skin: { color: 'shopBgColor', image: 'shopBgImage' },
    color: '#F5A623',
    getRows: rankingApi.getStoreRankingList,
  },
  {
    key: 'agent',
    name: '经纪人',
    right: 'honorModulesAgentRankingList',
    skin: { color: 'agentBgColor', image: 'agentBgImage' },
    color: '#FF3B30',
    getRows: rankingApi.getAgentRankingList,
  },
] as const;

export type RankKey = (typeof tabs)[number]['key'];

/**
 * Skin values that are not strings become '', so the || in rankTabsOf falls back to the tab's own
 * colour.
 */
const textOf = (value: SkinResource[string]) => (typeof value === 'string' ? value : '');

/** Those that the user may see, in the colours of the server's skin. */
export function rankTabsOf(skinResource: SkinResource) {
  // Without stored rights the empty object has no right set, and no tab is left.
  const rights = AppStorage.get('Authenticate') ?? {};
  return tabs
    .filter(({ right }) => rights[right])
    .map(({ skin, color, ...tab }) => ({
      ...tab,
      color: textOf(skinResource[skin.color]) || color,
      image: textOf(skinResource[skin.image]),
    }));
}

export type RankTab = ReturnType<typeof rankTabsOf>[number];

/** The presets of the date row, each with its first and last day; weeks begin on Monday. */
const presets = [
  { name: '昨日', days: () => [dayjs().subtract(1, 'day'), dayjs().subtract(1, 'day')].map(dateFormat1) },
  { name: '本周', days: () => [timeTypeToStartTime(2), dateFormat1(Date.now())] },
  { name: '本月', days: () => [timeTypeToStartTime(3), dateFormat1(Date.now())] },
];
export const presetNames = presets.map(({ name }) => name);

/**
 * Chosen days win over the preset, which is an index into presets. The days of a preset are worked
 * out on each call, so they follow the clock.
 */
export const daysOf = ({ preset, range }: Period) => (range.length ? range : presets[preset].days());

/**
 * The dashes inside a day become dots first, so the dash left over stands between two days.
 */
export const dateTextFormat = (range: Period['range']) => range.map((day) => day.replaceAll('-', '.')).join('-');

/** The best ten of the city; who has earned nothing has no place. */
export async function loadRanking({ getRows }: RankTab, period: Period) {
  const cityCode = AppStorage.get('regionCode') ?? '';
  // A range of a single day is its own end.
  const [startTime, endTime = startTime] = daysOf(period);
  const rows = await getRows({ cityCode, num: 10, startTime, endTime });
  return (rows ?? []).filter(({ totalAc }) => totalAc > 0);
}
