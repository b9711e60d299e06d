import { ActivityLog } from '@/component/shared/approval/ActivityLog';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import type { ApprovalLogNode } from '@/services/approvalService';

/** What was done to one approval, and when, as its detail screen knows it. */
export default function ApprovalActivityLog({ params }: ScreenProps<{ nodeList?: ApprovalLogNode[] }>) {
  return (
    <Page title="操作日志" scroll>
      <ActivityLog nodeList={params.nodeList?.filter(({ processTime }) => processTime)} />
    </Page>
  );
}
