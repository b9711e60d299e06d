/**
 * Names the status codes for rows and requests, and lists them as filter options in display order.
 */
export const ORDER = { waiting: 1, lapsed: 2, accepted: 3, done: 4, closed: 5 } as const;

export const orderStatuses = [
  { value: ORDER.waiting, label: '待接单' },
  { value: ORDER.accepted, label: '已接单' },
  { value: ORDER.done, label: '已完成' },
  { value: ORDER.lapsed, label: '失效' },
  { value: ORDER.closed, label: '已关闭' },
];
