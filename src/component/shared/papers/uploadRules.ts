import { AppStorage } from '@/core/AppStorage';
import { isInProtection } from '@/core/entrustDictionaries';
import type { HouseVideoInfo } from '@/services/entrustRecords';

/** What decides who may bring papers and films to a house. */
export interface UploadRules {
  createTime?: string;
  currentTime?: string;
  /** In days. */
  limitDay?: number;
  isUploadTag?: boolean;
  isMaintainer?: boolean;
  isDiscover?: boolean;
  otherDiscoverUploadTag?: boolean | string;
  /** Only said at a tap: whoever works in several cities can change. */
  cityRefusal?: string;
}

/** Whether the first days of the house, in which only its own people bring anything, keep the user out. */
export function isLocked(rules: UploadRules) {
  const { createTime, currentTime, limitDay = 7, isMaintainer, isDiscover, otherDiscoverUploadTag } = rules;
  const [created, now] = [createTime, currentTime].map((time) => new Date((time ?? '').replace(' ', 'T')).getTime());
  const isOpen = isMaintainer || isDiscover || Boolean(otherDiscoverUploadTag);
  return !isOpen && isInProtection(created, now, limitDay);
}

const MOST_FILMS = 3;
const REFUSED = 3;

/** A film that was refused leaves its place to another. */
const placesTaken = (films: HouseVideoInfo[]) => films.filter(({ status }) => status !== REFUSED).length;

export const hasRoomForFilm = (films: HouseVideoInfo[] = []) => placesTaken(films) < MOST_FILMS;

/** Whether a house has films, and how many as long as there is room for another. */
export function filmsState(films: HouseVideoInfo[]) {
  const taken = placesTaken(films);
  const count = taken > 0 && taken < MOST_FILMS ? `${taken}/${MOST_FILMS}` : '';
  return { isUploaded: taken > 0, text: `${taken ? '已上传' : '未上传'} ${count}` };
}

/** Why the user cannot add a film to the house; nothing when he can. The platform asks the same. */
export function filmRefusal(rules: UploadRules, films?: HouseVideoInfo[]) {
  if (!AppStorage.get('Authenticate')?.uploadHousePopularizeVideo) return '暂无权限';
  if (!rules.isUploadTag) return '该房源当前不可上传视频';
  if (isLocked(rules)) return `${rules.limitDay ?? 7}天内只有录入人、维护人才能上传视频`;
  return hasRoomForFilm(films) ? rules.cityRefusal : '视频数量已达到上限';
}
