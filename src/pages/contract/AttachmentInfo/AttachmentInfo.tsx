/*
 * Shows the papers of a contract and, under conditions, the buttons to pass or reject them. Papers
 * and contract load separately: the page waits for the papers, while the contract merely supplies
 * the parties and may still be undefined. Passing is decided here; rejecting goes on to
 * RejectInformation.
 */
import { ScrollView } from 'react-native';
import { ApprovalActionBar } from '@/component/shared/approval/ApprovalActionBar';
import { BackupFiles } from '@/component/shared/contracts/BackupFiles';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { listOf, useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { contractApi } from '@/services/contractService';
import { warrantApi } from '@/services/warrantService';
import { useReviewDecision } from '../parts/useReviewDecision';

/**
 * Of these, type affects the title alone; whether a decision is offered hangs on fwStatus and the
 * user's rights.
 */
interface Params {
  /** The contract as its opener has it. */
  itemDataList: { contractId: string; Business?: string };
  /** True for a rental. */
  contractType?: boolean;
  /** "查看" only shows the papers. */
  type?: string;
  /** How the review stands; absent where there is none. */
  fwStatus?: string;
}

/** The papers of both parties, and for their reviewer the decision about them. */
export default function AttachmentInfo({ params }: ScreenProps<Params>) {
  const { contractId, Business } = params.itemDataList;
  // An absent flag becomes false, so the request and the dependency list get a plain boolean.
  const isRental = Boolean(params.contractType);
  const contract = useLoad(() => contractApi.getContractDetail(contractId, isRental), [contractId, isRental]);
  const photos = useLoad(() => warrantApi.loadSubjectContract(contractId), [contractId]);
  // Stays apart from photos because undefined, meaning no list yet, also withholds the decision
  // below.
  const papers = listOf(photos);
  const decide = useReviewDecision(Business);

  const rights = AppStorage.get('Authenticate') ?? {};
  // An absent or empty status means there is no review, so nothing waits; any other value than
  // Processed does.
  const isWaiting = Boolean(params.fwStatus) && params.fwStatus !== 'Processed';
  // Both rights are required, since the bar offers both decisions together.
  const mayDecide = rights.contractModulescontractAudit && rights.contractModulescontractReject;

  return (
    <>
      <Page title={params.type === '查看' ? '备件信息' : '备件信息审核'}>
        <LoadedRecord load={{ ...photos, data: papers }} skeleton="examineList">
          {(held) => (
            <ScrollView bounces={false}>
              <BackupFiles photos={held} parties={contract.data} />
            </ScrollView>
          )}
        </LoadedRecord>
      </Page>
      <ApprovalActionBar
        canExamine={isWaiting && mayDecide && papers !== undefined}
        onPressReject={() => NavigationService.goPage({ id: contractId, Business }, 'RejectInformation')}
        onPressPass={() => decide({ contractId, isPass: 1, message: null })}
      />
    </>
  );
}
