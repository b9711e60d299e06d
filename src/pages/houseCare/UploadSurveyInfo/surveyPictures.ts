import { surveyRoomOf } from '@/component/shared/photos/surveyRoomOf';
import { isCode } from '@/core/utils/isCode';
import type { HouseSurveyImages, SurveyCell } from '@/services/houseRecords';
import type { SurveyDescription } from '@/services/houseSurveyService';

/** A photo and what it shows, in the codes of the survey's rooms; 0 where nothing was chosen. */
export interface SurveyPicture {
  imgUrl: string;
  imgId?: string | null;
  isTitle: boolean;
  funcTypeIndex: number;
  funcNameIndex: number;
  typeNameIndex: number;
}

const FLOOR_PLAN = 0;

export const noRoom = { funcTypeIndex: 0, funcNameIndex: 0, typeNameIndex: 0 };

/** Room type, room name and description of a photo, each with what can be chosen there. */
export function roomLevels(tree: SurveyDescription[], picture: Omit<SurveyPicture, 'imgUrl' | 'isTitle'>) {
  const { funcTypeIndex: roomType, funcNameIndex: roomName, typeNameIndex: roomDescribe } = picture;
  const [type, name, description] = surveyRoomOf(tree, { roomType, roomName, roomDescribe });
  return [
    { key: 'funcTypeIndex', title: '功能间类型', chosen: type, options: tree },
    { key: 'funcNameIndex', title: '功能间名称', chosen: name, options: type?.describeVOList ?? [] },
    { key: 'typeNameIndex', title: '类型', chosen: description, options: name?.describeVOList ?? [] },
  ] as const;
}

/** What a new photo is taken for: the first of each level. */
export function firstRoom([type]: SurveyDescription[]) {
  const [name] = type?.describeVOList ?? [];
  const [description] = name?.describeVOList ?? [];
  return {
    funcTypeIndex: type?.index ?? 0,
    funcNameIndex: name?.index ?? 0,
    typeNameIndex: description?.index ?? 0,
  };
}

/** Of several with one address the last stays, but before all the title picture. */
const withoutRepeated = (cells: SurveyCell[]) =>
  cells.filter(({ cellImgUrl, isTitle }, place) => {
    const others = cells.filter((cell, at) => at !== place && cell.cellImgUrl === cellImgUrl);
    return isTitle || !others.some((cell) => cell.isTitle || cells.indexOf(cell) > place);
  });

/** A saved survey as the editor holds it. The floor plan is undefined where the survey says nothing of it. */
export function picturesOf(reply: HouseSurveyImages, tree: SurveyDescription[]) {
  const cells = withoutRepeated(Array.isArray(reply) ? reply : (reply.tradeHouseSurveyCellVOS ?? []));
  const plan = cells.findLast(({ roomName }) => isCode(roomName, FLOOR_PLAN));
  const photos = cells.filter(({ roomName, cellImgUrl }) => !isCode(roomName, FLOOR_PLAN) && cellImgUrl);
  const pictures = photos.map(({ cellImgUrl = '', cellImgId, isTitle = false, ...cell }): SurveyPicture => {
    const codes = {
      funcTypeIndex: cell.roomType ?? 0,
      funcNameIndex: cell.roomName ?? 0,
      typeNameIndex: cell.roomDescribe ?? 0,
    };
    const known = roomLevels(tree, codes).map(({ key, chosen }) => [key, chosen?.index ?? 0]);
    const room = isTitle ? noRoom : (Object.fromEntries(known) as typeof noRoom);
    return { imgUrl: cellImgUrl, imgId: cellImgId, isTitle, ...room };
  });
  return { pictures, plan: plan && (plan.cellImgUrl ?? '') };
}

/** As they are sent; the title picture says nothing of its room. */
export const cellsOf = (pictures: SurveyPicture[]) =>
  pictures.map(
    ({ imgUrl, imgId, isTitle, ...room }): SurveyCell => ({
      cellImgUrl: imgUrl,
      cellImgId: imgId || null,
      roomType: isTitle ? null : room.funcTypeIndex,
      roomName: isTitle ? null : room.funcNameIndex,
      roomDescribe: isTitle ? null : room.typeNameIndex,
      isTitle,
    }),
  );

/** Why the photos cannot be saved yet; nothing when they can. A greatest number of 0 is none. */
export function faultIn(pictures: SurveyPicture[], { least, most = 0 }: { least: number; most?: number }) {
  if (!pictures.length) return '请上传实勘图';
  if (pictures.length < least) return `请至少上传${least}张实勘图`;
  if (most && pictures.length > most) return `最多只能上传${most}张实勘图`;
  const unknown = pictures.find(({ isTitle, funcTypeIndex, funcNameIndex }) => {
    return !isTitle && !(funcTypeIndex && funcNameIndex);
  });
  if (unknown) return unknown.funcTypeIndex ? '请选择功能间名称' : '请选择功能间类型';
  return pictures.some(({ isTitle }) => isTitle) ? undefined : '请设置标题图';
}
