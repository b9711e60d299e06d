import { codeOf } from '@/core/utils/labels';
import { takeLookStatusBGColor, takeLookStatusTextColor } from '@/core/utils/statusDictionaries';
import type { ReviewStatus, SubscriptionStatus } from '@/services/newHomeReportRecords';

export interface Stage {
  text: string;
  color: string;
  background: string;
}

const EXPIRED = -1;
const OUTCOMES = ['审核', '通过', '驳回', '无效'];

function stageOf(what: string, status: number | undefined, isOverTime: boolean): Stage | undefined {
  const isUnderWay = status === 0 || status === 1;
  const look = (code: number, isOver: boolean) => ({
    color: takeLookStatusTextColor(code, isOver),
    background: takeLookStatusBGColor(code, isOver),
  });
  if (isOverTime && !isUnderWay) return { text: '超保护期', ...look(EXPIRED, true) };
  if (status === undefined || !OUTCOMES[status]) return undefined;
  return { text: what + OUTCOMES[status], ...look(status, isUnderWay && isOverTime) };
}

/** How far the take-look of a report has come, which counts only once the report has passed. */
export const takeLookStage = (report: {
  status: ReviewStatus;
  takeLookStatus?: ReviewStatus;
  isOverTime: boolean;
}): Stage | undefined =>
  Number(report.status) === 1 ? stageOf('带看', codeOf(report.takeLookStatus), report.isOverTime) : undefined;

/** The same for the subscription after a take-look; those count otherwise: 1 is sent back, 2 has passed. */
export function subscriptionStage(takeLook: {
  status: ReviewStatus;
  subscribeStatus?: SubscriptionStatus;
  isOverTime: boolean;
}): Stage | undefined {
  const { status, subscribeStatus, isOverTime } = takeLook;
  const outcome = codeOf(subscribeStatus);
  const code = outcome === 1 ? 2 : outcome === 2 ? 1 : outcome;
  return Number(status) === 1 ? stageOf('认购', code, isOverTime) : undefined;
}
