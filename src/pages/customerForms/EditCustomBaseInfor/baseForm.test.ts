/*
 * Checks the way of a customer into the form and out again: `openBaseForm` reads a record,
 * `missingIn` judges it and `customerBase` builds what is sent. The cases share one stored
 * customer and vary him by spreading, so the fixture itself stays unchanged.
 */
import type { CustomerDetailRecord } from '@/services/customerRecords';
import { customerBase, missingIn, openBaseForm } from './baseForm';

/**
 * Has three numbers to split, a null code, and a loan record that can come back only through
 * `moreInformation`.
 */
const custom = {
  name: '陈思远',
  sex: '男',
  tel: '13800001111,13900001111,13700001111',
  weChatNo: '',
  customerWishes: 2,
  customGrade: 1,
  customerSource: 3,
  houseProperty: null,
  decisionMaker: 1,
  requirementType: '1,3',
  loanRecord: '无贷款记录',
};
const mainData = { refId: 100, custom } as CustomerDetailRecord;

// The decision maker's code 1 is held as 0 in the form and goes out as 1 again.
test('a stored customer goes out as he came, with what no row shows', () => {
  const form = openBaseForm({ mainData });
  expect(form).toMatchObject({ tel: '13800001111', customerSource: '网络', decisionMaker: 0 });
  expect(customerBase(form)).toEqual({ ...custom, requirementType: [1, 3], requirementTypeTxt: '二手住宅,新房不限' });
  const withoutFirst = { ...form, backups: form.backups.slice(1) };
  expect(customerBase(withoutFirst).tel).toBe('13800001111,13700001111');
});

test('a stored customer without a number can be opened, and codes that come as texts are kept', () => {
  const asTexts = { ...custom, tel: undefined, customGrade: '1', customerSource: '3', decisionMaker: '1' };
  const form = openBaseForm({ mainData: { refId: 100, custom: asTexts } as unknown as CustomerDetailRecord });
  expect(form.tel).toBe('');
  expect(customerBase(form)).toMatchObject({ customGrade: 1, customerSource: 3, decisionMaker: 1 });
});

// The short "139" must be caught behind an empty entry, and a backup that repeats the main number
// goes out once.
test('every backup number is tested, whichever of them are empty', () => {
  const form = openBaseForm({ mainData });
  const withBackups = (...texts: string[]) => ({ ...form, backups: texts.map((text, key) => ({ key, text })) });
  expect(missingIn(withBackups('', '139'))).toBe('请输入备用手机号码');
  expect(missingIn(withBackups('13900001111', ''))).toBeUndefined();
  expect(customerBase(withBackups('', '13900001111')).tel).toBe('13800001111,13900001111');
  expect(customerBase(withBackups('13800001111', '13900001111')).tel).toBe('13800001111,13900001111');
});

// The trailing comma in "2," must not yield a second type.
test('a visitor and a clue bring what is known of them', () => {
  expect(openBaseForm({ visitorData: { id: '1', nickname: '小满' } })).toMatchObject({ name: '小满', tel: '' });
  const callCenter = { name: '季先生', tel: '13800001111', sex: '男', requirementType: '2,' };
  expect(openBaseForm({ callCenter })).toMatchObject({ name: '季先生', sex: '男', requirementType: [2] });
});
