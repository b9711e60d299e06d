import { isSameId } from '@/core/utils/isSameId';
import type { HouseTypeItem, NewHouseDetailRecord, ProjectBuilding } from '@/services/newHomeRecords';

/** The buildings of one status. */
export interface BuildingGroup {
  categroyName?: number;
  buidingList: ProjectBuilding[];
}

/** By rising status; buildings without one stand last. */
export function buildingInfo({ newHouseBuildings = [] }: NewHouseDetailRecord): BuildingGroup[] {
  const codes = newHouseBuildings.map(({ status }) =>
    status === undefined ? Number.POSITIVE_INFINITY : Number(status),
  );
  return [...new Set(codes)]
    .sort((one, other) => one - other)
    .map((code) => ({
      categroyName: Number.isFinite(code) ? code : undefined,
      buidingList: newHouseBuildings.filter((_, index) => codes[index] === code),
    }));
}

/** The whole record of a house type that a building names; the last one where ids repeat. */
export const houseTypeOf = (id: string, { newHouseModelOfRoomVOList: groups = [] }: NewHouseDetailRecord) =>
  groups
    .flatMap(({ modelList = [] }) => modelList)
    .filter((model) => isSameId(model.id, id))
    .at(-1);

/** The first title cell, else the first floor plan of the project. */
export const pictureIn = (
  { cells = [] }: HouseTypeItem,
  { newHouseModelOfRoomVOList: groups = [] }: NewHouseDetailRecord,
) => cells.find(({ isTitle }) => Number(isTitle) === 1)?.cellImgUrl || groups[0]?.modelList?.[0]?.doorModelImgUrl || '';
