/*
 * Answers the data screen with totals, charts and tables on money, houses, customers, stores and
 * consumers. Totals and tables take the same path: the filter gives a span, a FiguresOf gives
 * figures by store, and the stores of the chosen city are added up, as a whole or by row. Charts
 * cut the span into categories and count within each or at its end. The handlers for figures first
 * refuse users who don't lead the network. Amounts of money are summed raw and converted with yuan
 * when a reply is built.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  BusinessLine,
  CitySection,
  ClientActiveData,
  ClientNewData,
  ClientUserData,
  ClientVideoData,
  CommissionTrend,
  DataScreenFilter,
  DetailFigure,
  DetailQuery,
  DetailRow,
  GmvAndCommission,
  StockTotals,
  StockType,
  StoreTotals,
  StoreTrend,
} from '@/services/dataScreenService';
import { type Area, type Call, fail, pageOf } from '../area';
import { channels, consumersIn, consumersUntil, newUsersOf } from '../world/consumerSide';
import { leadsNetwork } from '../world/figureRights';
import { groupsBy } from '../world/groupsBy';
import { yuan } from '../world/money';
import { countAt } from '../world/networkGrowth';
import { placeOf, regions } from '../world/regions';
import { brandOf, type Store, stores } from '../world/stores';
import {
  customerFigures,
  type Figures,
  type FiguresOf,
  gmvFigures,
  growthFigures,
  houseFigures,
  type Money,
  moneyBy,
  noMoney,
  staysIn,
  sumOfLines,
} from './dataScreenFigures';
import { categoriesOf, periodBefore, screenSpanOf, yearBefore } from './dataScreenPeriods';

const HOST = { host: 'configuration' } as const;

/**
 * Relies on the region of each store being listed in regions; a store from an unlisted region
 * would throw as soon as its city is read.
 */
const cityOf = ({ region }: Store) => regions.find((city) => city.region === region)!;

/**
 * No city code means all stores. The code is turned into text first because the comparison is
 * strict and a number would never match.
 */
const storesOfCity = (cityCode: string | null) =>
  stores.filter((store) => !cityCode || cityOf(store).cityCode === String(cityCode));

const rounded = (value: number) => Math.round(value * 100) / 100;

/** In per cent; nothing to compare with gives none. */
const changeOf = (now: number, before: number) => (before ? rounded(((now - before) / before) * 100) : undefined);

/**
 * The rate comes from the raw amounts, before yuan: a commission of 3000 on a gmv of 200000 gives
 * 1.5. Without any gmv it is 0.
 */
const lineOf = ({ gmv, commission }: Money['trade']): BusinessLine => ({
  gmv: yuan(gmv),
  commission: yuan(commission),
  rate: gmv ? rounded((commission / gmv) * 100) : 0,
});

/**
 * A store may lack a figure altogether, which counts as 0 here.
 */
const sumOf = (parts: Figures[], name: DetailFigure) => parts.reduce((sum, part) => sum + (part[name] ?? 0), 0);

/** Unsorted tables begin with the greatest figure of the first name. */
const figureNames = {
  stock: ['totalNum', 'addNum', 'lookNum', 'dealNum'],
  growth: ['userNum', 'addUserNum', 'leaveUserNum', 'storeNum', 'addStoreNum', 'closedStoreNum'],
  gmv: ['totalGmv', 'tradeGmv', 'rentGmv', 'xfGmv', 'xfOperateGmv'],
} as const;

/** All of them, with a 0 where there is nothing. */
const added = <Name extends DetailFigure>(parts: Figures[], names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, sumOf(parts, name)])) as Record<Name, number>;

/** What the rows of a table stand for, by the number of its tab. */
const groups: Record<number, (store: Store) => Pick<DetailRow, 'name' | 'code'>> = {
  // Only this grouping gives a code, as the others stand for several stores.
  1: ({ name, code }) => ({ name, code }),
  2: ({ tradeAreaId }) => ({ name: placeOf(tradeAreaId)?.tradeArea.name ?? '' }),
  3: ({ districtName }) => ({ name: districtName }),
  4: ({ brandId }) => ({ name: brandOf(brandId)?.name ?? '' }),
};

/**
 * Pairs each search field with the name it is matched against. The field names don't follow the
 * store's own: districtName searches the trade areas, regionName the store's districtName.
 */
const searched = [
  ['storeName', groups[1]],
  ['districtName', groups[2]],
  ['regionName', groups[3]],
  ['brandName', groups[4]],
] as const;

/**
 * A store must match all four fields, by any part of the name. A field left blank excludes no
 * store.
 */
const isFound = (store: Store, query: DetailQuery) =>
  searched.every(([field, groupOf]) => groupOf(store).name.includes(String(query[field] ?? '').trim()));

/**
 * Narrows the stores by city and search, gathers them into rows, adds up their figures and sorts.
 * Stores are filtered before they are grouped, so a row for a brand sums only its stores that were
 * found.
 */
function detailRows(figures: Map<string, Figures>, query: DetailQuery, names: readonly DetailFigure[]) {
  // The tab may arrive as text, hence Number. An unknown one fails before any work is done.
  const groupOf = groups[Number(query.tab)] ?? fail('请选择维度');
  const found = storesOfCity(query.cityCode).filter((store) => isFound(store, query));
  // Rows are formed by name alone: stores that share a name fall into one row, which takes its
  // code from the first. The row lists each of its cities once.
  const rows = [...groupsBy(found, (store) => groupOf(store).name)].map(
    ([, members]): DetailRow => ({
      ...groupOf(members[0]),
      cityName: [...new Set(members.map((store) => cityOf(store).cityName))].join('、'),
      ...added(
        members.map(({ id }) => figures.get(id) ?? {}),
        names,
      ),
    }),
  );
  // Only a column of this table is accepted for sorting; any other name falls back to the first
  // figure.
  const sorted = names.find((name) => name === query.orderName) ?? names[0];
  // Anything but 'asc' sorts downwards, including no order at all.
  const direction = query.orderType === 'asc' ? 1 : -1;
  return rows.sort((one, other) => direction * ((one[sorted] ?? 0) - (other[sorted] ?? 0)));
}

/**
 * Maps the label shown to the key that is looked up both in the consumer figures and in weights,
 * so a new kind needs an entry in both.
 */
const activeKinds = {
  'APP（安卓）': 'app',
  'APP（iOS）': 'tradeHouse',
  小程序: 'xcx',
  抖音: 'dy',
  网页: 'newHouse',
} as const;
/** How much of that day's visits each kind stands for. */
const weights = { app: 9, tradeHouse: 0.26, xcx: 7, dy: 8, newHouse: 0.2 };

interface Place {
  latitude: number;
  longitude: number;
}

/**
 * Straight-line distance in degrees, enough to rank cities: from (31, 120) to (31.3, 120.4) it is
 * 0.5. It takes the place first so that the result can be applied to many cities.
 */
const distanceTo = (place: Place) => (city: Place) =>
  Math.hypot(city.latitude - place.latitude, city.longitude - place.longitude);

/** In degrees: whoever is further away is in another city. */
const CITY = 0.8;

/** What the whole network earns, holds and wins, for those who lead it. */
export const dataScreenArea: Area = ({ get, post, world }) => {
  // Has to run first in a handler: fail throws, so nothing after it is worked out for other users.
  const refuseOthers = ({ user }: Pick<Call, 'user'>) => {
    if (!leadsNetwork(user)) fail('暂无权限');
  };

  // Adds up the chosen city's stores into one set of figures. A store without an entry in the map
  // adds nothing, and each name asked for is present in the result.
  const totalsOf = <Name extends DetailFigure>(
    { body }: Call<DataScreenFilter>,
    figuresOf: FiguresOf,
    names: readonly Name[],
  ) => {
    const figures = figuresOf(world, screenSpanOf(body));
    return added(
      storesOfCity(body.cityCode).map(({ id }) => figures.get(id) ?? {}),
      names,
    );
  };

  post<DataScreenFilter>(
    DEFAULT_API.POST_GMV_ECHART_DATA_SCREEN,
    (call): GmvAndCommission => {
      refuseOthers(call);
      const { body } = call;
      // Membership goes by object identity, so moneyBy must hand over the very store objects that
      // the stores list holds.
      const inCity = new Set(storesOfCity(body.cityCode));
      const span = screenSpanOf(body);
      // Puts the city's stores into the single group 'all' and leaves the others out with
      // undefined. The comparison is with a year earlier, whatever the length of the period.
      const [now, before] = [span, yearBefore(span)].map(
        (days) => moneyBy(world, days, (store) => (inCity.has(store) ? 'all' : undefined)).get('all') ?? noMoney(),
      );
      // If nothing was earned a year earlier, both lastPeriodCommission and chain are left
      // undefined, so the client can tell a missing comparison from no change.
      const [earned, earnedBefore] = [sumOfLines(now, 'commission'), sumOfLines(before, 'commission')];
      return {
        allGmv: yuan(sumOfLines(now, 'gmv')),
        allCommission: yuan(earned),
        lastPeriodCommission: earnedBefore ? yuan(earnedBefore) : undefined,
        chain: changeOf(earned, earnedBefore),
        tradeData: lineOf(now.trade),
        rentData: lineOf(now.rent),
        xfData: lineOf(now.xf),
        xfOperateData: lineOf(now.xfOperate),
      };
    },
    HOST,
  );

  post<DataScreenFilter>(
    DEFAULT_API.POST_COMMISSION_ECHART_DATA_SCREEN,
    (call): CommissionTrend => {
      refuseOthers(call);
      const { body } = call;
      const inCity = new Set(storesOfCity(body.cityCode));
      const categories = categoriesOf(body);
      // The category object itself is the group's key. Its end is exclusive, so a deal at the
      // moment where two categories meet counts only in the later one.
      const earned = moneyBy(world, screenSpanOf(body), (store, at) =>
        inCity.has(store) ? categories.find(({ from, to }) => at >= from && at < to) : undefined,
      );
      // Looks the money up by the same category objects, so the list must not be built anew in
      // between. Going through the categories rather than the map keeps the values in step with
      // the axis, even where nothing was earned.
      const values = (amountOf: (money: Money) => number) =>
        categories.map((category) => yuan(amountOf(earned.get(category) ?? noMoney())));
      return {
        xaxis: categories.map(({ name }) => name),
        totalValues: values((money) => sumOfLines(money, 'commission')),
        tradeValues: values(({ trade }) => trade.commission),
        rentValues: values(({ rent }) => rent.commission),
        xfValues: values(({ xf }) => xf.commission),
        xfOperateValues: values(({ xfOperate }) => xfOperate.commission),
      };
    },
    HOST,
  );

  post<DataScreenFilter & { type: StockType }>(
    DEFAULT_API.POST_HOUSE_ECHART_DATA_SCREEN,
    (call): StockTotals => {
      refuseOthers(call);
      // Shares houseFigures with the table further down, which keeps the totals equal to the sum
      // of its rows for the same type.
      return totalsOf(call, houseFigures(call.body.type), figureNames.stock);
    },
    HOST,
  );

  post<DataScreenFilter>(
    DEFAULT_API.POST_CUSTOMER_ECHART_DATA_SCREEN,
    (call): StockTotals => {
      refuseOthers(call);
      return totalsOf(call, customerFigures, figureNames.stock);
    },
    HOST,
  );

  post<DataScreenFilter>(
    DEFAULT_API.POST_STORE_USER_STATISTICS_SCREEN,
    (call): StoreTotals => {
      refuseOthers(call);
      return totalsOf(call, growthFigures, figureNames.growth);
    },
    HOST,
  );

  post<DataScreenFilter>(
    DEFAULT_API.POST_STORE_USER_DATA_SCREEN,
    (call): StoreTrend => {
      refuseOthers(call);
      const inCity = new Set(storesOfCity(call.body.cityCode));
      const categories = categoriesOf(call.body);
      // The names are given by position, so staysIn must keep listing the stays of stores before
      // those of users.
      const [storeValues, userValues] = Object.values(staysIn(world)).map((stays) => {
        const own = stays.filter(({ store }) => inCity.has(store));
        // Counts at each category's end, so the line shows how many there are at that time, not
        // how many joined during it.
        return categories.map(({ to }) => countAt(own, to));
      });
      return { xaxis: categories.map(({ name }) => name), storeValues, userValues };
    },
    HOST,
  );

  post<DataScreenFilter>(
    DEFAULT_API.POST_CLIENT_CUSTOMER_DATA_SCREEN,
    (call): ClientUserData => {
      refuseOthers(call);
      const span = screenSpanOf(call.body);
      const now = consumersIn(span);
      // The total runs up to the end of the chosen span, not to today, while the other numbers
      // cover the span only. The ratio compares with the period just before, unlike the
      // commission's, which looks a year back.
      return {
        customerTotal: newUsersOf(consumersUntil(span.to)),
        newCustomerNum: newUsersOf(now),
        newCustomerNumRatio: changeOf(newUsersOf(now), newUsersOf(consumersIn(periodBefore(call.body)))),
        tradeHouseNum: now.tradeHouse,
        newHouseNum: now.newHouse,
        videoNum: now.video,
        signOnlineNum: now.signOnline,
        pvNum: now.pv,
        uvNum: now.uv,
      };
    },
    HOST,
  );

  post<DataScreenFilter>(
    DEFAULT_API.POST_CLIENT_VIDEO_DATA_SCREEN,
    (call): ClientVideoData => {
      refuseOthers(call);
      const span = screenSpanOf(call.body);
      const now = consumersIn(span);
      // As with users, only the total reaches back before the span; the rest happened within it.
      return {
        videoTotal: consumersUntil(span.to).videos,
        addVideo: now.videos,
        publishUserNum: now.creators,
        viewUserNum: now.viewers,
        liveUserCount: now.streams,
        liveDuration: now.minutes,
        personViewers: now.streamViewers,
      };
    },
    HOST,
  );

  post<DataScreenFilter>(
    DEFAULT_API.POST_CLIENT_SURVEY_NEW_DATA_SCREEN,
    (call): ClientNewData => {
      refuseOthers(call);
      const categories = categoriesOf(call.body);
      // Each category serves as a span. map also passes an index, so an optional second parameter
      // added to consumersIn would silently receive it.
      const counted = categories.map(consumersIn);
      // The series follow the order of channels, as the legend does, and the values within each
      // follow the axis.
      return {
        legendData: channels.map((py) => ({ py })),
        xAxis: categories.map(({ name }) => name),
        summaryData: counted.map(newUsersOf),
        seriesData: channels.map((channel) => counted.map((day) => day[channel])),
      };
    },
    HOST,
  );

  post<DataScreenFilter>(
    DEFAULT_API.POST_CLIENT_SURVEY_ACTIVE_DATA_SCREEN,
    (call): ClientActiveData => {
      refuseOthers(call);
      const now = consumersIn(screenSpanOf(call.body));
      // Weighs the counts before comparing them: 100 for app gives 900 and 1000 for tradeHouse
      // gives 260. If the others are 0, the ratios are 77.59 and 22.41.
      const shares = Object.entries(activeKinds).map(([name, kind]) => ({ name, value: now[kind] * weights[kind] }));
      const all = shares.reduce((sum, { value }) => sum + value, 0);
      // With no visits at all the list is empty, which avoids dividing by 0. Each ratio is rounded
      // by itself, so together they may miss 100 by a little.
      return {
        legendDataList: all ? shares.map(({ name, value }) => ({ name, ratio: rounded((100 * value) / all) })) : [],
      };
    },
    HOST,
  );

  get(
    DEFAULT_API.GET_CITY_LIST_FILTER_DATA_SCREEN,
    (call): CitySection[] => {
      refuseOthers(call);
      // Groups the cities under the capital first letter of their pinyin, which therefore must not
      // be empty.
      const initials = groupsBy(regions, ({ pinyin }) => pinyin[0].toUpperCase());
      return [...initials]
        .sort(([one], [other]) => one.localeCompare(other))
        .map(([firstWord, cities]) => ({
          firstWord,
          orgCitys: cities.map(({ cityCode, cityName, region, pinyin }) => ({
            cityCode,
            cityName,
            cityId: region,
            tag: pinyin,
          })),
        }));
    },
    HOST,
  );

  get(DEFAULT_API.GET_CITY_NAME_BY_LA_LO, ({ query }): { cityName?: string } => {
    const place = { latitude: Number(query.latitude), longitude: Number(query.longitude) };
    const distance = distanceTo(place);
    // Sorts a copy, because sort works in place and would reorder the shared list of regions.
    const [nearest] = [...regions].sort((one, other) => distance(one) - distance(other));
    // The nearest city counts only within the limit. Missing or unreadable coordinates make the
    // distance NaN, which fails the comparison and gives no name either.
    return { cityName: distance(nearest) < CITY ? `${nearest.cityName}市` : undefined };
  });

  // Makes the handler of a table from its source of figures and its columns. The rows are sorted
  // before pageOf cuts out a page, so the order holds across pages.
  const tableOf =
    (figuresOf: FiguresOf, names: readonly DetailFigure[]) =>
    (call: Call<DetailQuery>): PagedListReply<DetailRow> => {
      refuseOthers(call);
      const { body } = call;
      return pageOf(detailRows(figuresOf(world, screenSpanOf(body)), body, names), body);
    };
  post(DEFAULT_API.POST_COMMISSION_GMV_DATA_DETAIL_SCREEN, tableOf(gmvFigures, figureNames.gmv), HOST);
  post(DEFAULT_API.POST_CUSTOMER_DATA_DETAIL_SCREEN, tableOf(customerFigures, figureNames.stock), HOST);
  post(DEFAULT_API.POST_STORE_DATA_DETAIL_SCREEN, tableOf(growthFigures, figureNames.growth), HOST);
  // The figures depend on the type in the request, so this handler is built anew for each call;
  // without a type, 1 is used.
  post(
    DEFAULT_API.POST_HOUSE_DATA_DETAIL_SCREEN,
    (call: Call<DetailQuery>) => tableOf(houseFigures(call.body.type ?? 1), figureNames.stock)(call),
    HOST,
  );
};
