/*
 * Pins down the exact wording that courseTexts produces, mostly in tables that pair a course with
 * its expected text. The fixtures build on one another by spreading, so a change to `march` also
 * reaches `november`, `full` and several rows of the last table. Spaces and zeros in the expected
 * strings are part of what is checked.
 */
import type { CourseRecord, LearningRecord } from '@/services/collegeRecords';
import {
  cardStartText,
  enrolmentTimeText,
  learningFacts,
  lecturerText,
  placesText,
  priceText,
  startText,
  viewsText,
} from './courseTexts';

/**
 * Start type 2 is the one for which cardStartText reads the date.
 */
const march: CourseRecord = { enrollStatus: 1, courseStartTimeType: 2, courseStartTime: '2024-03-05' };
const november = { ...march, courseStartTime: '2024-11-20' };
const anyTime: CourseRecord = { enrollStatus: 1, courseStartTimeType: 1, courseStartTimeTypeDesc: '随报随学' };
/**
 * Keeps the March date on purpose for the table: lists still name the day of a full course, while
 * the text by the button says 已结束.
 */
const full: CourseRecord = { ...march, enrollStatus: 3 };
/**
 * Built on `anyTime`, which shows that expiry is tested before the start type: the result is
 * 时间已过期, not 不限时间.
 */
const expired: CourseRecord = { ...anyTime, enrollStatus: 4 };

// The four expected texts come from four calls on the same course. Only the card keeps the leading
// zeros and leaves out 日, so 2024-03-05 gives 03月05开课 there and 3月5日开课 in a list.
test.each([
  [march, '公开课', '3月5日开课', '2024年3月5日开课', '03月05开课', '开课时间：3月5日'],
  [november, '训练营', '11月20日开营', '2024年11月20日开营', '11月20开营', '开营时间：11月20日'],
  [anyTime, '专栏', '不限时间', '不限时间', '随报随学', '开课时间：不限时间'],
  [full, '训练营', '3月5日开营', '2024年3月5日开营', '03月05开营', '开营时间：已结束'],
  [expired, '公开课', '时间已过期', '时间已过期', '时间已过期', '开课时间：已结束'],
  [{}, undefined, '', '', '', '开课时间：'],
])('the start of %p, a %s', (course, kind, inList, onPage, onCard, byButton) => {
  expect(startText(course, kind)).toBe(inList);
  expect(startText(course, kind, true)).toBe(onPage);
  expect(cardStartText(course, kind)).toBe(onCard);
  expect(enrolmentTimeText(course, kind)).toBe(byButton);
});

// A count of 0 is still shown, whereas an absent count leaves its part out. A limited course
// without a `limitQuota` gets no brackets.
test.each<[CourseRecord, string]>([
  [{ enrollNumber: 0, isLimitQuota: false }, '0人已报名(不限名额)'],
  [{ enrollNumber: 12, isLimitQuota: true, limitQuota: 30 }, '12人已报名(30人)'],
  [{ enrollNumber: 12, isLimitQuota: true }, '12人已报名'],
  [{ isLimitQuota: false }, '(不限名额)'],
])('the places of %p', (course, text) => expect(placesText(course)).toBe(text));

test.each<[CourseRecord, string]>([
  [{ expenseType: 2, price: 99 }, '¥99'],
  [{ expenseType: 1, price: 99 }, ''],
  [{ expenseType: 2 }, ''],
])('the price of %p', (course, text) => expect(priceText(course)).toBe(text));

test('views and lecturers', () => {
  expect([
    viewsText({ browseCount: 12 }),
    viewsText({ browseCount: 1.2, browseCountUnit: '万' }),
    viewsText({}),
  ]).toEqual(['12次浏览', '1.2万次浏览', '0次浏览']);
  // The name has twelve characters and is cut to ten.
  expect(lecturerText({ lecturerName: '一二三四五六七八九十甲乙', lecturerPosition: '讲师' })).toBe(
    '一二三四五六七八九十 |  讲师',
  );
  expect(lecturerText({ lecturerName: '' })).toBe('暂无姓名 |  暂无职位');
});

// Progress counts for the type 视频 only, so 35 percent of a 图文 lesson gives 0. In the expired 公开课
// the start type 1 wins over the expiry and leaves `start` empty. A kind in neither list, such as
// 沙龙, yields an empty object.
test.each<[LearningRecord, object]>([
  [{ categoryName: '课程', type: '视频', learnPercentage: 35 }, { progress: 35 }],
  [{ categoryName: '每日一课', type: '图文', learnPercentage: 35 }, { progress: 0 }],
  [
    { categoryName: '训练营', ...march },
    { price: '', start: '2024-03-05开营' },
  ],
  [
    { courseCategoryName: '专栏', ...march, enrollStatus: 4, expenseType: 2, price: 9 },
    { price: '¥9', start: '日期已过期' },
  ],
  [
    { categoryName: '公开课', ...expired },
    { price: '', start: '' },
  ],
  [{ categoryName: '沙龙', ...march }, {}],
])('what somebody sees of %p, which he has learned', (record, facts) => expect(learningFacts(record)).toEqual(facts));
