/*
 * Draws the information tab of a take-look from data that is already loaded. Status and
 * subscription stage come first, then the report with any decision, then the visit itself with its
 * photos. Subscriptions and later visits follow in cards of their own, but only while the
 * take-look can no longer be edited and there are any. Rows with `onPress` lead on to the history
 * of the take-look or to a subscription.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PaperPictures } from '@/component/shared/newHomes/PaperPictures';
import { Decision, outcomeOf, RecordCard, recordStyles, StatusLine } from '@/component/shared/newHomes/recordCards';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { codesOf } from '@/core/utils/labels';
import {
  reportDeclarationColor,
  showDeclarationStatus,
  showTakeLookStatus,
  takeLookStatusColor,
} from '@/core/utils/statusDictionaries';
import type { SubscriptionRow } from '@/services/newHomeReportRecords';
import type { TakeLookAgainItem, TakeLookDetail } from '@/services/newHomeTakeLookRecords';
import { ReportFieldRows } from '../parts/ReportFieldRows';
import { ReportInfoCard } from '../parts/ReportInfoCard';
import type { ReportDetailField } from '../parts/reportFields';
import { StageChip } from '../parts/StageChip';
import { subscriptionStage } from '../parts/stage';
import { TakeLookAgainCard } from './TakeLookAgainCard';

interface Props {
  takeLook: TakeLookDetail;
  /**
   * Comes from `useTakeLook` as an empty list when there is nothing to show, and its card is then
   * left out; the same goes for `subscriptions`.
   */
  revisits: TakeLookAgainItem[];
  subscriptions: SubscriptionRow[];
  role: string;
}

/** Who was there, when, and what came of it. */
export function TakeLookInformation({ takeLook, revisits, subscriptions, role }: Props) {
  const { status, ableEditor, subscribeTime, urlList = [] } = takeLook;
  // The subscription time is shown only with status 1, even if the record carries one earlier. The
  // number in a heading counts the rows that were loaded, so three subscriptions give '认购信息(3)'.
  return (
    <ScrollView bounces={false} contentContainerStyle={recordStyles.page}>
      <StatusLine
        status={showTakeLookStatus(status)}
        color={takeLookStatusColor(status)}
        beside={<StageChip stage={subscriptionStage(takeLook)} />}
      />
      <RecordCard title="报备信息">
        {takeLook.reportId && <ReportInfoCard reportId={takeLook.reportId} />}
        {status === 1 && subscribeTime && (
          <ReportFieldRows fields={[{ fieldName: '认购时间', fieldValue: subscribeTime }]} />
        )}
        <Decision record={takeLook} outcome={outcomeOf(status)} />
      </RecordCard>
      <RecordCard title="带看信息">
        <ReportFieldRows fields={visitFields(takeLook, role)} />
        <PaperPictures title="带看单" photos={urlList} />
      </RecordCard>
      {!ableEditor && subscriptions.length > 0 && (
        <RecordCard title={`认购信息(${subscriptions.length})`}>
          {subscriptions.map((subscription) => (
            <View key={subscription.id} style={styles.subscription}>
              <ReportFieldRows fields={subscriptionFields(subscription)} />
            </View>
          ))}
        </RecordCard>
      )}
      {!ableEditor && revisits.length > 0 && (
        <RecordCard title={`复访信息(${revisits.length})`}>
          {revisits.map((revisit) => (
            <TakeLookAgainCard key={revisit.id} itemData={revisit} showTriangle />
          ))}
        </RecordCard>
      )}
    </ScrollView>
  );
}

/**
 * Decides about name, phone and store of the agent together. Role A is not among these, so an
 * agent sees just the protection period and the time.
 */
const seesAgent = (role: string) => ['R', 'BD', 'SA', 'SJL', 'D'].includes(role);

/**
 * The phone row shows the first entry that `codesOf` finds but copies `userPhone` as a whole, so
 * the copied text can hold more than is seen.
 */
const visitFields = (takeLook: TakeLookDetail, role: string): ReportDetailField[] => [
  ...(seesAgent(role)
    ? [
        { fieldName: '带看人姓名', fieldValue: takeLook.userName },
        {
          fieldName: '带看人电话',
          fieldValue: codesOf(takeLook.userPhone)[0],
          copiedValue: takeLook.userPhone,
          showCopyIcon: true,
          showPhoneIcon: true,
          contentColor: TEXT_COLOR.THEME,
        },
        { fieldName: '带看门店', fieldValue: takeLook.storeName },
      ]
    : []),
  { fieldName: '带看保护期', fieldValue: takeLook.protectEndTime },
  {
    fieldName: '带看时间',
    fieldValue: takeLook.takeLookTime,
    // Needs the id of the take-look, not that of its report.
    onPress: () => NavigationService.goPage({ id: takeLook.takeLookId }, 'TakeLookHistory'),
  },
];

/**
 * An amount of 3200000 reads '3200000元'; 0 or a missing one leaves the value blank instead of
 * showing a bare unit.
 */
const subscriptionFields = (data: SubscriptionRow): ReportDetailField[] => [
  { fieldName: '认购编号', fieldValue: data.subscribeNum },
  { fieldName: '认购金额', fieldValue: data.money ? `${data.money}元` : '' },
  { fieldName: '认购日期', fieldValue: data.subscribeTime },
  {
    fieldName: '认购状态',
    fieldValue: showDeclarationStatus(data.status),
    contentColor: reportDeclarationColor(data.status),
    // All three flags are false, so the subscription is opened for looking and not for entering or
    // correcting; the whole row goes along as `data`.
    onPress: () => NavigationService.goPage({ add: false, edit: false, rEdit: false, data }, 'DeclarationEdit'),
  },
];

const styles = StyleSheet.create({
  subscription: {
    marginTop: scaleSize(24),
    paddingHorizontal: scaleSize(20),
    paddingBottom: scaleSize(24),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(8),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
});
