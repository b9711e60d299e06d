/*
 * Checks which rows reportFields gives each role, in which order, and what phone rows show and
 * copy. One record and one set of configured fields serve all cases; only role, status and the
 * deal flag vary.
 */
import type { ReportDetailRecord } from '@/services/newHomeReportRecords';
import { reportFields, textOfFields } from './reportFields';

const record = {
  status: 0,
  reportNum: 'BB1',
  createTime: '2026-03-01 10:00:00',
  sourceFrom: 0,
  protectEndTime: '',
  customPhone: '13900000001,13900000002',
  contactList: [{ contactName: '林', contactPhone: '13800000000,13800000001' }],
  reportModelObj: { name: '陆', phone: '13700000000,13700000001', remark: '' },
} as unknown as ReportDetailRecord;
const field = (fieldName: string, fieldCode = '') => ({ fieldName, fieldCode, showFlag: true });
/**
 * The last two must never show up: 代理商渠道 is left out by name although its flag is set, 隐藏 because
 * its flag is not.
 */
const configured = [
  field('备注', 'remark'),
  field('客源电话'),
  field('报备人姓名', 'name'),
  field('报备人电话', 'phone'),
  field('代理商渠道'),
  { ...field('隐藏'), showFlag: false },
];
const namesFor = (role: string, status = 0) =>
  reportFields(configured, { ...record, status: status as 0 | 1 }, role).map(({ fieldName }) => fieldName);

test.each([
  ['A', '备注 客源电话 案场姓名 案场电话'],
  ['SA', '报备渠道 备注 客源电话 报备人姓名 报备人电话 案场姓名 案场电话'],
  ['BD', '报备渠道 备注 客源电话 报备人姓名 报备人电话'],
  ['R', '报备渠道 备注 报备人姓名 报备人电话'],
  ['D', '报备渠道 备注 报备人姓名 报备人电话 案场姓名 案场电话'],
  ['M', '报备渠道 备注 案场姓名 案场电话'],
])('%s reads %s', (role, names) => {
  // Number and time of the report come first for every role, so the table leaves them out.
  expect(namesFor(role)).toEqual(['报备单号', '报备时间', ...names.split(' ')]);
  // Status 1 adds the end of the protection as the last row; with status 0 it is missing.
  expect(namesFor(role, 1).at(-1)).toBe('报备保护期');
});

test('only the first number counts, a deal has its own names, and nothing empty is copied', () => {
  const fields = reportFields(configured, record, 'SA', true);
  expect(fields.find(({ fieldName }) => fieldName === '客源电话')?.fieldValue).toBe('13900000001');
  // Contact and reporter phones show one number but copy the whole list.
  expect(fields.find(({ fieldName }) => fieldName === '案场电话')).toMatchObject({
    fieldValue: '13800000000',
    copiedValue: '13800000000,13800000001',
  });
  expect(fields.find(({ fieldName }) => fieldName === '成交人电话')).toMatchObject({
    fieldValue: '13700000000',
    copiedValue: '13700000000,13700000001',
  });
  expect(fields.find(({ fieldName }) => fieldName === '成交人姓名')?.fieldValue).toBe('陆');
  // The empty remark becomes the placeholder in the text, and each row ends with its own line
  // break.
  expect(textOfFields(fields)).toContain('备注：暂无数据\r\n客源电话：13900000001\r\n');
});
