import type { SurveyOrderRequest } from '@/services/surveyService';

/** What an agent's lists of orders can be narrowed to; empty texts let everything through. */
export interface OrderFilter {
  /** "YYYY-MM-DD" */
  day: string;
  /** "9:00-9:30" */
  time: string;
  statuses: readonly number[];
}

export const noFilter: OrderFilter = { day: '', time: '', statuses: [] };

const clock = (time: string) => `${time.padStart(5, '0')}:00`;

export function askedTimes({
  day,
  time,
}: Omit<OrderFilter, 'statuses'>): Pick<SurveyOrderRequest, 'orderTime' | 'orderTimeStart' | 'orderTimeEnd'> {
  const [start, end] = time.split('-');
  return {
    orderTime: day || null,
    orderTimeStart: time ? clock(start) : null,
    orderTimeEnd: time ? clock(end) : null,
  };
}
