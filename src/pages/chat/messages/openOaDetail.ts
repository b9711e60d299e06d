/*
 * Opens the detail page of an approval in the mini app oa-mini. The type picks the page, the ids
 * go into its query, and the stored publicId travels beside the path as userId.
 */
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { urlEncode } from '@/core/utils/query';
import type { ImOaCard } from '@/im/messageTypes';

const PAGES: Record<number, string | undefined> = {
  1: 'pages/workOvertime/details/index',
  2: 'pages/workAttendanceCard/details/index',
  3: 'pages/applyLeave/leaveDetails/index',
  4: 'pages/reimbursement/details/index',
};

type Card = Pick<ImOaCard, 'type' | 'targetId' | 'flowKeyId' | 'fromFlowKeyId'>;

/** Opens an approval; who has asked for it sees it in another flow than who decides. */
export function openOaDetail({ type, targetId, flowKeyId, fromFlowKeyId }: Card, isCurrent: boolean) {
  // A type without an entry in PAGES ends here, and nothing is opened.
  const page = PAGES[type];
  if (!page) return;
  // The one targetId is sent under three names, whatever the page. The flow key depends on the
  // viewer: the sender gets fromFlowKeyId, others flowKeyId.
  const query = urlEncode({
    applyId: targetId,
    overTimeId: targetId,
    supplyId: targetId,
    flowKeyId: isCurrent ? fromFlowKeyId : flowKeyId,
  });
  NavigationService.openUniApp('oa-mini', {
    params: { path: `${page}?${query}` },
    extraPros: { userId: AppStorage.get('publicId') },
  });
}
