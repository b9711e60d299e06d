import type { RejectReasons } from '@/component/shared/papers/RejectReasonsForm';

/** All reasons as one text, what was written last. */
export const rejectText = ({ names, other }: Pick<RejectReasons, 'names' | 'other'>) =>
  [...names, ...(other ? [`其他：${other}`] : [])].join('；');
