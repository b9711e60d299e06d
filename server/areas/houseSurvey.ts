/*
 * Serves the survey photos of a house: the rooms and limits a client needs, the state of its
 * upload button, the pictures on record and the upload itself. Reading pictures and uploading both
 * pass through `openHouse`, which finds the house and stops users who may not upload. An upload
 * then checks the count, the single title picture and the picture addresses, in that order, and
 * hands over to `uploadSurvey` only when all of them hold. Uploading and updating share one
 * handler.
 */
import { DEFAULT_API } from '@/core/api';
import type { HouseSurveyImages, SurveyCell } from '@/services/houseRecords';
import type { SurveyUpload as Upload } from '@/services/houseSurveyService';
import { type Area, type Call, fail } from '../area';
import { picturesEntered } from '../entered';
import type { House } from '../world/houses';
import { isSurveyRoom, surveyRooms } from '../world/surveyRooms';
import {
  editedSurvey,
  leastPhotos,
  mayUploadSurvey,
  type SurveyPhoto,
  shownSurvey,
  surveyLimits,
  uploadSurvey,
} from '../world/surveyUploads';
import { houseNamed, surveyCells } from './houseRecord';
import { keepMarkLogs } from './markLogs';

/**
 * The title picture needs no room, so its room fields are dropped unread. For the others
 * `Number(...) || null` turns an empty, zero or non-numeric description into null, while '2'
 * becomes 2.
 */
function photoOf({ roomType, roomName, roomDescribe, isTitle }: SurveyCell, id: string): SurveyPhoto {
  if (isTitle) return { id };
  if (!roomType || !roomName || !isSurveyRoom(roomType, roomName)) return fail('请选择功能间名称');
  return { id, room: { roomType, roomName, roomDescribe: Number(roomDescribe) || null } };
}

/**
 * The lower bound depends on the house and holds for both kinds; the upper one binds trade houses
 * only.
 */
function checkNumber(house: House, count: number) {
  const least = leastPhotos(house);
  if (count < least) fail(`请至少上传${least}张实勘图`);
  if (house.kind === 'trade' && count > surveyLimits.maxPicNum) fail(`最多只能上传${surveyLimits.maxPicNum}张实勘图`);
}

/** The photos that agents put on record; nobody else sees them before they were judged. */
export const houseSurveyArea: Area = (tools) => {
  const { get, post, world } = tools;

  get(DEFAULT_API.HOUSE_SURVEY_ROOMS, () => surveyRooms);
  get(DEFAULT_API.HOUSE_SURVEY_LIMITS, () => ({
    minPicNum: surveyLimits.minPicNum,
    maxPicNum: surveyLimits.maxPicNum,
  }));
  get(DEFAULT_API.HOUSE_SURVEY_RENT_MINIMUM, () => ({ rentSurveyMinNum: surveyLimits.rentSurveyMinNum }));
  get(DEFAULT_API.HOUSE_SURVEY_BUTTON, (call) => {
    const house = houseNamed(call);
    if (!mayUploadSurvey(house, call.user)) return { button: '0' };
    return { button: editedSurvey(world, house).photos.length ? '1' : '2' };
  });

  // Reading passes no `id` and relies on the ids of the call, whereas an upload names its house in
  // the body.
  const openHouse = (call: Pick<Call, 'ids' | 'user'>, id?: unknown) => {
    const house = houseNamed({ world, ids: call.ids }, id);
    return mayUploadSurvey(house, call.user) ? house : fail('暂无权限上传该房源的实勘图');
  };
  get(DEFAULT_API.HOUSE_SURVEY_PICTURES, (call): HouseSurveyImages => {
    const house = openHouse(call);
    const cells = surveyCells(editedSurvey(world, house), call);
    return house.kind === 'trade' ? { tradeHouseSurveyCellVOS: cells } : cells;
  });

  const upload = (call: Call<Upload>) => {
    const { houseId, cells, houseTypeImgUrl } = call.body;
    const house = openHouse(call, houseId);
    checkNumber(house, cells.length);
    // Exactly one cell must be the title: `title` is missing when there is none, and `another` is
    // set when there are two or more.
    const [title, another] = cells.filter(({ isTitle }) => isTitle);
    if (!title || another) fail('请设置标题图');
    const before = [shownSurvey(house), editedSurvey(world, house)].flatMap(({ photos, planId }) => [
      ...photos.map(({ id }) => id),
      planId,
    ]);
    const addresses = cells.map(({ cellImgUrl }) => cellImgUrl);
    const ids = picturesEntered(world, addresses, { before, most: cells.length });
    // Ids are matched to cells by place below, so a shorter list would put pictures in the wrong
    // rooms.
    if (ids.length < cells.length) fail('请上传实勘图');
    const photos = cells.map((cell, place) => photoOf(cell, ids[place]));
    const [planId] = picturesEntered(world, houseTypeImgUrl, { before, most: 1 });
    // `title` is the same object as in `cells`, so `indexOf` finds its place: a title in the third
    // cell takes `ids[2]`.
    uploadSurvey(world, { house, photos, titleId: ids[cells.indexOf(title)], planId }, call.user);
  };
  post<Upload>(DEFAULT_API.HOUSE_SURVEY_UPLOAD, upload);
  post<Upload>(DEFAULT_API.HOUSE_SURVEY_UPDATE, upload);
  keepMarkLogs(tools, [DEFAULT_API.HOUSE_SURVEY_UPDATE_MARK_LOG]);
};
