import type { FollowUpEntry } from '@/services/houseRecords';

const authorMarks: Record<number, string> = { 0: '待入职', 2: '离职' };

/** What is to be known of a note and of who wrote it. */
export const followUpMarks = ({ isValid, status }: FollowUpEntry) =>
  [isValid === false && '无效', status !== undefined && authorMarks[status]].filter((mark) => typeof mark === 'string');
