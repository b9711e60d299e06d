/*
 * Shows how a contract's commission is split, for approval, on two pages: the details and a
 * journal. The approval record supplies the contractId, with which the fee review is fetched and
 * merged in before anything is laid out. The journal is loaded separately by the layout component,
 * so it is not part of what the approval page waits for in getRecord.
 */
import { ScrollView, StyleSheet } from 'react-native';
import {
  ApprovalDetailPage,
  type ApprovalDetailParams,
  type ApprovalParts,
} from '@/component/shared/approval/ApprovalDetailPage';
import { ApprovalProgressFlow } from '@/component/shared/approval/ApprovalProgressFlow';
import { ContractCard } from '@/component/shared/contracts/ContractCard';
import { ContractTabThree } from '@/component/shared/contracts/ContractTabThree';
import { SplitJournal } from '@/component/shared/contracts/SplitJournal';
import { CaptionedPager } from '@/component/shared/tabs/CaptionedPager';
import { useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';
import { commissionExamineApi, type ExamineDetail } from '@/services/commissionExamineService';

/**
 * The review is looked up by the contractId of the approval record, so the order is fixed. Without
 * a record the second request is skipped, and without a review the record is dropped too, because
 * Split needs both.
 */
async function getRecord(taskId: string) {
  const step = pendingRequests.steps();
  const record = await approvalApi.getAchievementDetailInfo(taskId);
  const review = record && (await step(() => commissionExamineApi.getRecommendationAgencyFee(record.contractId)));
  return review && { ...record, review };
}

/** An agent has handed in how a commission is split. */
export default function ApprovalAchievementDetail({ params: { taskId, type } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="业绩详情"
      taskId={taskId}
      taskType={type}
      fromPage="ApprovalAchievementDetail"
      getRecord={() => getRecord(taskId)}
      layout={({ contractId, review }, parts) => <Split contractId={contractId} review={review} parts={parts} />}
    />
  );
}

/**
 * The same review object serves twice on the contract card, as the contract and as its review. The
 * approval parts go on the details page only, inside its ScrollView, so status, reason and
 * progress scroll along with the cards.
 */
function Split({ contractId, review, parts }: { contractId: string; review: ExamineDetail; parts: ApprovalParts }) {
  // Loaded here and not inside the journal page, so the result belongs to Split and is handed down
  // as a load, with its state.
  const journal = useLoad(() => commissionExamineApi.getJournalList(contractId), [contractId]);
  return (
    <CaptionedPager
      pages={[
        {
          key: '详情',
          content: (
            <ScrollView bounces={false} contentContainerStyle={[styles.cards, { paddingBottom: parts.paddingBottom }]}>
              {parts.status}
              {parts.reason}
              <ContractCard contract={review} review={review} question={{ needsDialler: true }} />
              <ContractTabThree contractId={contractId} isHideBottom />
              <ApprovalProgressFlow progressList={parts.progressList} />
            </ScrollView>
          ),
        },
        { key: '日志', content: <SplitJournal load={journal} /> },
      ]}
    />
  );
}

const styles = StyleSheet.create({ cards: { gap: scaleSize(16), paddingTop: scaleSize(16) } });
