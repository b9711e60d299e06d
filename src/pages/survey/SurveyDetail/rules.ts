import { SURVEY_STATUS, type SurveyStatus } from '@/core/surveyStatus';
import { isCode } from '@/core/utils/isCode';
import type { SurveyClaimDetail, SurveyType } from '@/services/surveyService';

export type OrderAction = 'move' | 'giveUp' | 'start' | 'end' | 'makeVr' | 'cancel' | 'feedback';

interface Situation {
  role: string;
  roleNum: string;
  status: SurveyStatus;
  surveyType: SurveyType;
}

const { booked, shooting, shot, done, cancelled, withdrawn } = SURVEY_STATUS;
const ended: SurveyStatus[] = [cancelled, withdrawn];

/** What a user can do with an order as it stands; the last one is what is to be done next. */
export function actionsFor({ role, roleNum, status, surveyType }: Situation): OrderAction[] {
  if (role === 'SK') {
    if (status === booked) return ['move', 'giveUp', 'start'];
    if (status === shooting) return ['end'];
    return status === shot && surveyType === 1 ? ['makeVr'] : [];
  }
  if (role === 'SKM') {
    if (status === done) return ['feedback'];
    return ended.includes(status) || status === booked ? [] : ['cancel'];
  }
  return status === booked && roleNum !== '001' ? ['giveUp'] : [];
}

const FLOOR_PLANS = 0;

/** The pictures of an order: rooms, each picture once, floor plans, and the cover of its tour. */
export function picturesOf(
  { tradeSurveyImageTotalVO = [], vrUrl, vrShowUrl = '' }: Partial<SurveyClaimDetail>,
  usualCover: string,
) {
  const all = tradeSurveyImageTotalVO.flatMap(({ roomName, images = [] }) =>
    images.map(({ cellImgUrl = '', isTitle }) => ({ roomName, uri: cellImgUrl, isTitle })),
  );
  const drawn = all.filter(({ uri }) => uri !== '');
  const others = drawn.filter(({ isTitle }) => !isTitle);
  const cover = drawn.findLast(({ isTitle }) => isTitle)?.uri ?? vrShowUrl;
  return {
    cover: cover || (vrUrl ? usualCover : ''),
    floorPlans: others.filter(({ roomName }) => isCode(roomName, FLOOR_PLANS)).map(({ uri }) => uri),
    rooms: [...new Set(others.filter(({ roomName }) => !isCode(roomName, FLOOR_PLANS)).map(({ uri }) => uri))],
  };
}
