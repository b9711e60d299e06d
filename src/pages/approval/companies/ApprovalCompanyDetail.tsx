import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  ApprovalDetailPage,
  type ApprovalDetailParams,
  type ApprovalParts,
} from '@/component/shared/approval/ApprovalDetailPage';
import { ApprovalProgressFlow } from '@/component/shared/approval/ApprovalProgressFlow';
import { AccountCard } from '@/component/shared/companies/AccountCard';
import { PictureGroups } from '@/component/shared/companies/PictureGroups';
import { picturesByKind } from '@/component/shared/companies/picturesByKind';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';
import { type CompanyRecord, expansionApi } from '@/services/expansionService';
import { CompanyFacts } from './CompanyFacts';

const certificateTypeEnum = [
  { key: 1, title: '法人证件照(正面)' },
  { key: 3, title: '法人证件照(反面)' },
  { key: 4, title: '营业执照' },
  { key: 5, title: '对公账号' },
  { key: 7, title: '加盟合同' },
];

async function getRecord(taskId: string) {
  const record = await approvalApi.getCompanyDetailInfo(taskId);
  return { ...record, company: await expansionApi.getCompanyDetails(record.companyApplyInfo?.id ?? '') };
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
  const accounts = [...(company.accountVOList ?? [])].sort(
    (one, other) => Number(other.isDefault ?? 0) - Number(one.isDefault ?? 0),
  );
  const groups = picturesByKind(company.pictureMap, certificateTypeEnum);
  const tabs = [
    { title: '公司信息', content: <CompanyFacts company={company} /> },
    ...(accounts.length
      ? [
          {
            title: '账户信息',
            content: accounts.map((account, index) => <AccountCard key={index} account={account} />),
          },
        ]
      : []),
    ...(groups.length ? [{ title: '证件上传', content: <PictureGroups groups={groups} /> }] : []),
  ];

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
