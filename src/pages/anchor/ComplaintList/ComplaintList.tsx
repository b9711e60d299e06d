/*
 * Shows feedback in three tabs, where each tab holds a paged list of its own for one status. The
 * chosen index drives both the captions and the pages, while the key of a tab goes to the server
 * as the status.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { anchorApi } from '@/services/anchorService';
import { FeedbackCard } from './FeedbackCard';

const SIZE = 10;

/**
 * Keys are what requests carry and positions are what the index means; they agree here, but a
 * reordered tab must keep its key. The labels on the cards come from complaintStatus, which has
 * four entries and not three.
 */
const tabs = [
  { key: 0, label: '未发起' },
  { key: 1, label: '待处理' },
  { key: 2, label: '已处理' },
];

/** What agents have written about the anchor's customers, by what has become of his appeals. */
export default function ComplaintList() {
  const [index, setIndex] = useState(0);
  return (
    <Page title="客户反馈" hideUnderLine>
      <CaptionTabs captions={tabs.map(({ label }) => label)} index={index} onChange={setIndex} style={styles.tabs} />
      <TabPages pages={tabs.map(({ key }) => ({ key, content: <FeedbackList status={key} /> }))} index={index} />
    </Page>
  );
}

function FeedbackList({ status }: { status: number }) {
  const list = usePagedList((page) => anchorApi.getComplaintList({ status, page, size: SIZE }), [status]);
  // Sending an appeal in ComplaintEdit emits this event, and every mounted list renews itself, not
  // just the one in view.
  useEvent('refreshComplaintList', list.renew);
  return (
    <PagedList
      list={list}
      skeleton="companyList"
      contentStyle={styles.list}
      renderItem={(feedback) => <FeedbackCard feedback={feedback} />}
    />
  );
}

const styles = StyleSheet.create({
  tabs: { backgroundColor: '#FFFFFF' },
  list: { paddingTop: scaleSize(20) },
});
