import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Cell } from '@/component/PQComponent/Cell';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { askAfterEqual } from '@/core/http/request';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import {
  type ApprovalDecision,
  type ApprovalDetailRecord,
  type ApprovalProgressStep,
  approvalApi,
} from '@/services/approvalService';
import { TitledCard } from '../details/TitledCard';
import { LoadedRecord } from '../page/LoadedRecord';
import { useRoomBelow } from '../page/PageFooter';
import { PageHeader } from '../page/PageHeader';
import { WatermarkContainer } from '../page/WatermarkContainer';
import { ApprovalActionBar } from './ApprovalActionBar';
import { ApprovalProgressFlow } from './ApprovalProgressFlow';
import { rejectReasonOf } from './rejectReasonOf';
import { useApprovalDecision } from './useApprovalDecision';
import { useApproverChange } from './useApproverChange';

/** What the list of approvals hands to every detail screen. */
export interface ApprovalDetailParams {
  taskId: string;
  type: number;
}

/** What an approval shows of every task. */
export interface ApprovalParts {
  status: ReactNode;
  /** Of a rejection. */
  reason: ReactNode;
  progressList?: ApprovalProgressStep[];
  /** Of whatever scrolls above the bar. */
  paddingBottom: number;
}

interface Props<R extends ApprovalDetailRecord> {
  title: string;
  taskId: string;
  getRecord: () => Promise<R>;
  /** The screen's own route, where the picker of other approvers returns to; the list when absent. */
  fromPage?: string;
  canReject?: boolean;
  /** The kind of the task, where the form for the reason asks by it. */
  taskType?: number;
  /** False until all is there that must be seen before a decision. */
  isReady?: boolean;
  /** A rejected task stays open, and one that has passed gives way to the page before; else both lead to the list. */
  decidesInPlace?: boolean;
  /** Where the reason is asked for in another way than usual. */
  onReject?: () => void;
  /** To pass takes no list of pictures. */
  hasBarePass?: boolean;
  /** What a pass carries in place of pictures; without an answer the task stays, and the user was told why. */
  getPass?: (record: R) => ApprovalDecision['reasonMap'];
  /** What the task is about, in cards. */
  children?: (record: R) => ReactNode;
  /** The cards that stand under the reason of a rejection. */
  below?: (record: R) => ReactNode;
  /** The screen's own cards show that reason, or none does. */
  ownsReason?: boolean;
  /** Arranges all of it anew, where the page has tabs. */
  layout?: (record: R, parts: ApprovalParts) => ReactNode;
  /** In the header, in place of the log; none while it gives nothing. */
  link?: (record: R) => { text: string; onPress: () => void } | undefined;
}

/**
 * The page of one approval: its status, what it is about, how far it has come, and what the user may do with it.
 *
 * `<ApprovalDetailPage title="钥匙归还审核" taskId={taskId} getRecord={() => …}>{(record) => <Card … />}</ApprovalDetailPage>`
 */
export function ApprovalDetailPage<R extends ApprovalDetailRecord>({ title, taskId, getRecord, ...page }: Props<R>) {
  const { closeScreen } = useScreen();
  const load = useLoad(getRecord, [taskId]);
  const progress = useLoad(() => approvalApi.postApprovalProgressList(taskId), [taskId]);
  const reload = () => Promise.all([load.reload(), progress.reload()]);
  const { nodeList = [], canExamine = false } = load.data ?? {};
  const paddingBottom = useRoomBelow({ footer: canExamine }, true);
  const log = nodeList.length
    ? { text: '操作日志', onPress: () => NavigationService.goPage({ nodeList }, 'ApprovalActivityLog') }
    : undefined;
  const link = page.link ? load.data && page.link(load.data) : log;

  return (
    <View style={styles.page}>
      <PageHeader title={title} backClick={closeScreen} rightTitle={link?.text} rightClick={link?.onPress} />
      <WatermarkContainer>
        <LoadedRecord load={load} skeleton="LcertificateDetail">
          {(record) => {
            const status = <ApprovalStatus record={record} />;
            const reason = <RejectReason record={record} />;
            if (page.layout) return page.layout(record, { status, reason, progressList: progress.data, paddingBottom });
            return (
              <ScrollView
                bounces={false}
                showsVerticalScrollIndicator={false}
                contentContainerStyle={[styles.content, { paddingBottom }]}
              >
                {status}
                {page.children?.(record)}
                {!page.ownsReason && reason}
                {page.below?.(record)}
                <ApprovalProgressFlow progressList={progress.data} />
              </ScrollView>
            );
          }}
        </LoadedRecord>
      </WatermarkContainer>
      {load.data && (
        <Actions
          taskId={taskId}
          record={load.data}
          page={page}
          reload={reload}
          isWaiting={async () => (await askAfterEqual(getRecord, () => true, true))?.canExamine}
        />
      )}
    </View>
  );
}

type StatusProps = { record: Pick<ApprovalDetailRecord, 'statusValue' | 'statusColor'> };

export const ApprovalStatus = ({ record: { statusValue, statusColor } }: StatusProps) => (
  <View style={styles.status}>
    <Text style={styles.label}>状态</Text>
    <Text style={[styles.label, { color: statusColor || TEXT_COLOR.T_333 }]}>{statusValue}</Text>
  </View>
);

function RejectReason({ record }: { record: ApprovalDetailRecord }) {
  const reason = rejectReasonOf(record);
  if (!reason) return null;
  return (
    <TitledCard title="驳回原因">
      <Cell title="驳回原因：" content={reason} numberOfLines={10} />
    </TitledCard>
  );
}

interface ActionsProps<R extends ApprovalDetailRecord> {
  taskId: string;
  record: R;
  reload: () => unknown;
  /** Asks whether the user may still decide. */
  isWaiting: () => Promise<boolean | undefined>;
  page: Pick<
    Props<R>,
    'fromPage' | 'canReject' | 'taskType' | 'isReady' | 'decidesInPlace' | 'onReject' | 'hasBarePass' | 'getPass'
  >;
}

function Actions<R extends ApprovalDetailRecord>({ taskId, record, page, reload, isWaiting }: ActionsProps<R>) {
  const { taskType, isReady = true, decidesInPlace = false } = page;
  const { fromPage, canReject, onReject, hasBarePass, getPass = () => ({ imageList: [] }) } = page;
  const { closeScreen } = useScreen();
  const decide = useApprovalDecision(taskId);
  const changeApprovers = useApproverChange();
  const [, run] = useBusy();

  const pass = () => {
    const reasonMap = hasBarePass ? undefined : getPass(record);
    if (!reasonMap && !hasBarePass) return;
    surroundings.ask(decidesInPlace ? '请确认是否审核通过' : '是否确认通过', () =>
      run(() => decide({ pass: true, ...(reasonMap && { reasonMap }) }, decidesInPlace ? closeScreen : undefined)),
    );
  };
  const askForReason = () =>
    NavigationService.goPage(
      {
        taskId,
        taskType,
        callbackFn: async (content, imageList, closeForm) => {
          const stay = () => {
            closeForm();
            return reload();
          };
          const decision = { pass: false, comment: content, reasonMap: { content, imageList } };
          const isRefused = await decide(decision, decidesInPlace ? stay : undefined);
          if (isRefused && !(await isWaiting().catch(() => true))) closeForm();
        },
      },
      'ApprovalCommonReject',
    );

  return (
    <ApprovalActionBar
      canExamine={record.canExamine && isReady}
      canChange={record.canExamine}
      canReject={canReject}
      onPressChange={() => run(() => changeApprovers({ ...record, taskId }, fromPage))}
      onPressReject={onReject ?? askForReason}
      onPressPass={pass}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { gap: scaleSize(16) },
  status: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
