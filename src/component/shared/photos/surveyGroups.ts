import type { HouseSurveyImages } from '@/services/houseRecords';
import type { AlbumGroup } from './albumGroups';

/** By the codes of a survey. */
export const roomNames = ['户型', '卧室', '客厅', '厨房', '卫生间', '花园', '阳台', '餐厅', '衣帽间', '储藏室'];

interface Cell {
  roomName?: number | string | null;
  cellImgUrl?: string;
}

/** Pictures of rooms by the room, in the order in which it first occurs, each picture once; the cover has no room. */
export function groupByRoom(cells: readonly Cell[]): AlbumGroup[] {
  const groups = new Map<string, Set<string>>();
  for (const { roomName, cellImgUrl } of cells) {
    if (!cellImgUrl) continue;
    const name = roomName === undefined || roomName === null ? '封面' : (roomNames[Number(roomName)] ?? '');
    groups.set(name, (groups.get(name) ?? new Set()).add(cellImgUrl));
  }
  return [...groups].map(([name, pictures]) => ({ name, imageList: [...pictures] }));
}

/** A rental's reply is its pictures alone. */
export const surveyGroups = (reply: HouseSurveyImages) =>
  groupByRoom(Array.isArray(reply) ? reply : (reply.tradeHouseSurveyCellVOS ?? []));
