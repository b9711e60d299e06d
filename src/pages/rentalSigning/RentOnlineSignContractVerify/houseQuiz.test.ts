/*
 * Checks drawSubjects with a fixed random source, so that each draw can be foretold, and resultOf
 * with complete and incomplete answers.
 */
import type { VerifySubject } from '@/services/onlineSignRecords';
import { drawSubjects, resultOf } from './houseQuiz';

const subject = (desc: string): VerifySubject => ({
  desc,
  data: [
    { value: 'right', result: 1 },
    { value: 'wrong', result: 0 },
  ],
});
const namesOf = (subjects: VerifySubject[]) => subjects.map(({ desc }) => desc);

test('the door comes first, then three different others', () => {
  const all = ['户型', '楼栋', '门牌号', '朝向', '租金'].map(subject);
  expect(namesOf(drawSubjects(all, () => 0))).toEqual(['门牌号', '户型', '楼栋', '朝向']);
  // With 0.99 the last of those left is taken each time: index 3 of 4, then 2 of 3, then 1 of 2.
  expect(namesOf(drawSubjects(all, () => 0.99))).toEqual(['门牌号', '租金', '朝向', '楼栋']);
  expect(namesOf(drawSubjects([subject('朝向')]))).toEqual(['朝向']);
});

test('answers count once all are there', () => {
  const subjects = [subject('门牌号'), subject('朝向')];
  const [right, wrong] = subjects[0].data;
  expect(resultOf(subjects, [wrong])).toBeUndefined();
  // A single answer marked 0 spoils the whole set.
  expect(resultOf(subjects, [wrong, right])).toBe(false);
  expect(resultOf(subjects, [right, right])).toBe(true);
  // An answer without a mark counts as 1, hence as right.
  expect(resultOf(subjects, [right, { value: 'unmarked' }])).toBe(true);
});
