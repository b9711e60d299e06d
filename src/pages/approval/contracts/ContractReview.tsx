/*
 * Shows the state of a contract's review: the status, the reject reason with its pictures, and a
 * card that switches between the approval flow and the log of actions. It builds its own reason
 * card from the record, so that pictures can stand beside the text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityLog } from '@/component/shared/approval/ActivityLog';
import type { ApprovalParts } from '@/component/shared/approval/ApprovalDetailPage';
import { ApprovalProgressFlow } from '@/component/shared/approval/ApprovalProgressFlow';
import { FactGroup } from '@/component/shared/approval/FactGroup';
import { rejectReasonOf } from '@/component/shared/approval/rejectReasonOf';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import type { ApprovalDetailRecord } from '@/services/approvalService';

/** How the review of a contract stands, and what was done in it. */
export function ContractReview({ record, parts }: { record: ApprovalDetailRecord; parts: ApprovalParts }) {
  const [index, setIndex] = useState(0);
  const reason = rejectReasonOf(record);
  // Pictures are taken from the first node only, and appear only together with a reason. Any link
  // of the chain may be missing, and an empty list is passed on as undefined, so FactGroup gets
  // either real pictures or none.
  const pictures = record.nodeList?.[0]?.reasonMap?.imageList;
  return (
    <>
      {parts.status}
      {reason && (
        <TitledCard title="驳回原因">
          <FactGroup facts={[['驳回原因：', reason]]} photos={pictures?.length ? pictures : undefined} />
        </TitledCard>
      )}
      <View style={styles.card}>
        <CaptionTabs captions={['审核流', '操作日志']} index={index} onChange={setIndex} />
        {index === 0 ? (
          <ApprovalProgressFlow progressList={parts.progressList} isHideTitle />
        ) : (
          <ActivityLog nodeList={record.nodeList} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ card: { backgroundColor: '#FFFFFF' } });
