/*
 * Serves the banked houses as lists and details and lets a user claim one. Each handler is made by
 * a function that fixes the kind of house, so trade and rent share their code but have separate
 * paths. The user's right is checked before anything is looked up, and a claim has to pass further
 * checks on the house and its door before the world is changed.
 */
import { DEFAULT_API } from '@/core/api';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { need } from '../rights';
import { type BankQuery, claim, findBanked } from '../world/dataBank';
import { houseAt } from '../world/houseEntries';
import { maySeeProtected, needCityOf } from '../world/houseRights';
import type { HouseKind } from '../world/houses';
import { houseNamed } from './houseRecord';
import { houseRow } from './houseRows';

const RIGHT = 'homeModulesfunctionButtonListinformationDisk';

/** The data bank: houses that are off the market. */
export const dataBankArea: Area = ({ get, post, world }) => {
  const listOf = (kind: HouseKind) => (call: Call<BankQuery & Paged>) => {
    need(call.user, RIGHT);
    // houseId is set after the spread, so it wins over a field of that name in the row.
    return pageOf(findBanked(world.dataBank, kind, call.body, call), call.body, (house) => ({
      ...houseRow(house, call),
      houseId: house.id,
    }));
  };
  post(DEFAULT_API.DATAPLATE_LIST, listOf('trade'));
  post(DEFAULT_API.DATAPLATE_RENT_LIST, listOf('rent'));

  const detailOf = (kind: HouseKind) => (call: Call) => {
    need(call.user, RIGHT);
    // Both id and kind must match: a rent house asked for through the trade path is reported as
    // not existing.
    const house = world.dataBank.find(({ id, kind: own }) => id === call.id && own === kind) ?? fail('房源不存在');
    return { ...houseRow(house, call), houseId: house.id, type: house.bank.status };
  };
  get(DEFAULT_API.DATAPLATE_HOUSEDETAIL, detailOf('trade'));
  get(DEFAULT_API.DATAPLATE_HOUSEDETAILREACT, detailOf('rent'));

  const claimOf = (kind: HouseKind) => (call: Call<{ houseId: string }>) => {
    need(call.user, RIGHT);
    const house = houseNamed({ world, ids: [kind] }, call.body.houseId);
    needCityOf(house, call.user);
    if (!house.bank) fail('该房源已被认领');
    // Another record of the same kind may stand for the same door. It blocks the claim only if it
    // is not banked itself. The message gives its code to those who may see it and otherwise says
    // only that it is protected.
    const other = houseAt(world, kind, house.doorId);
    if (other && !other.bank) {
      fail(`该房源已重新录入，${maySeeProtected(other, call.user) ? `房源编号${other.code}` : '且已申请保护'}`);
    }
    // This comes last because each failed check above throws, which leaves the house unclaimed.
    claim(world, house, call.user, call.user.storeId);
  };
  post(DEFAULT_API.DATAPLATE_DDETAIL_KNOW, claimOf('trade'));
  post(DEFAULT_API.DATAPLATE_DDETAILREACT_KNOW, claimOf('rent'));
};
