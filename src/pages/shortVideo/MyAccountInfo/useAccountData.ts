/*
 * Loads the figures for one account's page and keeps the choices they depend on. Six loads run
 * independently, each held back by isWaiting when the account's type does not offer it. The chosen
 * days and chart kind are state and also dependencies of their loads, so a new choice fetches
 * again by itself. The returned object pairs each of these loads with its current choice and its
 * setters, and refresh reloads what belongs to the account's type.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import type { AccountOverview, BoundAccount } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';
import { type AccountTrend, FANS_CHART, type FansChart, type FansChartKind } from '@/services/videoFigureRecords';
import { getVideosFrom } from '../parts/accountVideos';
import { getAccountOverview } from '../parts/boundAccounts';

/** `DyOrKsVideoList` has them all. */
const FEW = 5;

/**
 * An answer of null or undefined becomes an empty object, so readers find missing fields and not a
 * missing record. A rejected request is not caught here and passes on to useLoad.
 */
const getOverview = async (account: BoundAccount): Promise<Partial<AccountOverview>> =>
  (await getAccountOverview(account)) ?? {};

const getTrend = async (id: string, dateType: number): Promise<Partial<AccountTrend>> =>
  (await shortVideoApi.getDyUserDataTrend({ id, dateType }, true)) ?? {};

async function getFansChart(id: string, dateType: number, type: FansChartKind) {
  const { xvalue = [], yvalue = [] }: Partial<FansChart> =
    (await shortVideoApi.getDyFansDataLineChart({ id, dateType, type }, true)) ?? {};
  // The kind travels with its figures: while another kind is loading, dataLineChartType has
  // already changed, but this type still names what these numbers are. Days are cut to month and
  // day, 5 March becoming '03-05'.
  return { type, days: xvalue.map((date) => dayjs(date).format('MM-DD')), fans: yvalue };
}

/** A choice that its figures follow; who chooses the same once more has them loaded anew. */
const choosing =
  <Choice>(chosen: Choice, choose: (next: Choice) => void, load: Load<unknown>) =>
  (next: Choice) =>
    next === chosen ? void load.reload() : choose(next);

/** All that the page of an account shows, each part loaded by itself. Only Douyin tells more than totals and videos. */
export function useAccountData(account: BoundAccount) {
  const { id, accountType } = account;
  const [accountDateIndex, setAccountDateIndex] = useState(7);
  const [dataLineChartDayNums, setDataLineChartDayNums] = useState(7);
  const [dataLineChartType, setDataLineChartType] = useState<FansChartKind>(FANS_CHART.increment);
  // The hooks have to run in the same order on every render, so loads that don't apply are told to
  // wait and are not skipped.
  const ofDouyin = { isWaiting: accountType !== 'dy' };
  const ofBoth = { isWaiting: accountType !== 'dy' && accountType !== 'ks' };

  const videos = useLoad(() => getVideosFrom(accountType, { id, cursor: 0, count: FEW }, true), [id], ofBoth);
  const userDataOverview = useLoad(() => getOverview(account), [id], ofBoth);
  const toDayUserDataTrend = useLoad(() => getTrend(id, 1), [id], ofDouyin);
  // The number of days is a dependency here, unlike in the load above, whose dateType is fixed at
  // 1.
  const sectionUserDataTrend = useLoad(() => getTrend(id, accountDateIndex), [id, accountDateIndex], ofDouyin);
  const fansChart = useLoad(
    () => getFansChart(id, dataLineChartDayNums, dataLineChartType),
    [id, dataLineChartDayNums, dataLineChartType],
    ofDouyin,
  );
  const dyFansPortraitData = useLoad(() => shortVideoApi.getDyFansDataPortrait({ id }, true), [id], ofDouyin);

  // Must match the isWaiting conditions above: a load added for one type belongs in that type's
  // list too, or refresh passes it by.
  const loads = {
    dy: [videos, userDataOverview, toDayUserDataTrend, sectionUserDataTrend, fansChart, dyFansPortraitData],
    ks: [videos, userDataOverview],
  };
  return {
    videos,
    userDataOverview,
    toDayUserDataTrend,
    period: {
      load: sectionUserDataTrend,
      days: accountDateIndex,
      choose: choosing(accountDateIndex, setAccountDateIndex, sectionUserDataTrend),
    },
    fansChart: {
      load: fansChart,
      days: dataLineChartDayNums,
      chooseDays: choosing(dataLineChartDayNums, setDataLineChartDayNums, fansChart),
      type: dataLineChartType,
      chooseType: choosing(dataLineChartType, setDataLineChartType, fansChart),
    },
    dyFansPortraitData,
    // Settles once the listed reloads have; for 'ks' these are two. A type without a list reloads
    // nothing and resolves at once.
    refresh: () => Promise.all((loads[accountType] ?? []).map(({ reload }) => reload())),
  };
}

export type AccountData = ReturnType<typeof useAccountData>;
