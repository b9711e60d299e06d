/*
 * Pins down, for records of differing status and payment, the button text, the question and the
 * action that enrolmentOf returns.
 */
import type { CourseRecord } from '@/services/collegeRecords';
import { enrolmentOf } from './enrolment';

test.each<[CourseRecord, string, string | undefined, string | undefined]>([
  [{ enrollStatus: 1, expenseType: 1 }, '立即报名', '确认报名当前课程吗？', 'enrol'],
  [{ enrollStatus: 1, expenseType: 2, price: 99 }, '立即报名', '确认报名当前课程吗？\n当前需支付¥99', 'enrol'],
  [{ enrollStatus: 2, expenseType: 1 }, '已报名', '确认取消报名吗？', 'cancel'],
  // What counts is how the course is paid for, not whether a price stands in its record.
  [{ enrollStatus: 2, expenseType: 1, price: 99 }, '已报名', '确认取消报名吗？', 'cancel'],
  [{ enrollStatus: 2, expenseType: 2 }, '已报名', '当前付费课程不支持取消。如需取消请联系培训专员处理', undefined],
  [{ enrollStatus: 3 }, '名额已满，停止报名', '', undefined],
  [{ enrollStatus: 4 }, '已过期，无法报名', '', undefined],
])('of %p', (course, text, question, does) => {
  // This ignores isOver. The action is compared apart, since toBe(undefined) also accepts a result
  // that has no does at all.
  expect(enrolmentOf(course)).toMatchObject({ text, question });
  expect(enrolmentOf(course).does).toBe(does);
});
