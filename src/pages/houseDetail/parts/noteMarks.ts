import { feedbackName } from '@/core/takeLookFeedback';
import type { TakeLookRow } from '@/services/houseDetailService';
import type { FollowUpEntry } from '@/services/houseRecords';

const employmentNames: Record<number, string> = { 0: '待入职', 2: '离职' };

const marksOf = (...marks: (string | false)[]) => marks.flatMap((mark) => mark || []);

/** Nothing of somebody who works here. */
export const employmentMark = (status?: number) => employmentNames[status ?? -1] ?? '';

/** What is to be known of a note and of who wrote it. */
export const followUpMarks = ({ isValid, status }: FollowUpEntry) =>
  marksOf(isValid === false && '无效', employmentMark(status));

/** What is to be known of a take-look and of who led it; one counts only when it is said to. */
export const takeLookMarks = ({ isValid, takeLookUserStatus }: TakeLookRow) =>
  marksOf(employmentMark(takeLookUserStatus), isValid !== true && '无效');

export const feedbackText = ({ feedback }: TakeLookRow) => `带看反馈：${feedbackName(feedback)}`;
