import type { OnlineEntrustment } from '@/services/entrustRecords';
import { onlineFault, paperFault } from './faults';

const agreement: OnlineEntrustment = {
  houseId: '1',
  houseType: 1,
  delegateName: '王建国',
  delegateIdNum: '11010519491231002X',
  propertyYears: 1,
  onlyOneHouse: 2,
  hypStatus: 1,
  userRightGetMethod: 1,
  startTime: '2026-03-01',
  endTime: '2026-05-29',
  housePrice: '320',
};

test.each<[string | undefined, Partial<OnlineEntrustment>]>([
  [undefined, {}],
  ['请输入委托方姓名', { delegateName: '', delegateIdNum: '1' }],
  ['请输入委托方身份证号', { delegateIdNum: '' }],
  ['请输入正确的身份证号码', { delegateIdNum: '110105194912310021', propertyYears: '' }],
  ['请输入房屋租价', { houseType: 2 }],
  [undefined, { houseType: 2, housePrice: '', houseRentPrice: '4200' }],
  ['房源信息未知', { houseType: undefined }],
])('an agreement to be signed online: %p', (fault, entries) => {
  expect(onlineFault({ ...agreement, ...entries })).toBe(fault);
});

test('an agreement on paper lacks its pages, or ends before it starts', () => {
  const paper = { no: 'WT1', exchangeMoney: '3200000', startTime: '2026-12-01', endTime: '2027-02-01' };
  expect(paperFault(paper, [])).toBe('请上传照片协议');
  expect(paperFault({ ...paper, endTime: '2026-02-01' }, ['a'])).toBe('截止日期不能早于开始日期');
  expect(paperFault(paper, ['a'])).toBeUndefined();
});
