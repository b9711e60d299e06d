import dayjs from 'dayjs';
import { newTakeLookResult } from '@/core/takeLookFeedback';
import { isSameId } from '@/core/utils/isSameId';
import { codesOf } from '@/core/utils/labels';
import type { TakeLookHouse, TakeLookInput, TakeLookRecord, TakeLookResult } from '@/services/customerRecords';

/** A photo from the spot, with the place where it was taken; a stored one may come without its place. */
export type SpotPhoto = Pick<TakeLookResult, 'longitude' | 'latitude' | 'takeLookImgAddress'> & { takeLookImg: string };

/** A house with what came of showing it. */
export interface ShownHouse {
  house: TakeLookHouse;
  result: TakeLookResult;
}

export interface TakeLookForm {
  /** 0 for sale, 1 for rent. */
  takeLookType: number;
  /** "2026-03-01", empty until it was chosen. */
  day: string;
  startTime: string;
  endTime: string;
  conclusion: string;
  seePeople: string;
  seePeopleId: string;
  shown: ShownHouse[];
  photo?: SpotPhoto;
}

const today = () => dayjs().format('YYYY-MM-DD');

/** The days of a take-look: today, the day before, and the one that a stored record has. */
export function daysOf(stored?: TakeLookRecord) {
  const days = [
    { name: '今天', day: today() },
    { name: '前一天', day: dayjs().subtract(1, 'day').format('YYYY-MM-DD') },
  ];
  const own = stored?.takeLookStart.slice(0, 10);
  return own && days.every(({ day }) => day !== own) ? [...days, { name: own, day: own }] : days;
}

export const emptyForm = (takeLookType: number): TakeLookForm => ({
  takeLookType,
  day: '',
  startTime: '',
  endTime: '',
  conclusion: '',
  seePeople: '',
  seePeopleId: '',
  shown: [],
});

function photoOf({ takeLookImg, longitude, latitude, takeLookImgAddress }: Partial<TakeLookResult> = {}) {
  return takeLookImg ? { takeLookImg, longitude, latitude, takeLookImgAddress } : undefined;
}

export const storedForm = (look: TakeLookRecord): TakeLookForm => ({
  takeLookType: look.takeLookType,
  day: look.takeLookStart.slice(0, 10),
  startTime: look.takeLookStart.slice(-5),
  endTime: look.takeLookEnd.slice(-5),
  conclusion: look.conclusion,
  seePeople: look.accompanyBy ?? '',
  seePeopleId: look.accompanyId ?? '',
  shown: look.houseResourceVOList.map((house) => ({ house, result: resultOf(house) })),
  photo: photoOf(look.houseResourceVOList[0]),
});

function resultOf(stored: TakeLookResult): TakeLookResult {
  const fields = Object.keys(newTakeLookResult('')) as (keyof TakeLookResult)[];
  return Object.fromEntries(fields.map((field) => [field, stored[field]])) as unknown as TakeLookResult;
}

const DISLIKES = [
  'discontentPrice',
  'discontentFloor',
  'discontentHousing',
  'discontentEnvironment',
  'discontentOther',
] as const;

/** As the feedback sheet opens it: stored codes may be texts, and a list may be missing. */
export const openedResult = (result: TakeLookResult): TakeLookResult => ({
  ...result,
  ...Object.fromEntries(DISLIKES.map((field) => [field, codesOf(result[field]).map(Number)])),
});

/** The houses that were chosen: those that stay keep their feedback, and each choice asks for a new photo. */
export function withHouses(form: TakeLookForm, chosen: TakeLookHouse[]): TakeLookForm {
  const isChosen = ({ house }: ShownHouse) => chosen.some(({ houseId }) => isSameId(houseId, house.houseId));
  const added = chosen.filter(({ houseId }) => form.shown.every(({ house }) => !isSameId(house.houseId, houseId)));
  return {
    ...form,
    shown: [
      ...form.shown.filter(isChosen),
      ...added.map((house) => ({ house, result: newTakeLookResult(house.houseId) })),
    ],
    photo: undefined,
  };
}

/** What still lacks, in the words the user reads. */
export function missingIn(form: TakeLookForm, isLocated: boolean) {
  if (!form.day) return '请选择带看日期';
  if (!form.startTime) return '请选择带看开始时间';
  if (!form.endTime) return '请选择带看截止时间';
  if (!form.conclusion) return '请输入带看总结';
  if (!form.shown.length) return '请选择带看房源';
  if (isLocated && form.shown.length > 1) return '只能选择一套带看房源';
  if (isLocated && !form.photo) return '请上传带看图';
}

export const takeLookInput = (form: TakeLookForm): TakeLookInput => ({
  takeLookType: form.takeLookType,
  takeLookDate: `${form.day} ${form.startTime}`,
  takeLookStart: `${form.day} ${form.startTime}`,
  takeLookEnd: `${form.day} ${form.endTime}`,
  houseResource: form.shown.map(({ house }) => house.houseId),
  conclusion: form.conclusion,
  accompanyId: form.seePeopleId,
  accompanyBy: form.seePeople,
  takeLookResultInput: form.shown.map(({ result }) => ({ ...result, ...form.photo })),
});

/** Where the wheel of half hours opens while no time is chosen: 10:44 is half past ten. */
export function presentHalfHour(now = dayjs()) {
  const isAboutHalf = now.minute() >= 15 && now.minute() < 45;
  return `${now.format('HH')}:${isAboutHalf ? '30' : '00'}`;
}
