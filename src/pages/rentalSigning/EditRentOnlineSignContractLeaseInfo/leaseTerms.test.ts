/*
 * Pins down the rules for lease terms: the first message a draft gets in each mode, when the two
 * fees suffice for a rent, and what is derived from typed amounts. The cases overwrite single
 * fields of one complete draft, so a message can be traced to the field that was changed.
 */
import { newContract } from '../EditRentOnlineSignContractCustomerInfo/newContract';
import { type ContractValue, withBaseInfo } from '../parts/rentDraft';
import { isFeeEnough, withAmounts } from './leaseAmounts';
import { faultOfTerms } from './leaseFields';

/**
 * Fills in the district of the house, because without it that question would come before the fault
 * under test.
 */
const draftWith = (value: ContractValue) =>
  withBaseInfo({ ...newContract({ houseId: '1' }, false), value }, { area: '姑苏区', areaId: '1' });

const simple = {
  c1_1_1: '姑苏区',
  c1_1_2: '星湖街1号',
  c1_2: '89',
  c2_1: '居住',
  c4_1: '3000',
  c3_1_1: '2026年05月15日',
  c3_1_2: '2027年05月14日',
  c4_4: 1,
  c4_5: 3,
  c6_1: '1000',
  c6_4: '500',
};

test.each<[string | undefined, 1 | 2, ContractValue]>([
  [undefined, 2, {}],
  ['请选择房屋坐落地址所在区域', 2, { c1_1_1: undefined, c1_1_2: '' }],
  ['请输入房屋详细地址', 2, { c1_1_2: ' ' }],
  ['租赁起始日期不能大于截止日期', 2, { c3_1_2: '2026年05月14日', c4_4: undefined }],
  [undefined, 2, { c3_1_2: '2026年05月15日' }],
  ['请选择押付方式', 2, { c4_5: undefined }],
  ['请输入房屋所有权人', 1, {}],
  ['请选择是否设定抵押', 1, { c1_5: '王女士' }],
])('says %s in mode %i', (fault, mode, changed) => {
  expect(faultOfTerms(draftWith({ ...simple, ...changed }), mode)).toBe(fault);
});

test('the district of the house is asked for first', () => {
  expect(faultOfTerms(newContract({ houseId: '1' }, false), 1)).toBe('请选择房屋行政区');
});

test.each([
  ['3000', '1000', '500', true],
  ['3000', '1000', '499.99', false],
  ['2000.4', '610.68', '389.52', true],
])('for a rent of %s fees of %s and %s are enough: %p', (c4_1, c6_1, c6_4, isEnough) => {
  expect(isFeeEnough({ c4_1, c6_1, c6_4 })).toBe(isEnough);
});

test('amounts are written out, and what follows from them is the same everywhere', () => {
  // The trailing point goes from the number in `c1_2` but stays in the free text of `c12`.
  const { value, contractBase } = withAmounts(
    draftWith({ ...simple, c1_2: '89.', c4_1: '1500.5', c4_2: 'old', c6_4: '', c12: '无.' }),
  );
  expect(value).toMatchObject({
    c4_2: '壹仟伍佰元伍角',
    c4_8: '零元整',
    c6_2: '壹仟元整',
    c6_5: '',
    c1_2: '89',
    c12: '无.',
  });
  expect(contractBase.expandInfo).toEqual({
    contractPrice: '1500.5',
    ownerPrice: '1000',
    customerPrice: '',
    contractAddress: '姑苏区星湖街1号',
  });
});
