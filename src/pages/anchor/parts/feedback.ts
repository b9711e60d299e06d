/** By the status of a feedback's appeal. */
export const complaintStatus = [
  { label: '未发起', color: '#F5A623' },
  { label: '待处理', color: '#FF6010' },
  { label: '通过', color: '#3CB298' },
  { label: '驳回', color: '#E64340' },
];

export const APPEAL = { none: 0, rejected: 3 };
