import type { CourseRecord } from '@/services/collegeRecords';
import { enrolTexts, isOver, isPaid, priceText } from '../parts/courseTexts';

const stopTexts: Record<number, string | undefined> = { 3: '名额已满，停止报名', 4: '已过期，无法报名' };

const PAID_STAYS = '当前付费课程不支持取消。如需取消请联系培训专员处理';

interface Enrolment {
  /** On the button. */
  text: string;
  isOver: boolean;
  /** What the user is asked after a tap. */
  question: string;
  /** What his yes does; without it the question is only a notice. */
  does?: 'enrol' | 'cancel';
}

/** What somebody can do about his place in a course. */
export function enrolmentOf(course: CourseRecord): Enrolment {
  const { enrollStatus = 1 } = course;
  const text = stopTexts[enrollStatus] ?? enrolTexts[enrollStatus] ?? '立即报名';
  if (isOver(course)) return { text, isOver: true, question: '' };
  if (enrollStatus === 2) {
    return isPaid(course)
      ? { text, isOver: false, question: PAID_STAYS }
      : { text, isOver: false, question: '确认取消报名吗？', does: 'cancel' };
  }
  const price = priceText(course);
  const question = `确认报名当前课程吗？${price && `\n当前需支付${price}`}`;
  return { text, isOver: false, question, does: 'enrol' };
}
