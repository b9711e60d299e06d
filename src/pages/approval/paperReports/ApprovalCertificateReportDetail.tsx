/*
 * Shows an accusation against a paper of a house, and the paper itself where the record permits
 * it. Loading takes up to two requests: the report first, then the paper's details, which need the
 * report. The page then draws the house, the accusation and the paper, or a notice in place of the
 * paper.
 */
import { StyleSheet, Text } from 'react-native';
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { AccusationCard } from '@/component/shared/papers/AccusationCard';
import { AccusedPaper } from '@/component/shared/papers/AccusedPaper';
import type { PaperWords } from '@/component/shared/papers/accusedRows';
import { getCertificateReportInfo } from '@/component/shared/papers/getCertificateReportInfo';
import { pendingRequests } from '@/core/http/PendingRequests';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { approvalApi } from '@/services/approvalService';
import { ChangedHouseCard } from '../houseChanges/ChangedHouseCard';

/**
 * Shared by both requests' results: the same words go to the loading of the paper and to the two
 * components that print it.
 */
const words: PaperWords = { colon: '：', vip: 'VIP服务委托协议', photos: '文件协议', none: '-' };

/** The report with the paper itself, unless the user may not read that. */
async function readReport(taskId: string) {
  const step = pendingRequests.steps();
  const report = await approvalApi.getCertificateReportDetailInfo(taskId);
  // For a hidden paper the second request is never sent, so its content doesn't reach the screen
  // at all.
  const isShown = report && !report.isPaperHidden;
  // Staying undefined is what makes the page print the privacy notice instead of AccusedPaper.
  const houseCertificatDetails = isShown ? await step(() => getCertificateReportInfo(report, words)) : undefined;
  // An empty answer is passed on as it is; spreading it would yield an object and look like a
  // loaded report.
  return report && { ...report, houseCertificatDetails };
}

/** Somebody says that a paper of a house is false. */
export default function ApprovalCertificateReportDetail({ params: { taskId } }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="证件举报详情"
      taskId={taskId}
      fromPage="ApprovalCertificateReportDetail"
      getRecord={() => readReport(taskId)}
      below={({ houseCertificatDetails, attachmentList = [], ...report }) => (
        <>
          <ChangedHouseCard house={report} isForSale={isCode(report.houseType, 0)} />
          <AccusationCard
            title="举报信息"
            reason={report.reportReason}
            time={report.createTime}
            photos={attachmentList}
            words={words}
            canSave
          />
          <TitledCard title="证件信息">
            {houseCertificatDetails ? (
              <AccusedPaper accusation={report} parts={houseCertificatDetails} words={words} canSave />
            ) : (
              <Text style={styles.hidden}>证件内容涉及业主隐私，仅审批人可以查看</Text>
            )}
          </TitledCard>
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({ hidden: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 } });
