/** What can be wrong with a listing. */
export const tipOffReasonList = (isForSale: boolean) => [
  { id: 2, name: isForSale ? '不在售' : '不在租' },
  { id: 3, name: '业主联系方式有误' },
  { id: 4, name: '物业地址有误' },
];
