/*
 * Shows the split of one commission and its journal in two tabs, and lets the user pass it or send
 * it back. Record and journal are loaded separately by contract, while the examineId is needed
 * only for the decision. Passing happens here after a question. Sending back happens on a screen
 * of its own, which is handed the reload of both loads so that this screen follows the decision.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { ApprovalActionBar } from '@/component/shared/approval/ApprovalActionBar';
import { ContractCard } from '@/component/shared/contracts/ContractCard';
import { ContractTabThree } from '@/component/shared/contracts/ContractTabThree';
import { SplitJournal } from '@/component/shared/contracts/SplitJournal';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { surroundings } from '@/core/surroundings';
import { commissionExamineApi } from '@/services/commissionExamineService';
import { tellOfDecision } from '../tellOfDecision';

interface Params {
  contractId: string;
  examineId: string;
}

/** The split of one commission, to be passed or sent back. */
export default function AchievementExamineDetail({ params: { contractId, examineId } }: ScreenProps<Params>) {
  const [tabIndex, setTabIndex] = useState(0);
  const detail = useLoad(() => commissionExamineApi.getRecommendationAgencyFee(contractId), [contractId]);
  const journal = useLoad(() => commissionExamineApi.getJournalList(contractId), [contractId]);
  const [, run] = useBusy();

  // The journal is loaded again along with the record, so the two tabs do not drift apart after a
  // decision.
  const reload = () => Promise.all([detail.reload(), journal.reload()]);
  // A failed request becomes undefined and ends here without a reload. Otherwise the answer is a
  // text: '成功' means passed and tells the other screens, and any other text is shown as it came.
  // Both cases reload, since a split that could not be passed may have changed in the meantime.
  const pass = async () => {
    const answer = await commissionExamineApi.adoptExamine({ contractId, examineId }).catch(() => undefined);
    if (answer === undefined) return;
    if (answer === '成功') tellOfDecision();
    Toast.show(answer === '成功' ? '审核通过' : answer);
    await reload();
  };
  // The callback travels in the params. It is called with the reason, which reload ignores.
  const reject = () =>
    NavigationService.goPage({ contractId, examineId, getRejectReason: reload }, 'AchievementExamineReject');

  // Until the record is there nothing can be judged. After that a result of 0, null or an empty
  // text counts as waiting, while 1 and -1 count as decided.
  const isWaiting = detail.data !== undefined && !Number(detail.data.examineResult);
  const pages = [
    {
      key: 'detail',
      content: (
        <LoadedRecord load={detail} skeleton="achievementDetail">
          {(record) => (
            <ScrollView contentContainerStyle={styles.content}>
              <ContractCard contract={record} review={record} />
              <ContractTabThree contractId={contractId} isHideBottom={isWaiting} />
            </ScrollView>
          )}
        </LoadedRecord>
      ),
    },
    { key: 'journal', content: <SplitJournal load={journal} /> },
  ];

  return (
    <>
      <Page title="业绩详情">
        <CaptionTabs captions={['详情', '日志']} index={tabIndex} onChange={setTabIndex} style={styles.tabs} />
        <TabPages pages={pages} index={tabIndex} />
      </Page>
      <ApprovalActionBar
        canExamine={isWaiting}
        onPressReject={reject}
        onPressPass={() => surroundings.ask('是否确认通过', () => run(pass))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { backgroundColor: '#FFFFFF' },
  content: { gap: scaleSize(16), paddingTop: scaleSize(16) },
});
