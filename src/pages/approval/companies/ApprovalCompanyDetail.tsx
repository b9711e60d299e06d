/*
 * Shows a company's application for approval, with the company's own details split over tabs. Two
 * requests are merged into one record before the page draws, so the layout can rely on company
 * being present. The layout takes over the whole arrangement: status and reason stay above the
 * tabs, while the progress list scrolls below the cards of the chosen tab.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  ApprovalDetailPage,
  type ApprovalDetailParams,
  type ApprovalParts,
} from '@/component/shared/approval/ApprovalDetailPage';
import { ApprovalProgressFlow } from '@/component/shared/approval/ApprovalProgressFlow';
import { companyTabs } from '@/component/shared/companies/companyTabs';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { pendingRequests } from '@/core/http/PendingRequests';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';
import { type CompanyRecord, expansionApi } from '@/services/expansionService';

/**
 * The second request needs the company id from the first, so the two can't run side by side. If
 * either gives nothing, that empty result is returned instead of a record without its company.
 */
async function getRecord(taskId: string) {
  const step = pendingRequests.steps();
  const record = await approvalApi.getCompanyDetailInfo(taskId);
  const company = record && (await step(() => expansionApi.getCompanyDetails(record.companyApplyInfo?.id ?? '')));
  return company && { ...record, company };
}

/** A company wants to join the network. */
export default function ApprovalCompanyDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="公司审核"
      taskId={taskId}
      fromPage="ApprovalCompanyDetail"
      getRecord={() => getRecord(taskId)}
      layout={({ company }, parts) => <Company company={company} parts={parts} />}
    />
  );
}

function Company({ company, parts }: { company: CompanyRecord; parts: ApprovalParts }) {
  const [tabIndex, setTabIndex] = useState(0);
  const tabs = companyTabs(company, { canSave: true });

  // Keying the ScrollView by tab mounts a new one on each change, so a tab opens at its top and
  // does not inherit the scroll offset of the one before. The tab index is read directly, so the
  // list of tabs must not become shorter than the chosen index.
  return (
    <>
      {parts.status}
      {parts.reason}
      <CaptionTabs
        captions={tabs.map(({ title }) => title)}
        index={tabIndex}
        onChange={setTabIndex}
        style={styles.tabs}
      />
      <ScrollView
        key={tabIndex}
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: parts.paddingBottom }]}
      >
        <View style={styles.cards}>{tabs[tabIndex].content}</View>
        <ApprovalProgressFlow progressList={parts.progressList} />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { backgroundColor: '#FFFFFF' },
  content: { gap: scaleSize(16), paddingTop: scaleSize(16) },
  cards: { gap: scaleSize(16) },
});
