/*
 * Shows approval flows and action bars with fixed sample steps. Rejecting opens the
 * ApprovalCommonReject page, whose callback brings the entered text back as reason; the last flow
 * then shows it as a step. Passing on the second bar clears reason, which empties that flow again.
 */
import { useState } from 'react';
import { ApprovalActionBar } from '@/component/shared/approval/ApprovalActionBar';
import { ApprovalProgressFlow } from '@/component/shared/approval/ApprovalProgressFlow';
import { NavigationService } from '@/core/NavigationService';
import type { ApprovalStepUser } from '@/services/approvalService';
import { DemoPage } from '../DemoPage';

/**
 * Makes users numbered from one, with no decision yet: people(3) gives 同事1, 同事2 and 同事3.
 */
const people = (count: number): ApprovalStepUser[] =>
  Array.from({ length: count }, (_, index) => ({ userName: `同事${index + 1}`, approval: null }));

export default function ApprovalDemo() {
  const [reason, setReason] = useState<string>();
  const reject = () =>
    NavigationService.goPage(
      {
        taskId: '',
        taskType: 2,
        // Closing the reject page is left to this callback, which keeps the text first. The images
        // are ignored.
        callbackFn: (text, _images, close) => {
          setReason(text);
          close();
        },
      },
      'ApprovalCommonReject',
    );

  return (
    <DemoPage title="审批">
      <ApprovalProgressFlow
        progressList={[
          { taskType: 'BEGIN_USER', status: 2, approval: null, approvalTime: '12-23 09:30', userList: people(1) },
          { taskType: 'APPROVAL', status: 2, approval: 1, approvalTime: '12-23 10:00', userList: people(3) },
          { taskType: 'APPROVAL', status: 3, approval: null, userList: people(3) },
          { taskType: 'CC', status: 1, approval: null, userList: people(7) },
        ]}
      />
      <ApprovalActionBar canExamine canChange onPressReject={reject} />
      <ApprovalActionBar canExamine onPressReject={reject} onPressPass={() => setReason(undefined)} />
      <ApprovalProgressFlow
        isHideTitle
        progressList={
          reason
            ? [{ taskType: 'APPROVAL', status: 2, approval: 0, userList: [{ userName: reason, approval: 0 }] }]
            : []
        }
      />
    </DemoPage>
  );
}
