import type { SettlementStatus } from '@/services/shopSettlementService';

export interface StepLabel {
  text: string;
  isDone: boolean;
}

const waiting = (text: string): StepLabel => ({ text, isDone: false });
const done = (text: string): StepLabel => ({ text, isDone: true });

/** What the list can be filtered by. */
export const filterArrayStatus: { value: SettlementStatus; label: string }[] = [
  { value: 11, label: '店东待确认' },
  { value: 13, label: '店东待开票' },
  { value: 15, label: '财务待确认' },
  { value: 16, label: '财务待付款' },
  { value: 18, label: '财务已付款' },
];

const invoiced = done('已开票');

/** How far the store's owner has come with a statement. */
export const statusDDEumnArr: Partial<Record<number, StepLabel>> = {
  11: waiting('待确认'),
  13: waiting('待开票'),
  14: invoiced,
  15: invoiced,
  16: invoiced,
  18: invoiced,
};

/** The same of the finance department, whose turn comes last. */
export const statusCWEumnArr: Partial<Record<number, StepLabel>> = {
  15: waiting('待确认'),
  16: waiting('待付款'),
  18: done('已付款'),
};
