/*
 * Checks the form's pure functions: a stored take-look goes through the form and back into a
 * request, stored feedback is opened, houses are chosen anew, and the present time is rounded. The
 * fixtures are casts that hold just the fields these paths read.
 */
import dayjs from 'dayjs';
import { newTakeLookResult } from '@/core/takeLookFeedback';
import type { TakeLookHouse, TakeLookRecord, TakeLookResult } from '@/services/customerRecords';
import {
  daysOf,
  missingIn,
  openedResult,
  presentHalfHour,
  storedForm,
  takeLookInput,
  withHouses,
} from './takeLookForm';

const houseOf = (houseId: string) => ({ houseId, houseName: '玉兰国际' }) as TakeLookHouse;
const proof = { takeLookImg: '/img/1', longitude: 120.6, latitude: 31.3, takeLookImgAddress: '星湖街' };
const look = {
  id: 'look-1',
  takeLookType: 0,
  takeLookStart: '2026-02-28 10:00',
  takeLookEnd: '2026-02-28 11:00',
  conclusion: '满意',
  accompanyBy: '',
  accompanyId: '',
  houseResourceVOList: [{ ...houseOf('1'), ...newTakeLookResult('1'), feedback: 1, houseStatus: 0 }],
} as TakeLookRecord;

test.each([
  ['with its place', proof],
  ['alone', { takeLookImg: '/img/1' }],
])('a stored take-look keeps its day, its feedback and its photo %s', (_, photo) => {
  // The photo fields are put on the house, because storedForm reads the photo from the first house
  // of the record.
  const [house] = look.houseResourceVOList;
  const stored = { ...look, houseResourceVOList: [{ ...house, ...photo }] };
  // The stored day is the last entry, as daysOf appends it when it is neither today nor the day
  // before.
  expect(daysOf(look).at(-1)?.day).toBe('2026-02-28');
  const form = storedForm(stored);
  expect(missingIn(form, true)).toBeUndefined();
  const sent = takeLookInput(form);
  expect(sent).toMatchObject({ takeLookStart: look.takeLookStart, takeLookEnd: look.takeLookEnd });
  // Only the feedback fields and the photo are sent, not the house's name or status. In the case
  // without a place, toEqual treats the undefined coordinates as absent.
  expect(sent.takeLookResultInput).toEqual([{ ...newTakeLookResult('1'), feedback: 1, ...photo }]);
});

test('the codes of a stored feedback are numbers when it is opened, and a missing list is empty', () => {
  // Covers the three forms a list may have: mixed texts and numbers, one text with commas, and
  // missing.
  const stored = { houseId: '1', feedback: 2, discontentPrice: ['1', 3], discontentFloor: '0,2' };
  expect(openedResult(stored as unknown as TakeLookResult)).toEqual({
    houseId: '1',
    feedback: 2,
    discontentPrice: [1, 3],
    discontentFloor: [0, 2],
    discontentHousing: [],
    discontentEnvironment: [],
    discontentOther: [],
  });
});

test('houses that stay on a take-look keep their feedback, but each choice asks for a new photo', () => {
  const { shown, photo } = withHouses(storedForm(look), [houseOf('2'), houseOf('1')]);
  // House 2 was chosen first but comes last: houses that stay go before the added ones.
  expect(shown.map(({ result }) => [result.houseId, result.feedback])).toEqual([
    ['1', 1],
    ['2', 0],
  ]);
  expect(photo).toBeUndefined();
});

// Both sides of each limit. The hour is never rounded up, so 10:45 gives 10:00 and not 11:00.
test.each([
  ['10:14', '10:00'],
  ['10:15', '10:30'],
  ['10:44', '10:30'],
  ['10:45', '10:00'],
])('at %s the wheel of times opens at %s', (now, time) =>
  expect(presentHalfHour(dayjs(`2026-03-01 ${now}`))).toBe(time),
);
