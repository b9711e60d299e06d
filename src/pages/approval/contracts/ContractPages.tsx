/*
 * Lays a contract out for its reviewer on four pages: terms, progress, shares and review. The
 * loads are held here, above the pages, because the status flow feeds two of them: the main body
 * on the first and the steps on the second. The main body photos come from the parent, which needs
 * them itself to judge readiness.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ApprovalParts } from '@/component/shared/approval/ApprovalDetailPage';
import { ContractFacts } from '@/component/shared/contracts/ContractFacts';
import { ContractSteps } from '@/component/shared/contracts/ContractSteps';
import { ContractTabThree } from '@/component/shared/contracts/ContractTabThree';
import { stepsOfFlow } from '@/component/shared/contracts/stepsOfFlow';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { CaptionedPager } from '@/component/shared/tabs/CaptionedPager';
import { type Load, listOf, useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ContractApprovalRecord } from '@/services/approvalRecords';
import type { ContractDetailRecord, MainBodyPhoto } from '@/services/contractRecords';
import { contractApi, contractCollectionApi } from '@/services/contractService';
import { personalCenterApi } from '@/services/personalCenterService';
import { ContractReview } from './ContractReview';
import { MainBody } from './MainBody';

interface Props {
  record: ContractApprovalRecord & { contract: ContractDetailRecord };
  mainBody: Load<MainBodyPhoto[]>;
  isRental: boolean;
  parts: ApprovalParts;
}

/** A contract for its reviewer: its terms and papers, how far it has come, its shares, and its review. */
export function ContractPages({ record, mainBody, isRental, parts }: Props) {
  const { contract, contractId } = record;
  const { createId, contractMode } = contract;
  const flow = useLoad(() => contractApi.getOrderStatusFlow(contractId, isRental), [contractId, isRental]);
  const receipts = useLoad(() => contractCollectionApi.totalReceipts(contractId), [contractId]);
  // The contract may name no creator, and then this load waits and the facts are drawn without
  // one.
  const creator = useLoad(() => personalCenterApi.getUserDetailCardInfo(createId), [createId], {
    isWaiting: !createId,
  });
  // Computed from an empty list until the flow arrives, so both results exist from the first
  // render. Mode 2 is the simple form, which has its own steps.
  const progress = stepsOfFlow(flow.data ?? [], { isRental, isSimple: contractMode === 2 });

  // Gives each page its own ScrollView, so they scroll independently, with the bottom padding the
  // approval page asks for. The first argument is both the React key and the identity of the page,
  // so it must differ between pages.
  const page = (key: string, content: ReactNode) => ({
    key,
    content: (
      <ScrollView bounces={false} contentContainerStyle={[styles.cards, { paddingBottom: parts.paddingBottom }]}>
        {content}
      </ScrollView>
    ),
  });
  return (
    <CaptionedPager
      pages={[
        page(
          '合同详情',
          <>
            <ContractFacts contract={contract} isRental={isRental} creator={creator.data} received={receipts.data} />
            <MainBody contract={contract} flow={progress.flow} flowLoad={flow} photos={mainBody} isRental={isRental} />
          </>,
        ),
        page(
          '合同进度',
          <LoadedCard title="进度" load={{ ...flow, data: listOf(flow) }}>
            {() => <ContractSteps steps={progress.steps} />}
          </LoadedCard>,
        ),
        page('业绩分配', <ContractTabThree contractId={contractId} />),
        page('合同审核流', <ContractReview record={record} parts={parts} />),
      ]}
    />
  );
}

const styles = StyleSheet.create({ cards: { gap: scaleSize(16), paddingTop: scaleSize(16) } });
