/** Why a paper may be refused, by the reasons' ids. */
export const rejectReasons: Record<string, string> = {
  1: '照片不清晰',
  2: '证件信息与房源不符',
  3: '缺少业主签名',
  4: '证件已过期',
  5: '证件照片不完整',
  6: '协议编号填写有误',
};
