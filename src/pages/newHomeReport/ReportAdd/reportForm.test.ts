/*
 * Checks the pure functions behind the report form: which gap is named first, how project entries
 * are merged, and what the request contains. The fixtures build on each other, from emptyForm over
 * picked to typed, so each case changes only what it is about.
 */
import type { ReportConfigEntry } from '@/services/newHomeReportRecords';
import {
  emptyForm,
  mergeEntries,
  missingField,
  missingIn,
  type ReportForm,
  requestOf,
  withoutEntry,
} from './reportForm';

const estate = (id: string) => ({ id, newHouseName: `楼盘${id}` });
const picked: ReportForm = { ...emptyForm, estateList: [estate('1')], expectArriveTime: '2031-01-03 10:00' };
/**
 * Still lacks sex and wishes, so the cases below can add them one after the other.
 */
const typed: ReportForm = { ...picked, selectCustomerMode: 1, customName: '王', customPhone: '13912345678' };

// The rows follow the order of the checks in missingIn, each filling the gap named before it.
// Undefined means that the report can be sent.
test.each<[Partial<ReportForm>, string | undefined]>([
  [emptyForm, '请至少选择一个新房'],
  [{ ...picked, expectArriveTime: '' }, '请选择到访时间'],
  [picked, '请选择客源'],
  [{ ...picked, customId: '7' }, undefined],
  [{ ...typed, customName: '' }, '请输入客源姓名'],
  [{ ...typed, customPhone: '123' }, '请输入正确的客源电话'],
  [typed, '请选择客源性别'],
  [{ ...typed, customSex: '男' }, '请选择客户意愿'],
  [{ ...typed, customSex: '男', customWishes: 1 }, undefined],
])('form %# misses %p', (form, missing) => expect(missingIn({ ...emptyForm, ...form })).toBe(missing));

const entry = (houseId: string, fieldValue = '', more = {}): ReportConfigEntry => ({
  houseId,
  houseName: `楼盘${houseId}`,
  fields: [{ fieldCode: 'budget', fieldName: '预算', required: true, editFlag: true, fieldValue, ...more }],
});

test('only picked projects have an entry, one each, and what was typed stays', () => {
  const projects = [estate('1'), estate('2')];
  const merged = mergeEntries([entry('1', '300万')], [entry('1'), entry('2'), entry('3')], projects);
  // Id and value are joined: '1300万' is project 1 with its typed '300万', which wins over the empty
  // entry added later. Project 2 has no value yet, and entry 3 is dropped because nobody picked
  // it.
  expect(merged.map(({ houseId, fields }) => houseId + fields[0].fieldValue)).toEqual(['1300万', '2']);
  expect(withoutEntry(projects, [entry('2')])).toEqual(['1']);
  expect(missingField(merged)).toBe('请输入「楼盘2」预算');
  // A required field that cannot be edited never blocks the report, even when it is empty.
  expect(missingField([entry('1', '', { editFlag: false })])).toBeUndefined();
});

test('a request names a customer or carries a new one, with fields or a remark', () => {
  expect(requestOf({ ...picked, customId: '7', remark: '下午到' })).toEqual({
    newHouseIdList: ['1'],
    expectArriveTime: '2031-01-03 10:00',
    customId: '7',
    remark: '下午到',
  });
  // The new customer goes out with customId null, and since entries are given, fields takes the
  // place of the remark.
  const request = requestOf({ ...typed, customSex: '男', customWishes: 2 }, [entry('1', '1')]);
  expect(request).toMatchObject({ customId: null, customInfo: { mobile: '13912345678', wishes: 2 } });
  expect(request).not.toHaveProperty('remark');
});
