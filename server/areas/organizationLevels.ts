/*
 * Lets a client open a city's organisation level by level. levelBelow lists what stands under an
 * id, and membersOf gives the people once a node is marked as a leaf. Trade areas and the
 * ungrouped node are not units: they are derived here, and their ids are recognised again when the
 * client sends them back.
 */
import type { OrgLevelNode } from '@/services/personalCenterService';
import { fail } from '../area';
import { type Unit, unitsIn } from '../world/organization';
import type { Account } from '../world/people';
import { placeOf } from '../world/regions';
import { storeOf } from '../world/stores';

const isLeaf = ({ kind }: Unit) => kind === 'group' || kind === 'department';
const nodeOf = (unit: Unit): OrgLevelNode => ({ mainId: unit.id, name: unit.name, isLeaf: isLeaf(unit) });

/**
 * Both exported functions build this id the same way; if one changed alone, the ungrouped node
 * could be listed but not opened.
 */
const ungroupedId = (city: Unit) => `${city.id}-ungrouped`;

/** The stores of a district stand in its trade areas. */
function tradeAreasOf(district: Unit): OrgLevelNode[] {
  // Keyed by id, so three stores in areas a, a and b give two nodes. Stores whose trade area isn't
  // found are left out.
  const areas = new Map<string, string>();
  for (const { id } of district.units) {
    const { tradeArea } = placeOf(storeOf(id)?.tradeAreaId ?? '') ?? {};
    if (tradeArea) areas.set(tradeArea.id, tradeArea.name);
  }
  return [...areas].map(([mainId, name]) => ({ mainId, name, isLeaf: false }));
}

/** What stands right below a part of the organisation. */
export function levelBelow(city: Unit, parentId: string): OrgLevelNode[] {
  const parent = unitsIn(city).find(({ id }) => id === parentId);
  if (parent?.kind === 'district') return tradeAreasOf(parent);
  if (parent) {
    const ungrouped = { mainId: ungroupedId(city), name: '未分组', isLeaf: true };
    // People directly under the city belong to no unit below it, so they get a node of their own,
    // and only when there are any.
    return [...parent.units.map(nodeOf), ...(parent === city && city.people.length ? [ungrouped] : [])];
  }
  // An id that is no unit is tried as a trade area. One without stores in this city counts as
  // unknown.
  const inArea = unitsIn(city).filter(({ id, kind }) => kind === 'store' && storeOf(id)?.tradeAreaId === parentId);
  return inArea.length ? inArea.map(nodeOf) : fail('该组织不存在');
}

/** Everybody in a part without further levels. */
export function membersOf(city: Unit, id: string): Account[] {
  if (id === ungroupedId(city)) return city.people;
  return unitsIn(city).find((unit) => unit.id === id && isLeaf(unit))?.people ?? fail('该组织不存在');
}
