import type { SurveyDescription } from '@/services/houseSurveyService';

/** What a survey's photo shows: the kind of room, the room, and how much of it. */
export interface ShownRoom {
  roomType: number;
  roomName: number;
  roomDescribe: number | null;
}

const node = (name: string, index: number, ...describeVOList: SurveyDescription[]) => ({ name, index, describeVOList });
const named = (...names: string[]) => names.map((name, place) => node(name, place + 1));

/** The names have the codes by which every album knows the rooms; 0 marks the floor plan. */
export const surveyRooms: SurveyDescription[] = [
  node('厅', 1, node('客厅', 2, ...named('全景', '局部')), node('餐厅', 7, ...named('全景', '局部'))),
  node('室', 2, node('卧室', 1, ...named('主卧', '次卧', '儿童房', '书房'))),
  node('厨卫', 3, node('厨房', 3, ...named('开放式', '独立式')), node('卫生间', 4, ...named('主卫', '客卫'))),
  node('室外', 4, node('阳台', 6, ...named('南阳台', '北阳台')), node('花园', 5)),
  node('储物', 5, node('衣帽间', 8), node('储藏室', 9)),
];

export const isSurveyRoom = (roomType: unknown, roomName: unknown) =>
  surveyRooms.find(({ index }) => index === roomType)?.describeVOList?.some(({ index }) => index === roomName) ?? false;

/** In the order in which the drawn pictures of a home are numbered: type, name and kind. */
const drawnRooms = [
  [1, 2, 1],
  [2, 1, 1],
  [3, 3, 2],
  [3, 4, 1],
  [1, 7, 1],
  [2, 1, 4],
  [4, 6, 1],
  [2, 1, 3],
];

/** Nothing of a picture that somebody took. */
export function drawnRoom(pictureId: string): ShownRoom | undefined {
  const [, number] = /^room-\d+-(\d+)$/.exec(pictureId) ?? [];
  if (!number) return undefined;
  const [roomType, roomName, roomDescribe] = drawnRooms[Number(number) % drawnRooms.length];
  return { roomType, roomName, roomDescribe };
}
