/*
 * Lists the stores that a person may see, sets a store's monthly targets beside what it has
 * earned, and saves new targets. Each route finds its stores through storesOf, so the right and
 * the region limit reading and saving alike. Months travel as text such as 2024-07 and are checked
 * by monthOf before they are used.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { StoreTargetRecord, StoreTargetRow, TargetSave } from '@/services/targetManageService';
import { type Area, type Call, fail, pageOf } from '../area';
import { amountEntered } from '../entered';
import { need } from '../rights';
import { storesSeenBy } from '../world/figureRights';
import { commissionOf, earningsBy, noFigures } from '../world/figures';
import { placeOf } from '../world/regions';
import { commissionTarget } from '../world/storeTargets';

interface ListQuery {
  goalDate: string;
  name?: string;
  page: number;
  size: number;
}

const monthOf = (month: unknown) =>
  /^\d{4}-(0[1-9]|1[0-2])$/.test(String(month)) ? String(month) : fail('请选择月份');

function storesOf({ user, region }: Pick<Call, 'user' | 'region'>) {
  need(user, 'homeModulesstatement');
  return storesSeenBy(user, region);
}

/**
 * A store that does not exist and one outside the user's view get the same refusal.
 */
const storeNamed = (call: Pick<Call, 'user' | 'region'>, storeId: unknown) =>
  storesOf(call).find(({ id }) => id === storeId) ?? fail('暂无权限查看该门店');

/**
 * Rounds through text and back: 12.7 becomes 13 with no decimals, for counts, and stays 12.7 with
 * two, for commissions.
 */
const numberOf = (entered: unknown, decimals: number) =>
  Number(amountEntered(entered, '请正确输入目标').toFixed(decimals));

/** What stores have set themselves for a month. */
export const storeTargetsArea: Area = ({ get, post, world }) => {
  const { storeTargets } = world;

  post<ListQuery>(DEFAULT_API.TARGET_MANAGE_LIST, (call): PagedListReply<StoreTargetRow> => {
    const { name = '', ...query } = call.body;
    const month = monthOf(query.goalDate);
    // The name may match the store or its district; without one, all visible stores remain.
    const found = storesOf(call).filter((store) => `${store.name} ${store.districtName}`.includes(name));
    return pageOf(found, query, (store) => ({
      storeId: store.id,
      storeName: store.name,
      goalDate: storeTargets.of(store, month) ? month : '',
    }));
  });

  get(DEFAULT_API.GET_STORE_TARGET, (call): StoreTargetRecord => {
    const store = storeNamed(call, call.query.storeId);
    const month = monthOf(call.query.goalDate);
    const first = dayjs(month);
    // For 2024-07 this runs from the start of 1 July to the start of 1 August.
    const span = { from: first.valueOf(), to: first.add(1, 'month').valueOf() };
    // A store without earnings in the month is missing from the map and gets empty figures
    // instead. Commissions are divided by 100 below: 123450 is sent as 1234.5.
    const sums = earningsBy(world, span, ({ storeId }) => storeId).get(store.id) ?? noFigures();
    // Undefined when nothing was set: the spread below then adds no fields, while the earnings are
    // still sent.
    const target = storeTargets.of(store, month);
    const place = placeOf(store.tradeAreaId);
    return {
      storeId: store.id,
      storeName: store.name,
      regionId: String(place?.area.id ?? ''),
      regionName: store.districtName,
      businessDistrictId: store.tradeAreaId,
      businessDistrictIdName: place?.tradeArea.name ?? '',
      ...target,
      summaryCommission: target && commissionTarget(target, 'summary'),
      commissionPrice: commissionOf(sums) / 100,
      tradeCount: sums['trade.signed'],
      tradeCommissionPrice: sums['trade.commission'] / 100,
      newHouseCount: sums['newHome.signed'],
      newHouseCommissionPrice: sums['newHome.commission'] / 100,
      rentCount: sums['rent.signed'],
      rentCommissionPrice: sums['rent.commission'] / 100,
    };
  });

  /** Who leads a store sets its own targets. */
  post<TargetSave>(DEFAULT_API.SAVE_STORE_TARGET, (call) => {
    // Seeing a store is not enough to set its targets, so this role is turned away before the
    // store is looked up.
    if (call.user.role === 'SA') fail('暂无权限');
    const { body } = call;
    // Store, month and all six amounts are checked before set runs, so one bad entry leaves the
    // former targets as they were.
    storeTargets.set(storeNamed(call, body.storeId), monthOf(body.goalDate), {
      tradeOrderCount: numberOf(body.tradeOrderCount, 0),
      tradeCommission: numberOf(body.tradeCommission, 2),
      newOrderCount: numberOf(body.newOrderCount, 0),
      newCommission: numberOf(body.newCommission, 2),
      rentOrderCount: numberOf(body.rentOrderCount, 0),
      rentCommission: numberOf(body.rentCommission, 2),
    });
  });
};
