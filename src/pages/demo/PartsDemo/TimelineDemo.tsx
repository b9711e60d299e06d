/*
 * Draws three fixed steps as a timeline, newest first, handing each row the time of the one
 * before.
 */
import dayjs from 'dayjs';
import { TimelineRow } from '@/component/shared/lists/TimelineRow';

/**
 * Counts back from today's midnight, so negative hours go forward: -9 is 09:00 today and 7 is
 * 17:00 yesterday.
 */
const before = (hours: number) => dayjs().startOf('day').subtract(hours, 'hour').format('YYYY-MM-DD HH:mm:ss');

const steps = [
  {
    time: before(-9),
    name: '陆远',
    role: '经纪人',
    text: '业主可谈价，周末全天方便看房，钥匙在湖东店。',
    phone: '13800000000',
  },
  { time: before(-8), name: '沈知夏', marks: ['离职'], text: '客户二看满意，希望再谈 5 万。' },
  { time: before(7), name: '系统', text: '报备审核通过' },
];

export const TimelineDemo = () =>
  steps.map((step, index) => (
    <TimelineRow key={step.time} {...step} previousTime={steps[index - 1]?.time} isLast={index === steps.length - 1} />
  ));
