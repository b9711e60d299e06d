/*
 * Shows one feedback record with the state of its appeal, and offers to appeal while there is
 * none. The record is loaded by `id` and loaded again on the `refreshComplaintDetail` event. Its
 * status decides the rest: the button only without an appeal, the reason only after a rejection,
 * and the appeal's text once there is one. LoadedRecord draws the body, while the button, which
 * lies outside it, reads the loaded data itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { anchorApi } from '@/services/anchorService';
import { APPEAL, complaintStatus } from '../parts/feedback';
import { FeedbackFacts } from './FeedbackFacts';
import { FoldedText } from './FoldedText';

/** What an agent has written about a customer, and what has become of the anchor's appeal. */
export default function ComplaintDetail({ params: { id } }: ScreenProps<{ id: string }>) {
  // Depends on `id`, so the page loads anew if it is given another record.
  const load = useLoad(() => anchorApi.getComplaintDetail({ page: 1, size: 10, id }), [id]);
  // Lets another screen have this one refreshed by emitting the event, without a reference to it.
  useEvent('refreshComplaintDetail', load.reload);
  const feedback = load.data;
  // Converted once so that the strict comparisons below also hold for a status that comes as text,
  // "2" as well as 2. Before the record is there this is NaN, which equals no status.
  const status = Number(feedback?.status);

  return (
    <Page
      title="客户反馈详情"
      scroll
      style={styles.page}
      mainButton={
        feedback && status === APPEAL.none
          ? {
              text: '申诉',
              type: 'danger',
              // The edit page is told the `pushId`, not the `id` this page was opened with; a
              // record without one passes an empty string.
              onPress: () => NavigationService.goPage({ pushId: feedback.pushId ?? '' }, 'ComplaintEdit'),
            }
          : undefined
      }
    >
      <LoadedRecord load={load} skeleton="companyList">
        {(record) => {
          // A status without an entry gives undefined. The `?.` below then leaves the label blank
          // in its default colour instead of failing.
          const state = complaintStatus[status];
          return (
            <>
              <View style={styles.state}>
                <Text style={styles.label}>状态</Text>
                <Text style={[styles.label, { color: state?.color }]}>{state?.label}</Text>
              </View>
              {status === APPEAL.rejected && (
                <View style={styles.rejection}>
                  <Text style={styles.time}>{`驳回原因：${record.updateTime ?? ''}`}</Text>
                  <FoldedText text={record.approvalContent} />
                </View>
              )}
              <FeedbackFacts feedback={record} />
              {status !== APPEAL.none && (
                <TitledCard title="申诉内容">
                  <DividerLine />
                  <Text style={styles.time}>{`申诉内容：${record.appealTime ?? ''}`}</Text>
                  <FoldedText text={record.anchorContent} />
                </TitledCard>
              )}
            </>
          );
        }}
      </LoadedRecord>
    </Page>
  );
}

/**
 * The page sets a gap of 16 between its blocks. The rejection takes the same 16 back with its
 * negative margin, so it joins the state above with only a thin line between; change one and the
 * other must follow.
 */
const styles = StyleSheet.create({
  page: { gap: scaleSize(16) },
  state: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
  /** Belongs to the state above it. */
  rejection: {
    gap: scaleSize(12),
    marginTop: -scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  time: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
