/*
 * Shows the approvals still open for the user as a paged list that a keyword can narrow. Rows come
 * ten at a time from the message centre service, and each is drawn from the task's own texts.
 * Reloading the list also announces that the number of open approvals may have changed, which
 * useApprovalCount listens for, so the count in the header and the rows are renewed together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { events, useEvent } from '@/core/events';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ApprovalTask } from '@/services/approvalService';
import { messageCenterApi } from '@/services/messageService';
import { PENDING } from './useApprovalCount';

/** What waits for the user's decision. */
export function ApprovalList({ keyword }: { keyword: string }) {
  // The keyword is sent with each page and also listed as a dependency, so that a new keyword does
  // not go on with the old one's rows. The count in useApprovalCount is asked for without it, so a
  // search narrows the list but not the number.
  const list = usePagedList(
    (page) => messageCenterApi.postApprovalCenterList({ page, size: 10, taskStatus: PENDING, keyword }),
    [keyword],
  );
  // Use this rather than list.refresh, which would leave the header's count as it was.
  const refresh = () => {
    // Sent before the list's request, so the count does not wait for the rows.
    events.emit('ChangeApprovalCenterNum');
    // The result is passed on for a caller that waits for the reload.
    return list.refresh();
  };
  // Lets other screens cause the same reload, count included, by sending this event.
  useEvent('refreshApprovalCenter', refresh);

  // The spread has to come first, or it would put back the plain refresh and loadNext. With no
  // rows there is no page to continue from, so loading more then means a full refresh. An empty
  // result is worded as a failed search if there is a keyword, else as an empty list.
  return (
    <PagedList
      list={{ ...list, refresh, loadNext: list.rows.length ? list.loadNext : refresh }}
      skeleton="messageNotice"
      keyExtractor={({ taskId }) => taskId}
      renderItem={(task) => <ApprovalRow task={task} />}
      empty={<EmptyStates Type={keyword ? 'searchEmptyData' : 'emptyData'} _Flex />}
    />
  );
}

/**
 * Text and colour of the state come with the task, so a new state needs no change here.
 */
const ApprovalRow = ({ task }: { task: ApprovalTask }) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <Text style={styles.title} numberOfLines={1}>
        {task.content}
      </Text>
      <Text style={[styles.status, { color: task.statusColor }]}>{task.statusValue}</Text>
    </View>
    <View style={styles.line}>
      <Text style={styles.text} numberOfLines={1}>{`${task.typeName} · ${task.processUser}`}</Text>
      <Text style={styles.time}>{task.processTime}</Text>
    </View>
  </View>
);

/**
 * The title may shrink and is cut at one line, which leaves the state at the right its full width.
 */
const styles = StyleSheet.create({
  row: {
    gap: scaleSize(16),
    marginLeft: scaleSize(32),
    paddingVertical: scaleSize(28),
    paddingRight: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(24) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: '500', color: TEXT_COLOR.TITLE },
  status: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
