import { TEXT_COLOR } from '@/core/ThemeTokens';
import { reportStatusColor } from '@/core/utils/statusDictionaries';
import type { OperationOrder } from '@/services/operationsRecords';

/** What is counted, by its number; the fields of the rows and totals, and the order of the stores with the most first. */
export const orderKinds = [
  { name: '报备', count: 'reportCount', total: 'reportTotalCount', sortIndex: 2 },
  { name: '带看', count: 'takeLookCount', total: 'takeLookTotalCount', sortIndex: 4 },
  { name: '认购', count: 'subscribeCount', total: 'subscribeTotalCount', sortIndex: 6 },
  { name: '草网签', count: 'signCount', total: 'signTotalCount', sortIndex: 8 },
  { name: '成销', count: 'sellCount', total: 'sellTotalCount', sortIndex: 10 },
] as const;

export const [REPORT, TAKE_LOOK, SUBSCRIPTION, SIGNING] = [0, 1, 2, 3];

/** Of subscriptions 1 was sent back and 2 has passed. */
const subscriptionColors: Record<number, string | undefined> = {
  0: TEXT_COLOR.TEXT_RED_W_COLOR,
  1: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  2: TEXT_COLOR.TEXT_VVII_COLOR,
  3: TEXT_COLOR.TEXT_X_COLOR,
};

export const statusColorOf = (kind: number, status: number) =>
  kind === SUBSCRIPTION ? subscriptionColors[status] : reportStatusColor(status);

export const remarksOf = ({ buttonAuthVOList }: Pick<OperationOrder, 'buttonAuthVOList'>) =>
  (buttonAuthVOList ?? []).filter(({ isDisplay }) => isDisplay).map(({ remark }) => remark);
