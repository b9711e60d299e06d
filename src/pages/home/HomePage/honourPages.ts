import dayjs from 'dayjs';
import { AppStorage } from '@/core/AppStorage';
import type { Permission } from '@/core/api/Authenticate';
import { weekOfYear } from '@/core/utils/weekOfYear';
import { type RankingRow, rankingApi } from '@/services/rankingService';

const kinds = [
  {
    key: 'store',
    right: 'honorModulesStoreRankingList',
    dataFunc: 'getStoreRankingList',
    bgHeard: 'topThreeHeardShop',
    bgBottom: 'topThreeBottomShop',
  },
  {
    key: 'agent',
    right: 'honorModulesAgentRankingList',
    dataFunc: 'getAgentRankingList',
    bgHeard: 'topThreeHeardAgent',
    bgBottom: 'topThreeBottomAgent',
  },
] as const satisfies { right: Permission; [field: string]: unknown }[];

/** `bgHeard` and `bgBottom` name the skin's pictures of the page. */
export type RankingPage = Pick<(typeof kinds)[number], 'key' | 'bgHeard' | 'bgBottom'> & { list: RankingRow[] };

/** The rankings of this month that the user may see and that have rows. */
export async function loadRankingPages(): Promise<RankingPage[]> {
  const rights = AppStorage.get('Authenticate') ?? {};
  const today = dayjs();
  const period = {
    cityCode: AppStorage.get('regionCode') ?? '',
    num: 3,
    startTime: today.startOf('month').format('YYYY-MM-DD'),
    endTime: today.format('YYYY-MM-DD'),
  };
  const pages: RankingPage[] = [];
  for (const { key, right, dataFunc, bgHeard, bgBottom } of kinds) {
    if (!rights[right]) continue;
    const list = ((await rankingApi[dataFunc](period)) ?? []).filter(({ totalAc }) => totalAc > 0);
    if (list.length) pages.push({ key, list, bgHeard, bgBottom });
  }
  return pages;
}

/** False in a week for which the user has asked not to be reminded. */
export function wantsHonours() {
  const answer = AppStorage.get('ModalShow7Days');
  return !answer || answer.show || answer.weeks !== String(weekOfYear());
}
